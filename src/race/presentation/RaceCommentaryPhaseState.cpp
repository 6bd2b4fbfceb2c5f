#include "race/presentation/RaceCommentaryPhaseState.h"

#include "engine/Time.h"
#include "framework/GameDataManager.h"
#include "race/sim/GameRacerModel.h"
#include "race/sim/RaceUtils.h"

namespace {
constexpr float kHead = 0.3f;  // metres: two that run side by side do not pass each other all the time
}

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

bool RaceCommentaryPhaseState::IsLeaderNew()
{
    const auto second = GameRacerModel::Get()->FindSecondRacer();
    return Leader() != GameDataManager::Instance()->_previousTopRacer && Gap(Leader(), second) >= kHead;
}

std::string RaceCommentaryPhaseState::NameLeader()
{
    const auto leader = Leader();
    const bool isStillInFront = std::exchange(GameDataManager::Instance()->_previousTopRacer, leader) == leader;
    return (isStillInFront ? "先頭は依然" : "このあたりで先頭は") + leader->Name();
}

bool RaceCommentaryPhaseState::HasTimeForAll()
{
    return RaceUtils::IsBackStraight() || GameDataManager::Instance()->_isStraightOnlyCourse;
}

// By the same step that tells where the back straight ends: between both there is no time for a joke.
bool RaceCommentaryPhaseState::IsAtLastCorner()
{
    return Leader()->nextRunningParameter.position.x >= GameDataManager::Instance()->_distanceTo3rdCorner;
}

float RaceCommentaryPhaseState::Gap(const Row<GameRacerEntity>& ahead, const Row<GameRacerEntity>& behind)
{
    return ahead->nextRunningParameter.position.x - behind->nextRunningParameter.position.x;
}
