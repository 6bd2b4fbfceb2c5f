#pragma once

#include "framework/enums/StrategyEnum.h"
#include "race/sim/RunningState.h"

// One entrant as the simulation runs it.
struct Runner : RunningState {
    int id = 0;  // entry number, from 1: also its gate
    StrategyEnum strategy = StrategyEnum::Nige;
    bool isRocketStart = false, isLateStart = false, isQuickRun = false;
};
