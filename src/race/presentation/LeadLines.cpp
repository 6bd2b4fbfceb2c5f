#include "race/presentation/LeadLines.h"

#include <algorithm>
#include <ranges>

#include "framework/GameDataManager.h"
#include "race/presentation/RaceCommentaryPhaseState.h"
#include "race/sim/GameRacerModel.h"

namespace {
using Racer = Row<GameRacerEntity>;

float Position(const Racer& racer) { return racer->nextRunningParameter.position.x; }
float Speed(const Racer& racer) { return racer->nextRunningParameter.vector.x; }
float FromRail(const Racer& racer) { return std::abs(racer->nextRunningParameter.position.y); }
std::string Name(const Racer& racer) { return racer ? racer->Name() : ""; }

// Whoever gains on the leader and would be nearest to him at the goal. Nobody makes up more than a metre in ten.
Racer FindPursuer(const GameRacerModel::Racers& field)
{
    const Racer& leader = field[0];
    const float metresToGo = GameDataManager::Instance()->_goalPosition - Position(leader);
    const auto placeAtGoal = [=](const Racer& racer) { return Position(racer) + metresToGo * Speed(racer) / Speed(leader); };
    Racer pursuer;
    for (const Racer& racer : field) {
        const bool canWin = Position(leader) - Position(racer) <= 2 + metresToGo / 10;
        if (Speed(racer) <= Speed(leader) || !canWin) continue;
        if (!pursuer || placeAtGoal(racer) > placeAtGoal(pursuer)) pursuer = racer;
    }
    return pursuer;
}
}

std::string LeadLines::Draw() const
{
    const auto field = GameRacerModel::Get()->OrderByPositionX();
    const Racer &leader = field.at(0), &second = field.at(1), &third = field.at(2);
    if (RaceCommentaryPhaseState::IsLeaderNew()) {
        const Racer before = std::exchange(GameDataManager::Instance()->_previousTopRacer, leader);
        return newLeader.Draw(leader->Name(), before->Name());
    }

    const float leadOverSecond = Position(leader) - Position(second), leadOverThird = Position(leader) - Position(third);
    const bool isFastest = std::ranges::all_of(field | std::views::take(4), [&](const Racer& racer) {
        return Speed(racer) <= Speed(leader);
    });
    const bool isLeaderInside = FromRail(leader) < FromRail(second);
    const auto pursuer = FindPursuer(field);
    const auto favourite = GameRacerModel::Get()->FindWhere([](const auto& racer) { return racer.Popularity() == 1; });

    Lines fitting = always;
    if (leadOverSecond > 0.5f) fitting += leads;
    if (leadOverSecond < 3 || pursuer) fitting += isPressed;
    if (leadOverSecond >= 5 && isFastest) fitting += breaksAway;
    if (leadOverSecond >= 3 && !pursuer) fitting += isAhead;
    if (leadOverThird <= 1) fitting += allTogether;
    if (leadOverSecond <= 0.5f) fitting += sideBySide;
    if (pursuer) fitting += pursuer->PresentOrder >= 7 ? charger : closer;
    if (favourite && favourite->PresentOrder >= 9) fitting += favouriteBehind;
    return fitting.Draw(leader->Name(), Name(isLeaderInside ? leader : second), Name(isLeaderInside ? second : leader),
                        Name(pursuer), Name(favourite));
}
