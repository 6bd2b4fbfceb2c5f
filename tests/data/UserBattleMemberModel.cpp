/*
 * Checks how the members of a battle are stored and which rarity their icon shows.
 */
#include "data/UserBattleMemberModel.h"

#include "store/StoreTest.h"
#include "store/master/MasterRacerRarityModel.h"

struct UserBattleMemberModelTest : StoreTest {};

TEST_F(UserBattleMemberModelTest, EachMemberOfAFieldHasARow)
{
    ValueList field;
    for (int place = 0; place < 12; ++place) field.push_back(ValueMap{{"id", place}, {"ri", 100 + place}});
    // The server counts places from 0 and the table from 1, so place 0 becomes row 1 and place 11
    // becomes row 12.
    UserBattleMemberModel::UpdateById(field.front());
    const auto host = UserBattleMemberModel::First();
    // The same reply twice must neither add rows nor replace the host's row object, which others
    // may hold.
    for (int reply = 0; reply < 2; ++reply) UserBattleMemberModel::UpdateById(field);
    EXPECT_EQ(Ids(UserBattleMemberModel::FindAll()), "1 2 3 4 5 6 7 8 9 10 11 12");
    EXPECT_EQ(UserBattleMemberModel::FindById(1), host);
    EXPECT_EQ(UserBattleMemberModel::FindById(12)->RacerId(), 111);
}

TEST_F(UserBattleMemberModelTest, AStrangersIconDoesNotTellItsRank)
{
    Have<MasterRacerRarityModel>(R"([{"id": 5}, {"id": 1}])");
    UserBattleMemberModel::UpdateById(ValueMap{{"id", 0}, {"rri", 5}});
    // The racer has rarity 5, but the icon is that of rarity 1.
    EXPECT_EQ(UserBattleMemberModel::First()->MasterRarity()->Id(), 1);
}
