#include "race/presentation/RaceCommentaryPhaseStates.h"

#include "framework/text/Lines.h"

namespace {
const Lines kLines{"ゴールまで200をきった！", "あと200！\n後続はどうか？"};
}

RaceCommentaryPhaseState::Comment RaceCommentaryPhase13State::Say() { return {kLines.Draw(), 4}; }
