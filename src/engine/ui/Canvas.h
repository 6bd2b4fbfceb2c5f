#pragma once

#include "engine/Component.h"

// The ground of a screen: fills the window. Switched off, it is neither drawn nor touched; nothing else changes.
class Canvas : public Component {
public:
    void OnStart() override { _isFilled = true; }
    bool IsShown() const { return IsOn() && _isFilled; }  // not before its parts have begun: they write the texts

    FIELD(int, order);  // higher ones lie above; of equals, the later in the scene

private:
    bool _isFilled = false;
};

// Makes its object and all below it paler.
class CanvasGroup : public Component {
public:
    CanvasGroup() { alpha = 1; }

    FIELD(float, alpha);
};

// Switched off, it lets no touch reach the canvas of its object: they go on to what lies below.
class Raycaster : public Component {};

// Cuts off what stands out of its object.
class Clip : public Component {
public:
    Clip() { clips = true; }

    FIELD(bool, clips);
};
