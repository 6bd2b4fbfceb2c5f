/*
 * Checks the texts a lottery shows before a draw and the lookup of lotteries by ticket. The first
 * test stores items, balances and a group once, then rewrites lottery 1 for each case, so that
 * First() gives the case at hand. Price, balance and names come together from several tables.
 */
#include "data/GachaModel.h"

#include "data/GachaGroupModel.h"
#include "data/UserItemModel.h"
#include "data/UserVirtualCurrencyModel.h"
#include "store/StoreTest.h"
#include "store/master/MasterItemModel.h"

struct GachaModelTest : StoreTest {
    std::shared_ptr<GachaModel> lotteries = GachaModel::Get();
};

TEST_F(GachaModelTest, TellsWhatADrawCostsAndLeaves)
{
    Have<MasterItemModel>(R"([
        {"id": 1, "unit": "個"}, {"id": 2, "category": 2, "unit": "G"}, {"id": 3, "category": 3, "unit": "P"}])");
    Have<UserItemModel>(R"([{"id": 1, "ii": 2, "qty": 5000}, {"id": 2, "ii": 3, "qty": 100}])");
    Have<UserVirtualCurrencyModel>(R"({"id": 1, "p": 300, "f": 10})");
    Have<GachaGroupModel>(R"([{"id": 3, "n": "レアなめクジ"}])");
    // The number of draws is cn + bc, here 10 + 1 = 11. For ci 1 the balance is the sum of both
    // currencies, 300 + 10 = 310, which leaves 10 after a price of 300. For ci 3 the rest is 100 -
    // 200 = -100, and it is shown as a negative number instead of being cut off at zero.
    const struct { std::string lottery, cost, confirm; } cases[] = {
        {R"("ci": 1, "cs": 300)", "300個",
         "レアなめクジを　11回引きます。\nよろしいですか？\n\nプルタブ\n310個 → <color=#d03f3d>10個</color>"},
        {R"("ci": 2, "cs": 3000)", "3000万G",
         "ノーマルなめクジを　11回引きます。\nよろしいですか？\n\nゴールド\n5000万G → <color=#d03f3d>2000万G</color>"},
        {R"("ci": 3, "cs": 200)", "200P",
         "ノーマルなめクジを　11回引きます。\nよろしいですか？\n\nフレンドポイント\n100P → <color=#d03f3d>-100P</color>"},
        {R"("ci": 18, "cs": 1)", "", ""},
    };
    for (const auto& [lottery, cost, confirm] : cases) {
        Have<GachaModel>(R"({"id": 1, "gachaGroupId": 3, "cn": 10, "bc": 1, )" + lottery + "}");
        EXPECT_EQ(lotteries->First()->CostToString(), cost);
        EXPECT_EQ(lotteries->First()->ConfirmText(), confirm);
    }
    EXPECT_TRUE(lotteries->First()->CountToString().starts_with("11<space=-4>回<space=-4>連"));
    EXPECT_EQ(lotteries->First()->BonusCountToString(), "<color=#d03f3d>1回分</color>おトク!");
    // A single draw without a bonus ends in another word than a series of draws does.
    Have<GachaModel>(R"({"id": 1, "cn": 1, "bc": 0})");
    EXPECT_TRUE(lotteries->First()->CountToString().starts_with("1<space=-4>回<space=-4>引"));
}

TEST_F(GachaModelTest, EachTicketIsForOneLottery)
{
    Have<GachaModel>(R"([{"id": 7}, {"id": 11}, {"id": 12}, {"id": 13}])");
    // Item 99 belongs to no lottery of its own and gets lottery 7, the same as item 18.
    for (const auto& [item, lottery] : std::map<int, int>{{18, 7}, {19, 11}, {20, 12}, {21, 13}, {99, 7}})
        EXPECT_EQ(lotteries->FindTicketGachaByRelationId(item)->Id(), lottery) << item;
    EXPECT_FALSE(lotteries->FindDailyGacha());
}
