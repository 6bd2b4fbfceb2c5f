/*
 * Keeps one race state for the whole program and publishes it as a stream. The queries compare by
 * the order of the enumerators, so a new state must be inserted at its place in time.
 */
#include "race/presentation/RaceStateProcessor.h"

#include "engine/Subject.h"

namespace {
const Property<RaceStateEnum> state;
}

void RaceStateProcessor::Initialize() { state.Set(RaceStateEnum::None); }

void RaceStateProcessor::ChangeState(RaceStateEnum phase)
{
    state.Set(RaceStateEnum::None);
    state.Set(phase);
}

Stream<RaceStateEnum> RaceStateProcessor::State() { return state; }

Stream<Unit> RaceStateProcessor::Reached(RaceStateEnum phase)
{
    // The None that ChangeState sets in between is the lowest value, so it never fires a later
    // phase.
    return state.Where([phase](RaceStateEnum now) { return now >= phase; }).First().AsUnit();
}

RaceStateEnum RaceStateProcessor::Value() { return state.Value(); }
bool RaceStateProcessor::DidStart() { return Value() >= RaceStateEnum::Started; }
bool RaceStateProcessor::DidGoal() { return Value() >= RaceStateEnum::Goaled; }
