#pragma once

#include "framework/Lines.h"
#include "race/presentation/RaceCommentaryPhaseState.h"

// What can be said of the fight for the lead. {0} is the leader, {1} whoever of him and the second runs inside and {2}
// the other; {3} and {5} come from behind, {4} is the favourite.
struct LeadLines {
    Lines newLeader;  // the one thing to tell; here {1} has led before
    Lines breaksAway, allTogether, sideBySide;
    Lines closer, charger;  // {3} is as quick as those in front, {5} the quickest of those farther behind
    Lines favouriteBehind;
    Lines safe, doubtful;  // who leads tires in the end: so far ahead it holds, with less he does not promise anything
    Lines always;

    RaceCommentaryPhaseState::Comment Draw() const;
};
