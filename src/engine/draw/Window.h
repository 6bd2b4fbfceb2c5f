#pragma once

#include <memory>
#include <string>

#include "engine/draw/Display.h"

union SDL_Event;

// The game's window on the desktop: shows the frames and passes on the player's input. It can have any size; the
// picture keeps its proportions.
class Window {
public:
    // Null if there is no display; the reason is logged.
    static std::unique_ptr<Window> Open(const std::string& title);
    virtual ~Window() = default;

    virtual void TakeEvents() = 0;    // passes them to the running game; blocks while the window is minimised
    virtual void Take(const SDL_Event& event) = 0;
    virtual void Show(Display& display) = 0;
};
