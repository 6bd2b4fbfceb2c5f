#pragma once

#include <cstdint>

#include "engine/Vector.h"

// Places of a race: x metres run from the start line, y metres from the inside rail. Speeds are in m/s.

// A racer at the boundary of two steps.
struct RunningParameter {
    Vector2 position{0}, vector{0};
    float stamina = 0;
    float spirit = 0;  // seconds of spurt that are left
};

// All that the replay needs of one racer at one step.
struct ForSkipParameter {
    std::int32_t id = 0;
    Vector2 presentPosition{0}, presentVector{0};
    RunningParameter prevRunningParameter, nextRunningParameter;
    std::int32_t CurrentBlockId = 0;
    float QuickRunTime = 0;
};
