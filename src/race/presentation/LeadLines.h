#pragma once

#include "framework/Lines.h"

// What can be said of the fight for the lead. {0} is the leader, {1} whoever of him and the second runs inside and {2}
// the other; {3} closes up, {4} charges from far behind, {5} is the favourite.
struct LeadLines {
    Lines newLeader;  // the one thing to tell; here {1} has led before
    Lines breaksAway, isAhead, allTogether, sideBySide, closer, charger, favouriteBehind;  // as it is at this moment
    Lines always;

    std::string Draw() const;
};
