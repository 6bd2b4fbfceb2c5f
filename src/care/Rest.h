#pragma once

#include "engine/Routine.h"
#include "engine/Row.h"
#include "framework/ExhaustionRecoveryEnum.h"

class MasterItemEntity;

// How the selected slug gets over its exhaustion.
namespace Rest {
Row<MasterItemEntity> ItemOf(ExhaustionRecoveryEnum recovery);
// Asks, and leads to the world of that rest. False when the slug stays: the player has read why, or did not want to.
RoutineOf<bool> Take(ExhaustionRecoveryEnum recovery);
}
