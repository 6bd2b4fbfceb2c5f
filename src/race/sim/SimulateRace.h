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

// Keys of `skipSteps`; all others are numbers of blocks.
inline constexpr int kSkipToStart = -1;
inline constexpr int kSkipToGoal = -2;  // the first racer has 28 m to go

// Runs a race from the gate until everybody is 50 m past the goal. `field` is in entry order, with maxima, stamina and
// spirit set; the race changes it.
// Throws std::invalid_argument for an empty field or a course without length, and std::runtime_error if a racer does
// not arrive within an hour.
SimulatedRace SimulateRace(std::span<Runner> field, const RaceCourse& course);
