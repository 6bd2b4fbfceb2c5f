#pragma once

#include "framework/BasePresenter.h"
#include "ui/SimpleCircleLayoutGroup.h"

// Lets the ring around a place breathe, and turn a little.
class RaceResultCircleAnimationPresenter : public BasePresenter {
public:
    void OnStart() override;

private:
    FIELD(float, RadiusAnimationSize, RadiusAnimationSpeed);            // how far, and in how many seconds
    FIELD(float, OffsetAngleAnimationSize, OffsetAngleAnimationSpeed);  // in degrees
};
