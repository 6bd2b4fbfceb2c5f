#pragma once

#include "engine/Stream.h"

// `Goaled`: everybody has arrived. `Replay` shows the finish once more.
enum class RaceStateEnum { None, Title, Ready, Started, Goaled, Replay, ScoreBoard, End };

// Where the race on the screen stands. Its scene says so; everything around the race follows.
namespace RaceStateProcessor {
void Initialize();  // before the world of a race is loaded
void ChangeState(RaceStateEnum phase);  // by way of None, so that the same state can be told again

Stream<RaceStateEnum> State();
Stream<Unit> Reached(RaceStateEnum phase);  // once: now, when the race is there or further
RaceStateEnum Value();
bool DidStart();
bool DidGoal();
}
