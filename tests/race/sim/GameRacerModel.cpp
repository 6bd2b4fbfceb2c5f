#include "race/sim/GameRacerModel.h"

#include <gmock/gmock.h>

#include "engine/App.h"
#include "framework/GameDataManager.h"
#include "race/sim/GoldenRaceTables.h"
#include "race/sim/RaceUtils.h"

namespace {
std::vector<int> Ids(const GameRacerModel::Racers& racers)
{
    std::vector<int> ids;
    for (const auto& racer : racers) ids.push_back(racer->Id());
    return ids;
}
}

TEST(GameRacerModel, ANewFieldReplacesTheOld)
{
    App app;
    const auto model = GameRacerModel::Get();
    model->InitializeField(ValueList{ValueMap{{"sp", 1}, {"rt", "pc"}}, ValueMap{{"sp", 3}, {"rt", "pc"}}});
    model->InitializeField(ValueList{ValueMap{{"sp", 3}, {"rt", "pc"}}, ValueMap{{"sp", 5}, {"rt", "h"}},
                                     ValueMap{{"sp", 3}, {"rt", "pc"}}});
    EXPECT_THAT(Ids(model->OrderByDescendingSpeed()), testing::ElementsAre(2, 1, 3));
    EXPECT_THAT(GameDataManager::Instance()->_realTimeRankingList, testing::ElementsAre(1, 2, 3));
    EXPECT_EQ(model->FindPlayer()->Id(), 2);
    EXPECT_EQ(model->FindFirstRacer()->Id(), 1);  // before the start all are level
    EXPECT_EQ(model->FindLastRacer()->Id(), 3);
}

TEST(GameRacerModel, RunsTheFieldOnTheCourse)
{
    App app;
    GoldenRace::BuildCourse();
    ValueList racers;
    for (const auto& [id, strategy, speed, stamina, accleration, spirit] : GoldenRace::Entrants())
        racers.push_back(ValueMap{{"str", strategy}, {"sp", speed}, {"st", stamina}, {"ac", accleration},
                                  {"spr", spirit}, {"ci", 11}, {"irs", id == 4}, {"iqr", id == 7}, {"ils", id == 9}});
    const auto model = GameRacerModel::Get();
    model->InitializeField(racers);
    model->UpdatePropertyInStart();
    model->CalcRealParameterValues();

    const SimulatedRace race = model->SimulateRace(false);
    EXPECT_EQ(race.finishers[0].id, 9);
    EXPECT_EQ(race.finishers[0].runningTime, 76736.3047f);
    EXPECT_EQ(model->FindById(9)->nextRunningParameter.position.x, 0);

    model->UpdateSkipPosition(race.steps, race.skipSteps.at(kSkipToGoal));
    EXPECT_EQ(Ids(model->OrderByPositionX())[0], 9);
    EXPECT_EQ(RaceUtils::GetRannkingList()[0], 9);
    EXPECT_EQ(model->FindById(9)->PresentOrder, 1);
    EXPECT_EQ(RaceUtils::GetCurrentBlock(model->FindById(9)->presentPosition.x), 5);
}
