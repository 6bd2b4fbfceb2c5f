/*
 * Checks the lookups over a player's item stacks, which join each stack to its master item for
 * category, time limit and jockey. One item may lie in several stacks, and some lookups take the
 * first stack while others list or add up all that match. The remaining tests cover totals, ids
 * read from JSON and the text of an end time.
 */
#include "data/UserItemModel.h"

#include "engine/App.h"
#include "store/StoreTest.h"
#include "store/master/MasterItemModel.h"

struct UserItemModelTest : StoreTest {
    App app;
    std::shared_ptr<UserItemModel> items = UserItemModel::Get();
};

TEST_F(UserItemModelTest, FindsWhatTheMasterDataSayOfAnItem)
{
    // Gold, points, feed without and with a time limit, a ticket, and two contracts with the same jockey.
    Have<MasterItemModel>(R"([
        {"id": 2, "category": 2}, {"id": 3, "category": 3}, {"id": 7, "category": 5, "groupId": 7},
        {"id": 18, "category": 4, "limitType": 1}, {"id": 30, "category": 5, "groupId": 7, "limitType": 2},
        {"id": 40, "category": 10, "relation": 2, "relationId": 5},
        {"id": 41, "category": 10, "relation": 2, "relationId": 5, "limitType": 2},
        {"id": 42, "category": 5, "relation": 1, "relationId": 5}])");
    Have<UserItemModel>(R"([
        {"id": 1, "ii": 99, "igi": 7, "qty": 9}, {"id": 2, "ii": 42, "qty": 1},
        {"id": 3, "ii": 7, "igi": 7, "qty": 4}, {"id": 4, "ii": 30, "igi": 7, "qty": 0},
        {"id": 5, "ii": 30, "igi": 7, "qty": 2}, {"id": 6, "ii": 30, "igi": 7, "qty": 3},
        {"id": 7, "ii": 3, "qty": 50}, {"id": 8, "ii": 2, "qty": 3000}, {"id": 9, "ii": 2, "qty": 1},
        {"id": 10, "ii": 41, "qty": 1}, {"id": 11, "ii": 40, "qty": 6}, {"id": 12, "ii": 18, "qty": 1}])");

    // Item 2 lies in stacks 8 and 9, and the amount is that of the first, not the sum 3001.
    EXPECT_EQ(items->FindGoldQuantity()->amount(), 3000);
    EXPECT_EQ(items->FindFriendPoint()->amount(), 50);
    EXPECT_EQ(items->FindAmountByItemId(2), 3000);
    EXPECT_EQ(items->FindAmountByItemId(1), 0);
    // Stack 2 also has relationId 5, but its relation is 1, so it is no jockey contract.
    EXPECT_EQ(items->FindbyJockeyId(5)->Id(), 10);
    EXPECT_EQ(items->FindAmountByJockeyId(6), 0);
    // The group comes from the stack's own igi, so stack 1 is found although item 99 has no master
    // row, and empty stack 4 counts too. The expiring list leaves out stack 4.
    EXPECT_EQ(Ids(items->FindAllByGroupId(ItemGroupEnum::Swill)), "1 3 4 5 6");
    EXPECT_EQ(Ids(items->FindAllExpireItem(ItemGroupEnum::Swill)), "5 6");
    EXPECT_EQ(Ids(items->FindAllExpireJockeyItem(5)), "10");
    // Stacks of item 30, with limitType 2, lead, then item 18 with limitType 1, then the unlimited
    // items 7 and 42.
    EXPECT_EQ(Ids(items->FindAllItem()), "4 5 6 12 3 2");
    EXPECT_EQ(Ids(items->FindAllJockey()), "10 11");
}

TEST_F(UserItemModelTest, CountsBeyondASingleStack)
{
    EXPECT_TRUE(items->IsEmpty());
    Have<UserItemModel>(R"([{"id": 1, "qty": 0}])");
    EXPECT_TRUE(items->IsEmpty());
    // The sum is one more than a 32-bit int can hold, so the total must be added up in 64 bits.
    Have<UserItemModel>(R"([{"id": 1, "qty": 2147483647}, {"id": 2, "qty": 1}])");
    EXPECT_FALSE(items->IsEmpty());
    EXPECT_EQ(ExUserItemModel::GetTotalAmount(items->FindAll()), 2147483648);
    // Entries that are no object or have no "id" are skipped, and a numeric string is accepted.
    const auto ids = UserItemModel::GetItemIdList(*Json::Read(R"([{"id": 7}, {"ii": 1}, 3, {"id": "8"}])"));
    EXPECT_EQ(ids, (std::vector<std::int64_t>{7, 8}));
}

TEST_F(UserItemModelTest, TellsWhenAStackEnds)
{
    // An end time that can't be parsed is treated like an empty one and gives no text.
    Have<UserItemModel>(R"([{"id": 1, "et": "2017-03-05 15:05:00"}, {"id": 2, "et": ""}, {"id": 3, "et": "soon"}])");
    EXPECT_EQ(items->FindById(1)->EndTimeText(), "有効期限\n03/06(月) 00:05");
    EXPECT_EQ(items->FindById(2)->EndTimeText(), "");
    EXPECT_EQ(items->FindById(3)->EndTimeText(), "");
}
