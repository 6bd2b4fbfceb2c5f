#pragma once

#include "framework/Lines.h"

// What can be said of the fight for the lead. {0} is the leader, {1} the second, {2} whoever of them runs inside and {3}
// the other; {4} closes up, {5} charges from far behind, {6} is the favourite.
struct LeadLines {
    Lines newLeader;  // the one thing to tell
    Lines breaksAway, allTogether, sideBySide, closer, charger, favouriteBehind;  // as it is at this moment
    Lines always;

    std::string Draw() const;
};
