#pragma once

#include "engine/Component.h"

// Keeps the parts of its object in a ring on the canvas, at whole degrees from each other.
class SimpleCircleLayoutGroup : public Component {
public:
    SimpleCircleLayoutGroup() { radius = 100; }
    void OnLayout() override { SetLayoutVertical(); }
    void SetLayoutVertical();  // at once

    FIELD(float, radius, offsetAngle);
};
