#pragma once

#include "engine/Component.h"

// A part that sinks while it is pressed. One that is not interactable stays where it is, but still answers taps: to
// silence it, switch its trigger off.
class Button : public Component {
public:
    Button() { interactable = true; }

    float Sunk() const;  // how far its face lies below its place now
    void SetPressed(bool isPressed);

    FIELD(bool, interactable);
    FIELD(bool, takesEnter);  // the enter key taps it, too, unless it types

private:
    bool _isPressed = false;
    double _since = -1;  // real time
};
