#pragma once

#include "engine/Routine.h"

// New sires come from the lottery: closes all stacked screens and opens it. Does nothing if the server does not answer.
Routine GoToLottery();
