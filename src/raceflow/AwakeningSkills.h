#pragma once

#include "engine/Routine.h"

// Shows which skills of the player's slug have awakened in the race, one after the other, with the trainer's
// explanation and the farmer's comment. Then marks them as active.
Routine AwakeningSkillRoutine(int racerId);
