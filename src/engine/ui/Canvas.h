#pragma once

#include "engine/Component.h"

// The root of a screen, as large as the window. Disabled, it is neither drawn nor touched, but its parts still run.
class Canvas : public Component {
public:
    void OnStart() override { _isFilled = true; }
    bool IsShown() const { return IsOn() && _isFilled; }  // not before its parts have started: they set the texts

    FIELD(int, order);  // higher ones lie above; of equals, the later in the scene

private:
    bool _isFilled = false;
};

// Makes its object and all children transparent.
class CanvasGroup : public Component {
public:
    CanvasGroup() { alpha = 1; }

    FIELD(float, alpha);
};

// Disabled, it makes its object and all children ignore touches: these go on to what is behind.
class Raycaster : public Component {};

// Clips its children at the edges of its object.
class Clip : public Component {
public:
    Clip() { clips = true; }

    FIELD(bool, clips);
};
