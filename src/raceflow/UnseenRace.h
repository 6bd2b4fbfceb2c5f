#pragma once

#include "engine/Routine.h"

// In place of a race whose world is not there: it is run and counts, the player learns how it ended, and is back home.
Routine RunUnseenRace();
