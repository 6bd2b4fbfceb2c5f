#pragma once

#include "race/presentation/FollowTargetByRace.h"

// Rides abreast of both, and goes away until they fit: whoever is ahead is so in the picture, too.
class FollowAbreast : public FollowTargetByRace {
    void Ride(float gapLeft) override;

    FIELD(bool, StopsAtGoal);            // and lets all run through its picture
    FIELD(float, Nearer);                // what part of its width it leaves out at the goal
    FIELD(float, LookAbove, LookAhead);  // of the turf and of both: the line comes into view
};
