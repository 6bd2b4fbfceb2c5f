#pragma once

#include <vector>

#include "engine/Row.h"
#include "engine/Value.h"

class MasterRacecourseInfoEntity;

// Sets the field and the course of the coming race. Race card, simulation and cameras read both from their tables.
namespace RaceField {
void Enter(const ValueList& racers, const std::vector<Row<MasterRacecourseInfoEntity>>& course);
void EnterHeldRace();  // the one that the player has entered
}
