#pragma once

#include "engine/Component.h"

// Places its object beside the racecourse, `beforeGoal` metres before the finish line, facing the track.
class BesideCourse : public Component {
public:
    void OnStart() override;

private:
    FIELD(float, beforeGoal, outward, up);  // metres; outward from the inside rail
    FIELD(float, lookUp);                   // height above the turf that it looks at
};
