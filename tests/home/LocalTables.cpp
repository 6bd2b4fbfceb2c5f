/*
 * Saves a slug entered for battles and checks that it is still entered after the tables are loaded
 * once and then again, since the first load must not lose it either.
 */
#include "home/LocalTables.h"

#include "data/UserBattleRacerModel.h"
#include "support/GameTest.h"

using LocalTablesTest = GameTest;

TEST_F(LocalTablesTest, WhoIsEnteredForBattlesStaysSoAfterARestart)
{
    UserBattleRacerModel::UpdateById(*Json::Read(R"([{"id": 1, "uri": 3}])"));
    UserBattleRacerModel::Get()->SaveSync();
    for (int starts = 0; starts < 2; ++starts) {
        LocalTables::LoadPlayer();
        LocalTables::LoadLocalUserData();
        EXPECT_EQ(UserBattleRacerModel::Count(), 1);
        EXPECT_TRUE(UserBattleRacerModel::FindByUserRacerId(3));
    }
}
