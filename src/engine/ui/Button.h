#pragma once

#include "engine/Component.h"

// Sinks while it is pressed. If it is not `interactable`, it does not sink, but still reacts to taps: to stop that,
// disable its ObservableSingleTapTrigger, as ButtonUtil does.
class Button : public Component {
public:
    Button() { interactable = true; }

    float Sunk() const;  // how far its face is pressed down now, in units
    void SetPressed(bool isPressed);

    FIELD(bool, interactable);
    FIELD(bool, takesEnter);  // the Enter key taps it, too, unless a text is being typed

private:
    bool _isPressed = false;
    double _since = -1;  // real time
};
