#include "race/presentation/LeadLines.h"

#include <algorithm>

#include "framework/GameDataManager.h"
#include "race/sim/GameRacerModel.h"

namespace {
using Racer = Row<GameRacerEntity>;

float Position(const Racer& racer) { return racer->nextRunningParameter.position.x; }
float Speed(const Racer& racer) { return racer->nextRunningParameter.vector.x; }
float FromRail(const Racer& racer) { return std::abs(racer->nextRunningParameter.position.y); }
std::string Name(const Racer& racer) { return racer ? racer->Name() : ""; }

constexpr float kSafeLead = 5, kSideBySide = 0.5f;  // metres
constexpr float kQuicker = 0.3f;                    // metres a second
constexpr int kLastToCome = 9;                      // whoever is still tenth has not come yet

bool IsPlaced(const GameRacerEntity& racer, int first)
{
    return racer.PresentOrder >= first && racer.PresentOrder <= kLastToCome;
}

// Whose pace is that of the first three, though he is none of them.
Racer FindCloser(float topSpeed)
{
    Racer closer;
    for (const auto& racer : GameRacerModel::Get()->FindAll())
        if (IsPlaced(*racer, 4) && Speed(racer) >= topSpeed) closer = racer;
    return closer;
}

Racer FindCharger(float topSpeed)
{
    const Racer fastest = GameRacerModel::Get()->FindFastestRacer();
    return IsPlaced(*fastest, 7) && Speed(fastest) < topSpeed ? fastest : nullptr;
}
}

RaceCommentaryPhaseState::Comment LeadLines::Draw() const
{
    const auto field = GameRacerModel::Get();
    const Racer leader = field->FindFirstRacer(), second = field->FindSecondRacer(), third = field->FindThirdRacer();
    if (RaceCommentaryPhaseState::IsLeaderNew()) {
        const Racer before = std::exchange(GameDataManager::Instance()->_previousTopRacer, leader);
        return {.text = newLeader.Draw(leader->Name(), before->Name()), .isNews = true};
    }

    const float leadOverSecond = Position(leader) - Position(second), leadOverThird = Position(leader) - Position(third);
    const float topSpeed = std::max({Speed(leader), Speed(second), Speed(third)});
    const bool isFastest = Speed(leader) >= std::max(topSpeed, Speed(field->FindFourthRacer()));
    const bool isSafe = leadOverSecond >= kSafeLead, isSideBySide = leadOverSecond <= kSideBySide;
    const bool isHunted = !isSafe && !isSideBySide && Speed(second) >= Speed(leader) + kQuicker;
    if (isHunted) {
        Lines fitting = doubtful;
        fitting += closer;
        fitting += charger;
        return {fitting.Draw(leader->Name(), "", "", second->Name(), "", second->Name())};
    }

    const bool isLeaderInside = FromRail(leader) < FromRail(second);
    const auto closer = FindCloser(topSpeed), charger = FindCharger(topSpeed);
    const auto favourite = GameRacerModel::Get()->FindWhere([](const auto& racer) { return racer.Popularity() == 1; });

    Lines fitting = always;
    fitting += isSafe ? safe : doubtful;
    if (isSafe && isFastest) fitting += breaksAway;
    if (leadOverThird <= 1) fitting += allTogether;
    if (isSideBySide) fitting += sideBySide;
    if (closer) fitting += this->closer;
    if (charger) fitting += this->charger;
    if (favourite && favourite->PresentOrder >= 9) fitting += favouriteBehind;
    return {fitting.Draw(leader->Name(), Name(isLeaderInside ? leader : second), Name(isLeaderInside ? second : leader),
                         Name(closer), Name(favourite), Name(charger))};
}
