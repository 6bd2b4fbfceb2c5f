#pragma once

#include "framework/text/Lines.h"

// Lines about the fight for the lead. {0} is the leader, {1} the second, {2} the one of these two that runs inside and
// {3} the other; {4} closes up, {5} charges from far behind, {6} is the favourite.
struct LeadLines {
    Lines newLeader;  // the only ones used when the lead has just changed
    Lines breaksAway, allTogether, sideBySide, closer, charger, favouriteBehind;  // each used only while it is true
    Lines always;

    std::string Draw() const;
};
