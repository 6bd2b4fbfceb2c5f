#pragma once

#include <vector>

#include "engine/Row.h"
#include "engine/Value.h"

class MasterRacecourseInfoEntity;

// Who runs the race that is about to be held, and where. Race card, simulation and cameras read it from their tables.
namespace RaceField {
void Enter(const ValueList& racers, const std::vector<Row<MasterRacecourseInfoEntity>>& course);
void EnterHeldRace();  // the one that the player has entered
}
