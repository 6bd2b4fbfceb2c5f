/*
 * Checks the texts and colours of a battle and the result of a search for one. The fixture links a
 * place, a course and its blocks, and a battle reaches them through its course id. A battle whose
 * course is not stored must still answer, with empty texts and lists.
 */
#include "data/UserBattleModel.h"

#include "data/BattleSearchRaceResultEntity.h"
#include "engine/App.h"
#include "store/StoreTest.h"
#include "store/master/MasterRacecourseInfoModel.h"

struct UserBattleModelTest : StoreTest {
    UserBattleModelTest()
    {
        Have<MasterRacecoursePlaceModel>(R"([{"id": 1, "name": "大都会", "isClockwise": true, "hasTightTurn": true}])");
        Have<MasterRacecourseModel>(R"([{"id": 4, "racecoursePlaceId": 1, "distance": 1600}])");
        // The blocks are stored in the wrong order on purpose, as the battle must return them by
        // block number.
        Have<MasterRacecourseInfoModel>(R"([{"id": 2, "racecourseId": 4, "blockNumber": 2},
                                            {"id": 3, "racecourseId": 4, "blockNumber": 1}])");
    }
    App app;
};

TEST_F(UserBattleModelTest, TellsWhereAndWhen)
{
    UserBattleModel::UpdateById(*Json::Read(R"([
        {"id": 1, "ri": 4, "se": 2, "ai": 1, "st": "2017-03-05 00:05:00"}, {"id": 2, "ri": 9, "st": ""}])"));
    const auto battle = UserBattleModel::First(), nowhere = UserBattleModel::FindById(2);
    // The stored time is UTC and the text is nine hours later, so 0:05 reads as 9:05.
    EXPECT_EQ(battle->StartTime(), "開催日時：3/5 (日) 9:05");
    EXPECT_EQ(battle->AgeText(), "2歳限定");
    EXPECT_EQ(battle->RacecourseName(), "大都会(右)");
    EXPECT_EQ(battle->DistanceText(), "1600m");
    // The place has a tight turn but no slope, so the two labels get different colours.
    EXPECT_EQ(battle->SlopeTextColor(), Color::Rgb(0x9e8357));
    EXPECT_EQ(battle->TightTurnTextColor(), Color::Rgb(0xfbe8ba));
    EXPECT_EQ(Ids(battle->MasterRacecourseInfoList()), "3 2");

    // Course 9 is not stored, so neither the name nor the distance has anything to show.
    EXPECT_EQ(nowhere->RacecourseName() + nowhere->DistanceText(), "");
    EXPECT_FALSE(nowhere->HasSlope());
    EXPECT_TRUE(nowhere->MasterRacecourseInfoList().empty());
}

TEST_F(UserBattleModelTest, ASearchFindsTheRaceAndItsHost)
{
    const auto found = NewRow<BattleSearchRaceResultEntity>();
    found->UpdateField({{"id", 1}, {"cii", 12345678}, {"ri", 4}, {"se", 1}});
    // The race and its host arrive as two sets of fields, and the second must leave the values of
    // the first in place.
    found->UpdateField({{"userId", 7}, {"name", "なめ子"}, {"crownName", "ナメ"}});
    EXPECT_EQ(found->BattleInvitationId(), 12345678);
    EXPECT_EQ(found->OwnerName(), "なめ子");
    // Found by way of course 4, which belongs to place 1.
    EXPECT_EQ(found->MasterRacecoursePlace()->Name(), "大都会");
}
