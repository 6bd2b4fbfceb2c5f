#pragma once

#include "engine/Component.h"

// A part that sinks while it is pressed. One that is not interactable stays where it is, but still answers taps: to
// silence it, switch its trigger off.
class Button : public Component {
public:
    Button() { interactable = true; }

    FIELD(bool, interactable);
};
