/*
 * Checks the tables of friends, friend requests and search results. Friends and requests share one
 * table and are told apart by fs, so finding, deleting and the removal events must look at that as
 * well as at the ids. A new list from the server replaces the whole table, and its order is kept.
 */
#include "data/GameUserFriendModel.h"

#include "data/UserFriendModel.h"
#include "store/StoreTest.h"

struct GameUserFriendModelTest : StoreTest {
    std::shared_ptr<GameUserFriendModel> friends = GameUserFriendModel::Get();
};

TEST_F(GameUserFriendModelTest, ANewListReplacesTheOld)
{
    Have<GameUserFriendModel>(R"([{"id": 1}, {"id": 2}, {"id": 3}, {"id": 4}])");
    // Null leaves the list as it is, unlike an empty search result further down, which clears its
    // table.
    Have<GameUserFriendModel>("null");
    EXPECT_EQ(GameUserFriendModel::Count(), 4);
    Have<GameUserFriendModel>(R"([{"id": 4, "egt": 24}, {"id": 2, "egt": 23, "ivi": "123456789"}])");
    EXPECT_EQ(Ids(friends->FindAll()), "4 2");
    // The game time is in months and the year counts from one: 24 / 12 + 1 = 3, while 23 months
    // are still in year 2.
    EXPECT_EQ(friends->First()->ElapsedGameTimeYearText(), "3年目");
    EXPECT_EQ(friends->FindById(2)->ElapsedGameTimeYearText(), "2年目");
    EXPECT_EQ(friends->FindById(2)->InvitationIdText(), "123 - 456 - 789");
}

TEST_F(GameUserFriendModelTest, RequestsAndFriendsAreFoundAndDeletedSeparately)
{
    Have<GameUserFriendModel>(R"([
        {"id": 1, "fs": 1, "ui": "a", "fi": "z"}, {"id": 2, "fs": 2, "ui": "b", "fi": "b"},
        {"id": 3, "fs": 3, "ui": "c", "fi": "c"}, {"id": 4, "fs": 1, "ui": "d", "fi": "d"},
        {"id": 5, "fs": 1, "ui": "e", "fi": "e"}, {"id": 6, "fs": 2, "ui": "f", "fi": "f"}])");
    // Rows with fs 2 are friends and those with fs 3 are requests. Rows with fs 1 are the invited
    // ones, which the deletions below announce.
    EXPECT_EQ(Ids(friends->FindAllFriends()), "2 6");
    EXPECT_EQ(Ids(friends->FindAllRequestFriends()), "3");

    Living screen;
    std::string gone;
    const auto note = [&](const auto& change) { gone += std::to_string(change.item->Id()); };
    friends->RemoveEventInvitedFriends().Subscribe(&screen, note);
    friends->DeleteInvitedByFriendId("z");  // requests are found by the user's id
    // User b is a friend with fs 2, so deleting an invitation must leave the row alone.
    friends->DeleteInvitedByFriendId("b");
    EXPECT_EQ(gone, "");
    friends->DeleteInvitedByFriendId("a");
    // Friend 2 goes without a note, because the event tells of invited ones only.
    friends->DeleteByFriendId("b");
    friends->DeleteByFriendId("unknown");
    // Rows 4 and 5 are the invited ones left after row 1, so the notes read 1, 4, 5.
    friends->DeleteAllByInvitedFriends();
    EXPECT_EQ(gone, "145");
    EXPECT_EQ(Ids(friends->FindAll()), "3 6");
}

// The server may number friends and requests separately.
TEST_F(GameUserFriendModelTest, ARequestStaysWhenAFriendOfTheSameNumberLeaves)
{
    Have<GameUserFriendModel>(R"([{"id": 1, "fs": 1, "ui": "a", "fi": "a"}, {"id": 1, "fs": 2, "ui": "b", "fi": "b"}])");
    // Both rows have id 1, so deleting by id alone could take the request instead of the friend or
    // along with it.
    friends->DeleteByFriendId("b");
    ASSERT_EQ(GameUserFriendModel::Count(), 1);
    EXPECT_EQ(friends->First()->UserId(), "a");
}

TEST_F(GameUserFriendModelTest, CountsFriendsInBands)
{
    // Bands are five wide up to 10 and ten wide from 11 on. Beyond 100 the last band is kept, so
    // 150 counts as 91-100.
    for (const auto& [count, label] : std::map<int, std::string>{
             {0, "0 人"}, {1, "1-5 人"}, {5, "1-5 人"}, {6, "6-10 人"}, {10, "6-10 人"}, {11, "11-20 人"},
             {90, "81-90 人"}, {91, "91-100 人"}, {150, "91-100 人"}}) {
        // The list replaces that of the previous case, so the table holds exactly count friends.
        friends->UpdateAndAdd(ValueList(static_cast<std::size_t>(count), ValueMap{{"fs", 2}}));
        EXPECT_EQ(friends->GetCohortValue(), label) << count;
    }
}

TEST_F(GameUserFriendModelTest, ASearchFindsOneOrNobody)
{
    const auto search = SearchFriendModel::Get();
    search->InitializeField(*Json::Read(R"({"id": 1, "fi": "a"})"));
    // The second result takes the place of the first, so a is no longer found.
    search->InitializeField(*Json::Read(R"({"id": 2, "fi": "b"})"));
    EXPECT_FALSE(search->FindByFriendId("a"));
    EXPECT_EQ(search->FindByFriendId("b")->Id(), 2);
    search->InitializeField(Value());
    EXPECT_EQ(SearchFriendModel::Count(), 0);
}

TEST_F(GameUserFriendModelTest, AFriendshipEnds)
{
    Have<UserFriendModel>(R"([{"id": 1, "fc": "a"}, {"id": 2, "fc": "b"}])");
    UserFriendModel::Get()->DeleteByFriendUserCode("a");
    // Deleting the same friendship twice must do no harm.
    UserFriendModel::Get()->DeleteByFriendUserCode("a");
    EXPECT_EQ(Ids(UserFriendModel::Get()->FindAll()), "2");
}
