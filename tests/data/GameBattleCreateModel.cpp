/*
 * Checks the form for creating a battle: what it opens with, and how a choice of course, hour or
 * minute changes its single row. The clock is fixed by the App, and the texts show its UTC time
 * nine hours later.
 */
#include "data/GameBattleCreateModel.h"

#include "engine/App.h"
#include "store/StoreTest.h"
#include "store/master/MasterRacecourseModel.h"

struct GameBattleCreateModelTest : StoreTest {
    // A fixed start keeps the expected times independent of when the test runs: 23:10 UTC reads as
    // 8:10 on the form.
    App app{{.start = DateTime({.year = 2017, .month = 3, .day = 3, .hour = 23, .minute = 10, .second = 40})}};
    std::shared_ptr<GameBattleCreateModel> form = GameBattleCreateModel::Get();
};

TEST_F(GameBattleCreateModelTest, OpensWithTheShortestCourseAndTheTime)
{
    Have<MasterRacecourseModel>(R"([{"id": 5, "racecoursePlaceId": 1, "distance": 1600},
                                    {"id": 6, "racecoursePlaceId": 1, "distance": 1200}])");
    form->Initialize();
    form->UpdateBySex(2);
    // Opening the form again must reset the sex chosen before and must not add a second row.
    form->Initialize();
    EXPECT_EQ(GameBattleCreateModel::Count(), 1);
    EXPECT_EQ(form->First()->SexId(), 0);
    EXPECT_EQ(form->First()->RacecourseId(), 6);
    EXPECT_EQ(form->First()->TimeText(), "8時10分");
    EXPECT_EQ(form->First()->HourText(17), "25時");

    form->UpdateByRacecourseDistance("1600");
    EXPECT_EQ(form->First()->RacecourseId(), 5);
    EXPECT_EQ(form->First()->RacecourseDistanceText(), "1600m");
    // No course is stored for place 2, so the chosen course becomes 0.
    form->UpdateByRacecoursePlace(2);
    EXPECT_EQ(form->First()->RacecourseId(), 0);
}

TEST_F(GameBattleCreateModelTest, HoursGoOnAfterMidnight)
{
    form->Initialize();
    // Hour 25 counts from midnight of 3 March, so it becomes 1:05 on 4 March in UTC, and 10:05 in
    // the text. The 40 seconds of the start are dropped.
    form->UpdateByHour("25");
    form->UpdateByMinute(5);
    EXPECT_EQ(form->First()->SelectUTCTime(), DateTime({.year = 2017, .month = 3, .day = 4, .hour = 1, .minute = 5}));
    EXPECT_EQ(form->First()->TimeText(), "10時5分");
}
