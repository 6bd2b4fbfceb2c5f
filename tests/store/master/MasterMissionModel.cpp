/*
 * Sorts missions into open and completed ones and puts them in display order. The mission rows say
 * what exists and is enabled, while the user's rows add completion and status.
 */
#include "store/master/MasterMissionModel.h"

#include "data/GameUserMissionModel.h"
#include "data/UserCompletedMissionModel.h"
#include "store/StoreTest.h"

struct MasterMissionModelTest : StoreTest {
    std::shared_ptr<MasterMissionModel> missions = MasterMissionModel::Get();
};

TEST_F(MasterMissionModelTest, TheServerKnowsWhatIsCompleted)
{
    Have<MasterMissionModel>(R"([
        {"id": 70, "missionGroupId": 4, "enable": true}, {"id": 67, "missionGroupId": 4, "enable": true},
        {"id": 2, "missionGroupId": 1, "enable": false}, {"id": 3, "missionGroupId": 1, "enable": true},
        {"id": 1, "missionGroupId": 1, "enable": true}])");
    // Completion is found through mi, not the row's own id. Mission 2 is completed as well, but it
    // is disabled and so appears in neither list.
    Have<UserCompletedMissionModel>(R"([{"id": 9, "mi": 3}, {"id": 8, "mi": 2}])");
    EXPECT_EQ(Ids(missions->FindAllBasicMission(false)), "1");
    EXPECT_EQ(Ids(missions->FindAllBasicMission(true)), "3");
    // The rows arrive as 70, 67 and are listed by id.
    EXPECT_EQ(Ids(missions->FindAllThisWeekMission(false)), "67 70");
    EXPECT_EQ(missions->FindThisWeekMission()->Id(), 70);
}

TEST_F(MasterMissionModelTest, WhatCanBeReceivedComesFirst)
{
    Have<MasterMissionModel>(R"([{"id": 1}, {"id": 2}, {"id": 3}, {"id": 4}, {"id": 5}])");
    Have<GameUserMissionModel>(R"([{"id": 1, "missionStatus": 1}, {"id": 2, "missionStatus": 2},
                                   {"id": 3, "missionStatus": 3}, {"id": 4, "missionStatus": 0}])");
    // Status 2 leads, then 1, then 0 together with mission 5, which has no status row; status 3 is
    // dropped.
    EXPECT_EQ(Ids(missions->OrderByClearedAndNotClearedMission(missions->FindAll())), "2 1 4 5");
}
