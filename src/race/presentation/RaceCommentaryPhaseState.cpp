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
    _hasJustSpoken = true;
    return Say();
}

RaceCommentaryPhaseEnum RaceCommentaryPhaseState::GetNextPhase()
{
    const Phase next = _count == 0 ? Phase::None : Next();
    _hasJustSpoken = false;
    return next;
}

double RaceCommentaryPhaseState::Seconds() const { return Time::Now() - _begin; }

Row<GameRacerEntity> RaceCommentaryPhaseState::Leader() { return GameRacerModel::Get()->FindFirstRacer(); }

float RaceCommentaryPhaseState::Gap(const Row<GameRacerEntity>& ahead, const Row<GameRacerEntity>& behind)
{
    return ahead->nextRunningParameter.position.x - behind->nextRunningParameter.position.x;
}
