#pragma once

#include "engine/Stream.h"

// `Goaled`: everybody has arrived. `Replay` shows the finish once more.
enum class RaceStateEnum { None, Title, Ready, Started, Goaled, Replay, ScoreBoard, End };

// The state of the race on the screen. The race scene sets it; everything around the race follows.
namespace RaceStateProcessor {
void Initialize();  // before the world of a race is loaded
void ChangeState(RaceStateEnum phase);  // sets None first, so that subscribers hear a repeated state, too

Stream<RaceStateEnum> State();
Stream<Unit> Reached(RaceStateEnum phase);  // fires once, at this state or a later one; at once if already there
RaceStateEnum Value();
bool DidStart();
bool DidGoal();
}
