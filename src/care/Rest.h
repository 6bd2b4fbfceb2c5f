#pragma once

#include "engine/Routine.h"
#include "engine/Row.h"
#include "framework/enums/ExhaustionRecoveryEnum.h"

class MasterItemEntity;

// Ways for the selected slug to recover from its exhaustion.
namespace Rest {
Row<MasterItemEntity> ItemOf(ExhaustionRecoveryEnum recovery);
// Asks, and leads to the world of that rest. False if the player declines, or has been told why it is not possible.
RoutineOf<bool> Take(ExhaustionRecoveryEnum recovery);
}
