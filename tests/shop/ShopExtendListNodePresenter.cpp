/*
 * Changes the contract for the farm or the stable and checks what is offered, signed or turned
 * down. The fixture starts on farm 3 with 100000 gold and one animal at the camp. Signing goes
 * through a request and its reply, while a lack of money or room is told at once, before a request
 * is answered.
 */
#include "shop/ShopExtendListNodePresenter.h"

#include "data/GameUserAchievementModel.h"
#include "data/UserItemModel.h"
#include "data/UserModel.h"
#include "data/UserRacerModel.h"
#include "data/UserVirtualCurrencyModel.h"
#include "support/GameTest.h"
#include "ui/CommentaryManager.h"
#include "ways/WorldLevelManager.h"

struct ShopExtendListNodePresenterTest : GameTest {
    ShopExtendListNodePresenterTest()
    {
        Have<UserModel>(R"([{"id": 1, "gs": 1, "egt": 30, "gi": 3, "si": 1, "gct": 12, "sct": 12, "ap": 8}])");
        Have<UserItemModel>(R"([{"id": 1, "ii": 2, "igi": 2, "qty": 100000}])");
        Have<UserRacerModel>(R"([{"id": 1, "cli": 4}])");
        WorldLevelManager::Instance()->ExecuteLoadGarden();
        Play(4);
        while (CommentaryManager::Instance()->IsShowWindow()) Touch();
    }
};

TEST_F(ShopExtendListNodePresenterTest, TheLargestFarmIsAnAchievement)
{
    Tap("拡張");
    Play(0.5);
    Photograph("farms");
    EXPECT_TRUE(Sees("現在のサイズ：貸し農園牧場"));
    EXPECT_TRUE(Sees("残り契約期間：3年6ヶ月\n母なめ上限：3\nチビなめ上限：9"));
    EXPECT_FALSE(Sees("貸し農園牧場"));  // the rented one is not offered again
    Answer("PUT u/g/4", R"({"u": {"id": 1, "gi": 4, "gct": 30}, "ui": [{"id": 1, "qty": 0}]})");
    // Each offer has a button with the same name. Renaming the last one, which is farm 4, lets
    // Tap() find it without doubt.
    const auto offers = app.stage().FindComponents<ShopExtendFarmListNodePresenter>();
    offers.back()->Host()->FindDescendant("ContractButton")->SetName("the largest");
    Tap("the largest");
    Tap("はい");
    Tap("OK");
    Play(4);
    EXPECT_TRUE(Sees("見わたすかぎり牧場"));
    const auto achievement = GameUserAchievementModel::Get()->First();
    // The reply says nothing of an achievement, so the game must have recorded it itself. Stops
    // here if there is none, because the next line reads from it.
    ASSERT_TRUE(achievement);
    EXPECT_EQ(achievement->AchievementId(), ExAchievementEnum::GetId(AchievementEnum::ExtendColossalGrassland));
}

TEST_F(ShopExtendListNodePresenterTest, WhatIsTooDearOrTooSmallIsNotSigned)
{
    // wealth is used for gold and プルタブ alike. 99999 is one less than the 100000 that is enough in
    // the test above. The smaller contracts come with a wealth of 0, so that their answer can only
    // be about room: two mares are too many for farm 1, and three animals for stable 1.
    const struct { const char *door, *contract; std::string slugs; int wealth; const char* answer; } contracts[] = {
        {"ExtendFarmButton", "4", "", 99'999, "所有Ｇが足りません。"},
        {"ExtendFarmButton", "1", R"({"id": 1, "cli": 12}, {"id": 2, "cli": 12})", 0,
         "この契約に変更すると\n牧場の上限数を超えるため、\n今、牧場にいるなめを\n引退または売却する必要があります。"},
        {"ExtendStableButton", "4", "", 29,
         "プルタブが足りません。\n\nこの機会に是非プルタブの購入を\nご検討下さい。"},
        {"ExtendStableButton", "1", R"({"id": 1, "cli": 4}, {"id": 2, "cli": 4}, {"id": 3, "cli": 4})", 0,
         "この契約に変更すると\n合宿所の上限数を超えるため、\n今、合宿所にいるなめを\n引退または売却する必要があります。"},
    };
    // With stable 2 rented, contract 1 is a change to a smaller one.
    Have<UserModel>(R"([{"id": 1, "si": 2}])");
    for (const auto& [door, contract, slugs, wealth, answer] : contracts) {
        SCOPED_TRACE(answer);
        Have<UserItemModel>(R"([{"id": 1, "qty": )" + std::to_string(wealth) + "}]");
        Have<UserVirtualCurrencyModel>(R"({"id": 1, "p": 0, "f": )" + std::to_string(wealth) + "}");
        // Animals of the case before, or the one from the constructor, would count towards the
        // room too.
        UserRacerModel::Get()->DeleteAll();
        Have<UserRacerModel>("[" + slugs + "]");
        Tap("ショップ");
        Tap(door);
        // The number before the slash picks the offer, since the buttons share their name.
        Tap(contract + std::string("/ContractButton"));
        Play(0.5);
        EXPECT_TRUE(Sees(answer));
        Tap("OK");
        // The first tap leaves the offers and the second the shop, so that the next case can start
        // from the farm.
        Tap("もどる");
        Tap("もどる");
    }
}
