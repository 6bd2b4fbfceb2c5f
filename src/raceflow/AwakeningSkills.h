#pragma once

#include "engine/Routine.h"

// Shows which skills of the player's slug have awakened in the race, and marks them as active. One after the other: each
// is explained by the trainer, and the farmer knows what to make of it.
Routine AwakeningSkillRoutine(int racerId);
