#pragma once

#include <span>

#include "data/RaceCourse.h"
#include "race/sim/Runner.h"

// How a racer moves during one step. Nothing here is random.
namespace RaceMotion {
// To be called after UpdateShiftPoint; fills nextRunningParameter. `field` holds all racers, this one too.
void UpdateNextPosition(Runner& racer, std::span<const Runner> field, const RaceCourse& course);
}
