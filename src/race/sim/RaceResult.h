#pragma once

#include "engine/Value.h"
#include "race/sim/SimulateRace.h"

// What becomes of a race that was run by the current field.
namespace RaceResult {
void Write(const SimulatedRace& race);  // into its table, in place of the last one, and for the commentary
ValueMap PostBody(int raceCardId);      // what the server is told, with the whole table in it
}
