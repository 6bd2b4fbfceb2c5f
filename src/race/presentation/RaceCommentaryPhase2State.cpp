#include "race/presentation/RaceCommentaryPhaseStates.h"

#include "framework/text/Lines.h"

namespace {
const Lines kLines{"さぁ、態勢整って、スタートしました！", "スタートしました！", "今、スタート！"};
constexpr double kSeconds = 2;  // until it shows who came away well
}

RaceCommentaryPhaseState::Comment RaceCommentaryPhase2State::Say() { return {kLines.Draw()}; }
RaceCommentaryPhaseEnum RaceCommentaryPhase2State::Next() { return Seconds() >= kSeconds ? Phase::Phase3 : Phase::None; }
