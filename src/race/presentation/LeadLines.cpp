/*
 * Draws one line about the front of the field. Draw first compares the leader with the one kept in
 * GameDataManager and, after a change, returns a line of `newLeader` at once. Otherwise it
 * collects the groups whose conditions hold and draws from them together, with the names in the
 * order of the placeholders.
 */
#include "race/presentation/LeadLines.h"

#include <algorithm>

#include "framework/state/GameDataManager.h"
#include "race/sim/GameRacerModel.h"

namespace {
using Racer = Row<GameRacerEntity>;

float Position(const Racer& racer) { return racer->nextRunningParameter.position.x; }
float Speed(const Racer& racer) { return racer->nextRunningParameter.vector.x; }
float FromRail(const Racer& racer) { return std::abs(racer->nextRunningParameter.position.y); }
// An empty row gives an empty name, so Draw can pass on a closer, charger or favourite that was
// not found.
std::string Name(const Racer& racer) { return racer ? racer->Name() : ""; }

// If several fit, returns the last one in table order.
Racer FindCloser(float speedInFront)
{
    Racer closer;
    for (const auto& racer : GameRacerModel::Get()->FindAll())
        if (racer->PresentOrder >= 4 && Speed(racer) >= speedInFront) closer = racer;
    return closer;
}

Racer FindCharger(float speedInFront)
{
    const auto fastest = GameRacerModel::Get()->FindFastestRacer();
    return fastest->PresentOrder >= 7 && Speed(fastest) < speedInFront ? fastest : nullptr;
}
}

std::string LeadLines::Draw() const
{
    const auto field = GameRacerModel::Get();
    const Racer leader = field->FindFirstRacer(), second = field->FindSecondRacer();
    const Racer third = field->FindThirdRacer(), fourth = field->FindFourthRacer();
    // The exchange stores the new leader while it compares, so the same change is not announced
    // again by the next call.
    if (std::exchange(GameDataManager::Instance()->_previousTopRacer, leader) != leader)
        return newLeader.Draw(leader->Name(), second->Name());

    // The rows of the first three are read without a condition, so from here on the field needs at
    // least three racers.
    const float speedInFront = std::max({Speed(leader), Speed(second), Speed(third)});
    const float leadOverSecond = Position(leader) - Position(second), leadOverThird = Position(leader) - Position(third);
    const bool isLeaderInside = FromRail(leader) < FromRail(second);
    const auto closer = FindCloser(speedInFront), charger = FindCharger(speedInFront);
    const auto favourite = field->FindWhere([](const auto& racer) { return racer.Popularity() == 1; });

    // `always` is what remains to draw from when no condition holds. The conditions do not exclude
    // each other: with the second 0.3 and the third 0.8 behind, both `allTogether` and
    // `sideBySide` are added.
    Lines fitting = always;
    // `speedInFront` includes the leader's own speed, so this asks that none of the other three is
    // faster. A lead of 6 at speed 17 fits if they run 16.5.
    if (leadOverSecond >= 5 && Speed(leader) >= std::max(speedInFront, Speed(fourth))) fitting += breaksAway;
    if (leadOverThird <= 1) fitting += allTogether;
    if (leadOverSecond <= 0.5f) fitting += sideBySide;
    if (closer) fitting += this->closer;
    if (charger) fitting += this->charger;
    if (favourite && favourite->PresentOrder >= 9) fitting += favouriteBehind;
    return fitting.Draw(leader->Name(), second->Name(), Name(isLeaderInside ? leader : second),
                        Name(isLeaderInside ? second : leader), Name(closer), Name(charger), Name(favourite));
}
