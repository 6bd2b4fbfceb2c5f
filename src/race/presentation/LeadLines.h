#pragma once

#include "framework/Lines.h"
#include "race/presentation/RaceCommentaryPhaseState.h"

// What can be said of the fight for the lead. {0} is the leader, {1} whoever of him and the second runs inside and {2}
// the other; {3} can still win, {4} is the favourite.
struct LeadLines {
    Lines newLeader;  // the one thing to tell; here {1} has led before
    Lines breaksAway, allTogether, sideBySide;
    Lines closer, charger;  // {3} is as quick as the leader, or quicker
    Lines favouriteBehind;
    Lines safe, doubtful;  // who leads tires in the end: so far ahead it holds, with less he does not promise anything
    Lines always;
    int rivalEvery;  // the first of so many sentences is about {3}: now the best of those who can still win, now the next

    RaceCommentaryPhaseState::Comment Draw(int count) const;
};
