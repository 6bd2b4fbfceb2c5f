#pragma once

#include "engine/Component.h"

// Stands beside the racecourse, so many metres before the goal, and looks at the track.
class BesideCourse : public Component {
public:
    void OnStart() override;

private:
    FIELD(float, beforeGoal, outward, up);  // outward from the inside rail
    FIELD(float, lookUp);                   // how high above the turf
};
