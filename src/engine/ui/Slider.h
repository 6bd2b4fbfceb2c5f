#pragma once

#include "engine/Stream.h"
#include "engine/ui/Graphic.h"

// A gauge, and with a knob something to drag.
class Slider : public Graphic {
public:
    Slider();

    Stream<float> OnChange();  // by the player or by the game
    void Paint(Painter& painter, const Area& area) const override;

    FIELD(float, value, low, high);
    FIELD(Color, ground);    // of what is empty
    FIELD(bool, hasKnob);
};
