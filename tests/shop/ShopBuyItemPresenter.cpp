#include "shop/HomeTest.h"

#include "home/MainView.h"

struct ShopBuyItemPresenterTest : HomeTest {
    ShopBuyItemPresenterTest()
    {
        GoHome();
        Tap("ショップ");
        Tap("アイテム");
    }
};

TEST_F(ShopBuyItemPresenterTest, TenPlatesForTheStock)
{
    Play(0.5);
    Photograph("shop/items");
    Answer("POST u/psi/1", R"({"ui": [{"id": 1, "qty": 750}, {"id": 2, "qty": 13}]})");
    Tap("買う");
    Play(0.5);
    Photograph("shop/question");
    Tap("はい");
    Play(1);
    Photograph("shop/bought");
    Tap("OK");
    Play(1);
    EXPECT_TRUE(Sees("13皿所有"));
    Tap("もどる");
    BackHome();
}
