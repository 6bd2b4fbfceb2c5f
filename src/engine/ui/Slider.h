#pragma once

#include "engine/ui/Graphic.h"

// A gauge: a trail that is filled as far as its value lies between `low` and `high`.
class Slider : public Graphic {
public:
    Slider();

    void Paint(Painter& painter, const Area& area) const override;

    FIELD(float, value, low, high);
    FIELD(Color, ground, shine);  // of the empty trail, and on the filled one
};
