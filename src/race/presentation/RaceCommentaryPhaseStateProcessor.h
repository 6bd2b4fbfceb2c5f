#pragma once

#include "engine/Stream.h"

// What the commentator talks about: the stage of the race, as he sees it.
enum class RaceCommentaryPhaseEnum {
    Phase0,          // nothing yet
    Phase1,          // the race, while the field stands in the gate
    Phase2,          // the start
    Phase3,          // who came away well, who badly
    Phase4,          // who takes the lead
    Phase5,          // the field from its head on: the leader,
    Phase6,          // then one after the other,
    Phase7,          // then how far apart they are
    Phase8,          // anything that comes to his mind
    Phase9,          // the last corner
    Phase10,         // half of it is run
    Phase11,         // the home straight
    Phase12,         // the fight for the lead
    Phase13,         // 200 metres to go
    Phase14,         // the last of them
    Phase15,         // the goal
    PhaseForceGoal,  // nothing more: the player has left for the result
    None,
};

// The current phase of the commentary. Some effects of the race start with a phase.
namespace RaceCommentaryPhaseStateProcessor {
void Initialize();
void ChangePhase(RaceCommentaryPhaseEnum phase);
Stream<RaceCommentaryPhaseEnum> State();
RaceCommentaryPhaseEnum Value();
}
