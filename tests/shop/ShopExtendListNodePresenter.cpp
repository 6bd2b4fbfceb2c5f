#include "shop/ShopExtendListNodePresenter.h"

#include "data/GameUserAchievementModel.h"
#include "data/UserItemModel.h"
#include "data/UserModel.h"
#include "data/UserRacerModel.h"
#include "home/WorldLevelManager.h"
#include "support/GameTest.h"
#include "ui/CommentaryManager.h"

struct ShopExtendListNodePresenterTest : GameTest {
    ShopExtendListNodePresenterTest()
    {
        Have<UserModel>(R"([{"id": 1, "gs": 1, "egt": 30, "gi": 3, "si": 1, "gct": 12, "sct": 12, "ap": 8}])");
        Have<UserItemModel>(R"([{"id": 1, "ii": 2, "igi": 2, "qty": 100000}])");
        Have<UserRacerModel>(R"([{"id": 1, "cli": 4}])");
        WorldLevelManager::Instance()->ExecuteLoadGarden(nullptr, true, true, true, false);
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
    EXPECT_FALSE(Sees("貸し農園牧場"));  // nor can it be signed for again
    Answer("PUT u/g/4", R"({"u": {"id": 1, "gi": 4, "gct": 30}, "ui": [{"id": 1, "qty": 0}]})");
    const auto offers = app.stage().FindComponents<ShopExtendFarmListNodePresenter>();
    offers.back()->Host()->FindDescendant("ContractButton")->SetName("the largest");
    Tap("the largest");
    Tap("はい");
    Tap("OK");
    Play(4);
    EXPECT_TRUE(Sees("見わたすかぎり牧場"));
    const auto achievement = GameUserAchievementModel::Get()->First();
    ASSERT_TRUE(achievement);
    EXPECT_EQ(achievement->AchievementId(), ExAchievementEnum::GetId(AchievementEnum::ExtendColossalGrassland));
}
