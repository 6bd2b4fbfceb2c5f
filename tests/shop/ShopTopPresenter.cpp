/*
 * Plays through the shop's top screen from the home screen and checks what can be seen after each
 * tap. The fixture prepares the missions and opens the home screen; each test then enters the shop
 * itself and ends on the way home.
 */
#include "shop/HomeTest.h"

#include "data/GameUserMissionModel.h"
#include "store/master/MasterShopPromotionModel.h"

struct ShopTopPresenterTest : HomeTest {
    ShopTopPresenterTest()
    {
        GameUserMissionModel::Get()->Initalize();
        GoHome();
    }
};

TEST_F(ShopTopPresenterTest, EachDoorLeadsBackToTheShopAndHome)
{
    Tap("ショップ");
    Play(1);
    Photograph("shop/top");
    // Opening the shop is enough to clear this mission: nothing has been bought by now.
    EXPECT_EQ(GameUserMissionModel::Get()->FindById(static_cast<int>(MissionEnum::SeeShop))->MissionStatusType(),
              MissionStatusEnum::Cleared);
    Tap("アイテム");
    Play(0.5);
    EXPECT_FALSE(Sees("ShopButton"));
    Tap("もどる");
    Play(0.5);
    EXPECT_TRUE(Sees("ShopButton"));
    BackHome();
}

TEST_F(ShopTopPresenterTest, ThePromotionsPassByAndLeadToTheirGoods)
{
    Tap("ショップ");
    Play(4.6);
    TapAt({320, 570});
    Play(0.5);
    Photograph("shop/promotion");
    EXPECT_TRUE(Sees("胸にレタスを、背に騎手を。\n伊達騎手、ひそかに来場中。\n<color=#d03f3d>・伊達おとこの券 x 1</color>"));
    Tap("アイテムを見る");
    Play(0.5);
    EXPECT_TRUE(Sees("上等な残飯10皿"));
    Tap("もどる");
    BackHome();
}
