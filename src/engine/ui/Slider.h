#pragma once

#include "engine/ui/Graphic.h"

// A gauge: a trail from `low` to `high`, filled up to its value. One that shows a span is filled from `start` on.
class Slider : public Graphic {
public:
    Slider();

    void Paint(Painter& painter, const Area& area) const override;

    FIELD(float, value, low, high, start);
    FIELD(Color, ground, shine);  // of the empty trail, and on the filled one
};
