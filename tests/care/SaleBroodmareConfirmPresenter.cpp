/*
 * Buys a broodmare in the shop. The constructor opens the list and then an offer, so each test
 * begins in front of the buy button. The offers change with the month, so the tests take the
 * racer's id from SaleBroodmareModel to name the request. Then gold, room on the farm and the
 * server's reply are varied, and the list is opened again to see what became of the offer.
 */
#include "care/SaleBroodmareConfirmPresenter.h"

#include "data/SaleBroodmareModel.h"
#include "data/UserItemModel.h"
#include "data/UserModel.h"
#include "data/UserRacerModel.h"
#include "support/GameTest.h"
#include "ways/WorldLevelManager.h"

struct SaleBroodmareConfirmPresenterTest : GameTest {
    SaleBroodmareConfirmPresenterTest()
    {
        Have<UserModel>(R"([{"id": 1, "gs": 1, "egt": 29, "gi": 1, "si": 1, "gct": 3, "sct": 3, "ap": 8, "n": "ミドリ"}])");
        Have<UserItemModel>(R"([{"id": 1, "ii": 2, "igi": 2, "qty": 999}])");
        ShopView::CreateSaleBroodmare();
        Tap("会う");  // アジサイノキミ, for 1,000 gold
        Play(2);
    }
};

TEST_F(SaleBroodmareConfirmPresenterTest, AMotherMovesIn)
{
    Tap("1000万Ｇで購入");
    Play(0.5);
    EXPECT_TRUE(Sees("所有Ｇが足りません。"));
    Tap("OK");

    // The exact price must be enough: 999 failed, while 1000 leads to the next obstacle, a farm
    // whose one place is taken by サクラ.
    Have<UserItemModel>(R"({"id": 1, "qty": 1000})");
    Have<UserRacerModel>(R"({"id": 1, "n": "サクラ", "cli": 12, "se": 2})");
    Tap("1000万Ｇで購入");
    Tap("OK");  // the farm is full
    UserRacerModel::Get()->DeleteAll();

    const auto offer = SaleBroodmareModel::Get()->First();
    Answer("POST br/" + std::to_string(offer->RacerId()) + "/sb",
           R"({"ui": [{"id": 1, "qty": 0}], "ur": {"id": 5, "n": "アジサイノキミ", "cli": 11, "se": 2}, "urs": [], "urif": []})");
    Tap("1000万Ｇで購入");
    Tap("はい");
    Tap("OK");
    Play(4);
    EXPECT_TRUE(Sees("合宿所へ"));
    // Opened again in the same month, the shop must still list her, but as sold.
    ShopView::CreateSaleBroodmare();
    Play(0.5);
    Photograph("broodmares for sale");
    EXPECT_TRUE(Sees("売約ずみ"));
}

// Even if the reply that started the month was lost, or the disk is full.
TEST_F(SaleBroodmareConfirmPresenterTest, ANewMonthHasItsOwnOffers)
{
    const int before = SaleBroodmareModel::Get()->First()->RacerId();
    Tap("もどる");
    Tap("もどる");
    // Moves the month on in the player's row alone, without the request that starts a month.
    Have<UserModel>(R"({"id": 1, "egt": 30})");
    // The new offers cannot be saved, yet they must be made and shown.
    LeaveNoRoomFor("SaleBroodmareEntity");
    ShopView::CreateSaleBroodmare();
    Play(0.1);
    EXPECT_NE(SaleBroodmareModel::Get()->First()->RacerId(), before);
    EXPECT_TRUE(Sees("会う"));
}

// If the reply was lost, the server may have sold her already.
TEST_F(SaleBroodmareConfirmPresenterTest, NobodyBuysHerTwice)
{
    // Enough gold for five, so it cannot be the price that blocks the button after the failure.
    Have<UserItemModel>(R"({"id": 1, "qty": 5000})");
    Refuse("POST br/" + std::to_string(SaleBroodmareModel::Get()->First()->RacerId()) + "/sb");
    Tap("1000万Ｇで購入");
    Tap("はい");
    Tap("OK");
    Play(0.5);
    EXPECT_TRUE(Sees("BuyButtonBlock"));
    Tap("もどる");
    EXPECT_TRUE(Sees("会う"));
}
