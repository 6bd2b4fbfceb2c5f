#include "race/presentation/RaceCommentaryPhaseState.h"

#include "engine/Time.h"
#include "race/sim/GameRacerModel.h"

void RaceCommentaryPhaseState::Initialize()
{
    _count = 0;
    _begin = Time::Now();
}

RaceCommentaryPhaseState::Comment RaceCommentaryPhaseState::GetComment()
{
    ++_count;
    _hasSpoken = _hasJustSpoken = true;
    return Say();
}

RaceCommentaryPhaseEnum RaceCommentaryPhaseState::GetNextPhase()
{
    const Phase next = _hasSpoken ? Next() : Phase::None;
    // Phase 6 leads to phase 7 with `_hasSpoken` still set: in its next round it may then end before it says anything.
    if (next != Phase::None && next != Phase::Phase7) _hasSpoken = false;
    _hasJustSpoken = false;
    return next;
}

double RaceCommentaryPhaseState::Seconds() const { return Time::Now() - _begin; }

Row<GameRacerEntity> RaceCommentaryPhaseState::Leader() { return GameRacerModel::Get()->FindFirstRacer(); }

float RaceCommentaryPhaseState::Gap(const Row<GameRacerEntity>& ahead, const Row<GameRacerEntity>& behind)
{
    return ahead->nextRunningParameter.position.x - behind->nextRunningParameter.position.x;
}
