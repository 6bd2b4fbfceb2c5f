#include "race/presentation/RaceCommentaryPhaseState.h"

#include "engine/Time.h"
#include "framework/GameDataManager.h"
#include "race/sim/GameRacerModel.h"

void RaceCommentaryPhaseState::Initialize()
{
    _count = 0;
    _begin = Time::Now();
}

RaceCommentaryPhaseState::Comment RaceCommentaryPhaseState::GetComment()
{
    ++_count;
    return Say();
}

double RaceCommentaryPhaseState::Seconds() const { return Time::Now() - _begin; }

Row<GameRacerEntity> RaceCommentaryPhaseState::Leader() { return GameRacerModel::Get()->FindFirstRacer(); }

std::string RaceCommentaryPhaseState::NameLeader()
{
    const auto leader = Leader();
    const bool isStillInFront = std::exchange(GameDataManager::Instance()->_previousTopRacer, leader) == leader;
    return (isStillInFront ? "先頭は依然" : "このあたりで先頭は") + leader->Name();
}

float RaceCommentaryPhaseState::Gap(const Row<GameRacerEntity>& ahead, const Row<GameRacerEntity>& behind)
{
    return ahead->nextRunningParameter.position.x - behind->nextRunningParameter.position.x;
}
