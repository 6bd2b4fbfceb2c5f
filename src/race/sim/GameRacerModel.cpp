#include "race/sim/GameRacerModel.h"

#include <algorithm>

#include "data/CourseShapeModel.h"
#include "framework/GameDataManager.h"

namespace {
using Racers = GameRacerModel::Racers;

// From the smallest key to the greatest; equal ones stay as they are.
template <class Key>
Racers OrderBy(const Racers& racers, Key key)
{
    const auto keyOf = [&](const Row<GameRacerEntity>& racer) { return key(*racer); };
    Racers ordered;
    for (const auto& racer : racers)
        ordered.insert(std::ranges::upper_bound(ordered, keyOf(racer), {}, keyOf), racer);
    return ordered;
}

}

void GameRacerModel::InitializeField(const Value& rows)
{
    DeleteAll();
    BaseModel::InitializeField(rows);
    std::vector<int>& ranking = GameDataManager::Instance()->_realTimeRankingList;
    ranking.clear();
    for (const auto& racer : FindAll()) ranking.push_back(racer->Id());
}

Row<GameRacerEntity> GameRacerModel::FindPlayer() const
{
    return FindWhere([](const GameRacerEntity& racer) { return racer.IsPlayer(); });
}

Racers GameRacerModel::OrderById() const
{
    return OrderBy(FindAll(), [](const GameRacerEntity& racer) { return racer.Id(); });
}

Racers GameRacerModel::OrderByOddsX10() const
{
    return OrderBy(FindAll(), [](const GameRacerEntity& racer) { return racer.OddsX10(); });
}

Racers GameRacerModel::OrderByDescendingSpeed() const
{
    return OrderBy(FindAll(), [](const GameRacerEntity& racer) { return -racer.Speed(); });
}

Racers GameRacerModel::OrderByDescendingStamina() const
{
    return OrderBy(FindAll(), [](const GameRacerEntity& racer) { return -racer.Stamina(); });
}

Racers GameRacerModel::OrderByDescendingAcceleration() const
{
    return OrderBy(FindAll(), [](const GameRacerEntity& racer) { return -racer.Accleration(); });
}

Racers GameRacerModel::OrderByDescendingSpirit() const
{
    return OrderBy(FindAll(), [](const GameRacerEntity& racer) { return -racer.Spirit(); });
}

Racers GameRacerModel::OrderByPositionX() const
{
    return OrderBy(FindAll(), [](const GameRacerEntity& racer) { return -racer.prevRunningParameter.position.x; });
}

Racers GameRacerModel::OrderFromInsideByPositionY() const
{
    return OrderBy(FindAll(), [](const GameRacerEntity& racer) { return racer.prevRunningParameter.position.y; });
}

Row<GameRacerEntity> GameRacerModel::FindFastestRacer() const
{
    return OrderBy(FindAll(), [](const GameRacerEntity& racer) { return -racer.presentVector.x; }).at(0);
}

void GameRacerModel::UpdatePropertyInStart()
{
    for (const auto& racer : FindAll()) racer->UpdatePropertyInStart();
}

void GameRacerModel::CalcRealParameterValues()
{
    for (const auto& racer : FindAll()) racer->CalcRealParameterValues();
}

SimulatedRace GameRacerModel::SimulateRace(bool hasSlope)
{
    std::vector<Runner> runners;
    for (const auto& racer : OrderById()) runners.push_back(racer->ToRunner());
    SimulatedRace race = ::SimulateRace(runners, {CourseShapeModel::Get()->Blocks(), hasSlope});
    UpdateSkipPosition(race.steps, 0);
    return race;
}

void GameRacerModel::UpdateSkipPosition(const RaceSteps& steps, int newShiftPoint)
{
    for (const ForSkipParameter& racer : steps.At(newShiftPoint)) FindById(racer.id)->CopySkipData(racer);
}
