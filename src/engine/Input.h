#pragma once

#include <string>

#include "engine/App.h"
#include "engine/ui/Pointer.h"

enum class Key { Back, Enter, Backspace, Delete, Left, Right, Up, Down, Home, End };

// Pointer and keys of the running game. The window feeds it, or a test; the game reads it, each frame.
class Input : public Service {
public:
    static std::unique_ptr<Input> MakeDefault();

    // ---- For the game: polled, whatever lies over it
    static bool IsPressed();            // the pointer went down in this frame
    static bool IsReleased();           // it went up in this frame
    static bool IsHeld();
    static Vector2 Position();          // y goes up from the bottom left, in units of the 640 × 1136 window
    static Handle<Object> Hit();        // the part that this frame's press or release hit, or none
    static bool IsBackReleased();       // of one press of the back key; until somebody uses it up
    static void UseBack();

    // ---- For the window; in the same units, but y goes down from the top left
    virtual void Press(Vector2 place) = 0;
    virtual void Move(Vector2 place) = 0;
    virtual void Release(Vector2 place) = 0;
    virtual void Wheel(Vector2 place, Vector2 steps) = 0;
    virtual void PressKey(Key key) = 0;
    virtual void ReleaseKey(Key key) = 0;
    virtual void Type(std::string text) = 0;      // also pasted
    virtual void Compose(std::string text) = 0;   // by the input method, not typed yet; empty when it is over
};
