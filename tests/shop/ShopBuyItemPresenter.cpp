/*
 * Buys from the item list of the shop and checks the question before each purchase, with the stock
 * and the money before and after. The constructor walks from the farm to that list, so each test
 * has two steps back: one to the shop and one home.
 */
#include "shop/HomeTest.h"

struct ShopBuyItemPresenterTest : HomeTest {
    ShopBuyItemPresenterTest()
    {
        GoHome();
        Tap("ショップ");
        Tap("アイテム");
    }
};

TEST_F(ShopBuyItemPresenterTest, TenMealsAreBought)
{
    // The reply holds the new totals: 3 meals and 10 make 13, and 1000 less 250 leaves 750.
    Answer("POST u/psi/1", R"({"ui": [{"id": 1, "qty": 750}, {"id": 2, "qty": 13}]})");
    Play(0.5);
    Photograph("shop/items");
    Tap("買う");
    Play(0.5);
    EXPECT_TRUE(Sees("「残飯10皿」を\n購入しますか？\n\n所有数 3皿 ⇨ <color=#d03f3d>13皿</color>\n"
                     "お金 1000万Ｇ ⇨ <color=#d03f3d>750万Ｇ</color>"));
    Tap("はい");
    Tap("OK");
    Play(1);
    EXPECT_TRUE(Sees("13皿所有"));
    Tap("もどる");
    BackHome();
}

TEST_F(ShopBuyItemPresenterTest, EveryKindOfPriceIsPaidOrMissed)
{
    // The prices follow from the questions: 2000 - 1300 = 700, 20 - 9 = 11 and 2000 - 250 = 1750.
    const struct { const char* offer; const char* question; const char* refusal; } prices[] = {
        {"2", "「上等な残飯10皿」を\n購入しますか？\n\n所有数 0皿 ⇨ <color=#d03f3d>10皿</color>\n"
              "お金 2000万Ｇ ⇨ <color=#d03f3d>700万Ｇ</color>", "所有Ｇが足りません。"},
        {"3", "「三つ星の残飯5皿」を\n購入しますか？\n\n所有数 0皿 ⇨ <color=#d03f3d>5皿</color>\n"
              "プルタブ 20個 ⇨ <color=#d03f3d>11個</color>",
         "プルタブが足りません。\n\nこの機会に是非プルタブの購入を\nご検討下さい。"},
        {"6", "「お友だち弁当」を\n購入しますか？\n\n\nお金 2000万Ｇ ⇨ <color=#d03f3d>1750万Ｇ</color>", "所有Ｇが足りません。"},
    };
    for (const auto& [offer, question, refusal] : prices) {
        SCOPED_TRACE(offer);
        // One of each currency is too little for all three offers, so the refusal must come before
        // the question.
        Have<UserItemModel>(R"([{"id": 1, "qty": 1}])");
        UserVirtualCurrencyModel::Get()->UpdateAndAdd(*Json::Read(R"({"p": 0, "f": 1})"));
        TapIn(offer, "BuyButton");
        EXPECT_TRUE(Sees(refusal));
        Tap("OK");

        Have<UserItemModel>(R"([{"id": 1, "qty": 2000}])");
        // The question adds both parts, 15 and 5, to 20.
        UserVirtualCurrencyModel::Get()->UpdateAndAdd(*Json::Read(R"({"p": 15, "f": 5})"));
        TapIn(offer, "BuyButton");
        EXPECT_TRUE(Sees(question));
        Refuse(std::string("POST u/psi/") + offer);
        Tap("はい");
        Tap("OK");
        // The reply changes no stock; it only has to end the purchase without an error.
        Answer(std::string("POST u/psi/") + offer, R"({"ui": []})");
        TapIn(offer, "BuyButton");
        Tap("はい");
        Tap("OK");
    }
    Tap("もどる");
    BackHome();
}
