/*
 * Holds the commentary's current phase in one file-wide property: ChangePhase writes it, State
 * hands it out as a stream to subscribe to, and Value reads it directly.
 */
#include "race/presentation/RaceCommentaryPhaseStateProcessor.h"

#include "engine/Subject.h"

namespace {
const Property<RaceCommentaryPhaseEnum> state;
}

void RaceCommentaryPhaseStateProcessor::Initialize() { ChangePhase(RaceCommentaryPhaseEnum::Phase0); }
void RaceCommentaryPhaseStateProcessor::ChangePhase(RaceCommentaryPhaseEnum phase) { state.Set(phase); }
Stream<RaceCommentaryPhaseEnum> RaceCommentaryPhaseStateProcessor::State() { return state; }
RaceCommentaryPhaseEnum RaceCommentaryPhaseStateProcessor::Value() { return state.Value(); }
