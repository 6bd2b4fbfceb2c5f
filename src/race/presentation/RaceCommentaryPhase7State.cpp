#include "race/presentation/RaceCommentaryPhaseStates.h"

RaceCommentaryPhaseState::Comment RaceCommentaryPhase7State::Say() { return {TellFieldLength()}; }
RaceCommentaryPhaseEnum RaceCommentaryPhase7State::Next() { return IsAtLastCorner() ? Phase::Phase9 : Phase::Phase8; }
