#include "race/presentation/LeadLines.h"

#include "framework/GameDataManager.h"
#include "race/sim/GameRacerModel.h"

namespace {
using Racer = Row<GameRacerEntity>;

constexpr float kHead = 0.3f;  // metres: two that run side by side do not pass each other all the time

float Position(const Racer& racer) { return racer->nextRunningParameter.position.x; }
float Speed(const Racer& racer) { return racer->nextRunningParameter.vector.x; }
float FromRail(const Racer& racer) { return std::abs(racer->nextRunningParameter.position.y); }
std::string Name(const Racer& racer) { return racer ? racer->Name() : ""; }

// Nobody makes up more than a metre in ten.
bool CanWin(const Racer& racer, const Racer& leader)
{
    const float metresToGo = GameDataManager::Instance()->_goalPosition - Position(leader);
    return Position(leader) - Position(racer) <= 2 + metresToGo / 10;
}

// Behind the first three the last of them in the table, or else one of these who gains on the leader.
Racer FindCloser(const GameRacerModel::Racers& field, float speedInFront)
{
    Racer closer;
    for (const auto& racer : {field[2], field[1]})
        if (Speed(racer) > Speed(field[0]) && CanWin(racer, field[0])) closer = racer;
    for (const auto& racer : GameRacerModel::Get()->FindAll())
        if (racer->PresentOrder >= 4 && Speed(racer) >= speedInFront && CanWin(racer, field[0])) closer = racer;
    return closer;
}

Racer FindCharger(const Racer& leader, float speedInFront)
{
    const auto fastest = GameRacerModel::Get()->FindFastestRacer();
    const bool charges = fastest->PresentOrder >= 7 && Speed(fastest) < speedInFront && CanWin(fastest, leader);
    return charges ? fastest : nullptr;
}
}

std::string LeadLines::Draw() const
{
    const auto field = GameRacerModel::Get()->OrderByPositionX();
    const Racer &leader = field.at(0), &second = field.at(1), &third = field.at(2), &fourth = field.at(3);
    const float leadOverSecond = Position(leader) - Position(second), leadOverThird = Position(leader) - Position(third);
    Racer& knownLeader = GameDataManager::Instance()->_previousTopRacer;
    if (leader != knownLeader && leadOverSecond >= kHead) {
        const Racer before = std::exchange(knownLeader, leader);
        return newLeader.Draw(leader->Name(), before->Name());
    }

    const float speedInFront = std::max({Speed(leader), Speed(second), Speed(third)});
    const bool isLeaderInside = FromRail(leader) < FromRail(second);
    const auto closer = FindCloser(field, speedInFront), charger = FindCharger(leader, speedInFront);
    const auto favourite = GameRacerModel::Get()->FindWhere([](const auto& racer) { return racer.Popularity() == 1; });

    Lines fitting = always;
    if (leadOverSecond >= 5 && Speed(leader) >= std::max(speedInFront, Speed(fourth))) fitting += breaksAway;
    if (leadOverSecond >= 3 && Speed(leader) >= Speed(second)) fitting += isAhead;
    if (leadOverThird <= 1) fitting += allTogether;
    if (leadOverSecond <= 0.5f) fitting += sideBySide;
    if (closer) fitting += this->closer;
    if (charger) fitting += this->charger;
    if (favourite && favourite->PresentOrder >= 9) fitting += favouriteBehind;
    return fitting.Draw(leader->Name(), Name(isLeaderInside ? leader : second), Name(isLeaderInside ? second : leader),
                        Name(closer), Name(charger), Name(favourite));
}
