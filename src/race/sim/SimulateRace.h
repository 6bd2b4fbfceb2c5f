#pragma once

#include <map>
#include <span>
#include <vector>

#include "data/RaceCourse.h"
#include "race/sim/RaceSteps.h"
#include "race/sim/Runner.h"

struct Finisher {
    int id = 0;
    int step = 0;            // in which it crossed the line, counted from 0
    float runningTime = 0;   // milliseconds
    float goaledMargin = 0;  // metres behind the one before
};

struct SimulatedRace {
    RaceSteps steps;
    std::vector<Finisher> finishers;                      // the winner first
    std::map<int, int> remain600mOrder, remain200mOrder;  // each racer's place, so far before the goal
    std::map<int, int> skipSteps;                         // where the display can jump to
};

// Beside these, the keys of `skipSteps` are the numbers of the blocks.
inline constexpr int kSkipToStart = -1;
inline constexpr int kSkipToGoal = -2;  // the first racer has 28 m to go

// Runs a race from the gate until everybody is 50 m past the goal. `field` stands in entry order, with all that it can
// do, its stamina and its spirit; it comes back as the race left it.
// Throws std::invalid_argument when nobody runs or the course leads nowhere, and std::runtime_error when somebody does
// not arrive within an hour.
SimulatedRace SimulateRace(std::span<Runner> field, const RaceCourse& course);
