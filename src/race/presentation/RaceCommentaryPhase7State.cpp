#include "race/presentation/RaceCommentaryPhaseStates.h"

RaceCommentaryPhaseState::Comment RaceCommentaryPhase7State::Say() { return {TellFieldLength(), 0, Leader()}; }
RaceCommentaryPhaseEnum RaceCommentaryPhase7State::Next() { return IsAtLastCorner() ? Phase::Phase9 : Phase::Phase8; }
