#pragma once

#include "engine/Value.h"
#include "race/sim/SimulateRace.h"

// The result of a race that was run by the current field.
namespace RaceResult {
void Write(const SimulatedRace& race);  // replaces the rows of RaceResultModel, and informs the commentary
ValueMap PostBody(int raceCardId);      // what is sent to the server, with the whole table in it
}
