#pragma once

#include <memory>
#include <string>

#include "engine/draw/Display.h"

// The game's window on the desktop: shows the frames and hands over what the player does. It can have any size; the
// picture keeps its shape.
class Window {
public:
    // None without a display; the reason is logged.
    static std::unique_ptr<Window> Open(const std::string& title);
    virtual ~Window() = default;

    virtual void TakeEvents() = 0;    // to the running game; as long as it is paused they are waited for
    virtual void Show(Display& display) = 0;
};
