/*
 * Takes one finished race through RaceResult::Write and checks the rows it leaves in the models
 * and the body that PostBody builds from them. The racers must be in GameRacerModel first, because
 * names, jockeys and types come from there and the finishers bring only id, time and margin.
 */
#include "race/sim/RaceResult.h"

#include <gmock/gmock.h>

#include "data/RaceResultModel.h"
#include "engine/App.h"
#include "engine/Json.h"
#include "framework/state/GameDataManager.h"
#include "race/sim/GameRacerModel.h"

TEST(RaceResult, TellsTheServerOfTheWholeRace)
{
    App app;
    // The player's slug comes in second, without a margin to the winner.
    ValueList racers;
    SimulatedRace race;
    for (int id = 1; id <= 12; ++id) {
        racers.push_back(ValueMap{{"rt", id == 2 ? "h" : "pc"}, {"ri", 70 + id}, {"n", "ナメ"}, {"ji", 3}, {"str", 2}});
        const float margin = id <= 2 ? 0 : 1.5f;
        race.finishers.push_back({.id = id, .runningTime = 76736.3047f, .goaledMargin = margin});
    }
    GameRacerModel::Get()->InitializeField(racers);
    RaceResult::Write(race);

    ValueMap body = RaceResult::PostBody(303);
    const std::string rows = *body["tsi"].Text();
    // The rows are JSON inside a string. They are copied out and removed, so the short body can be
    // compared as a whole.
    body.Remove("tsi");
    EXPECT_EQ(Json::Write(body), R"({"uri":72,"rci":303,"ro":1,"rt":76736.305,"ji":3,"m":0.0,"rsti":2})");
    EXPECT_THAT(rows, testing::StartsWith(
        R"({"rrl":[{"id":1,"order":1,"realOrder":1,"racerTypeId":2,"racerId":71,"runningTime":76736.305,)"
        R"("goaledMargin":0.0,"racerName":"ナメ","jockeyId":3},{"id":2,"order":2,"realOrder":1,"racerTypeId":1,)"));
    EXPECT_THAT(rows, testing::EndsWith(R"("goaledMargin":1.5,"racerName":"ナメ","jockeyId":3}]})"));

    race.finishers.resize(3);  // now with a field of three
    race.remain200mOrder = {{1, 2}, {2, 1}, {3, 3}};
    // A second write replaces the first: 3 rows remain, not 15.
    RaceResult::Write(race);
    EXPECT_EQ(GameDataManager::Instance()->_remain200mOrder, race.remain200mOrder);
    EXPECT_EQ(RaceResultModel::Count(), 3);
    EXPECT_EQ(RaceResultModel::Get()->FindByOrder(3)->RealOrder(), 3);
}
