#pragma once

#include "framework/Lines.h"

// What can be said of the fight for the lead. {0} is the leader, {1} whoever of him and the second runs inside and {2}
// the other; {3} is the one who may still catch him, {4} the favourite.
struct LeadLines {
    Lines newLeader;  // the one thing to tell; here {1} has led before
    Lines breaksAway, isAhead, leads, isPressed, allTogether, sideBySide;  // as it is at this moment
    Lines closer, charger;  // {3} comes from near, from far behind
    Lines favouriteBehind;
    Lines always;

    std::string Draw() const;
};
