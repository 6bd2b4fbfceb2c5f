#pragma once

#include "engine/Value.h"
#include "shared/Racing.h"

// What might have been otherwise for the player's slug.
struct Otherwise {
    ValueMap fields{};          // its own, as they would have been
    Rules::Abilities more{};    // points
    bool isTireless = false;    // while it leads
    bool hasFreeWay = false;    // nobody stands in it
    int gate = 0;               // changed with whoever had it; 0 for its own
};

// Runs the race that is over once more, and tells how many metres the player's slug comes in before the best of the
// others; below 0 when it loses again. Luck has no part in a race, so whatever changes comes of what was otherwise.
float LeadIf(const Otherwise& otherwise);
