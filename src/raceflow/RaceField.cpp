/*
 * Loads racers and course into the shared models, then numbers the racers by their odds. The field
 * must be initialized before the ranking: the first in OrderByOddsX10 gets popularity 1, the next
 * 2, even if their odds are equal.
 */
#include "raceflow/RaceField.h"

#include "data/CourseShapeModel.h"
#include "data/UserHoldRaceModel.h"
#include "race/sim/GameRacerModel.h"
#include "store/master/MasterRacecourseInfoModel.h"

void RaceField::Enter(const ValueList& racers, const std::vector<Row<MasterRacecourseInfoEntity>>& course)
{
    GameRacerModel::Get()->InitializeField(racers);
    CourseShapeModel::Get()->InitializeCourseShape(course);
    int popularity = 0;
    for (const auto& racer : GameRacerModel::Get()->OrderByOddsX10()) racer->UpdateField({{"popularity", ++popularity}});
}

void RaceField::EnterHeldRace()
{
    const auto race = UserHoldRaceModel::Get()->First();
    Enter(race->JoinedRacerList(), race->MasterRacecourseInfoList());
}
