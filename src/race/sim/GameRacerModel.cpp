#include "race/sim/GameRacerModel.h"

#include "data/CourseShapeModel.h"
#include "framework/ExCollection.h"
#include "framework/GameDataManager.h"

using ExCollection::OrderBy, ExCollection::OrderByDescending;
using Racers = GameRacerModel::Racers;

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

Racers GameRacerModel::OrderById() const { return OrderBy(FindAll(), &GameRacerEntity::Id); }
Racers GameRacerModel::OrderByOddsX10() const { return OrderBy(FindAll(), &GameRacerEntity::OddsX10); }

Racers GameRacerModel::OrderByDescendingSpeed() const
{
    return OrderByDescending(FindAll(), &GameRacerEntity::Speed);
}

Racers GameRacerModel::OrderByDescendingStamina() const
{
    return OrderByDescending(FindAll(), &GameRacerEntity::Stamina);
}

Racers GameRacerModel::OrderByDescendingAcceleration() const
{
    return OrderByDescending(FindAll(), &GameRacerEntity::Accleration);
}

Racers GameRacerModel::OrderByDescendingSpirit() const
{
    return OrderByDescending(FindAll(), &GameRacerEntity::Spirit);
}

Racers GameRacerModel::OrderByPositionX() const
{
    return OrderByDescending(FindAll(), [](const auto& racer) { return racer->prevRunningParameter.position.x; });
}

Racers GameRacerModel::OrderFromInsideByPositionY() const
{
    return OrderBy(FindAll(), [](const auto& racer) { return racer->prevRunningParameter.position.y; });
}

Row<GameRacerEntity> GameRacerModel::FindFastestRacer() const
{
    return OrderByDescending(FindAll(), [](const auto& racer) { return racer->presentVector.x; }).at(0);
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
