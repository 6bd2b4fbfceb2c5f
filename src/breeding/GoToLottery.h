#pragma once

#include "engine/Routine.h"

// New sires come from the lottery: leaves all stacked screens for it. Without an answer of the server the player stays.
Routine GoToLottery();
