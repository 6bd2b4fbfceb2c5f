#include "data/GameUserMissionModel.h"
#include "net/FarmTest.h"
#include "ui/CommentaryManager.h"
#include "ways/WorldLevelManager.h"

// With the local game server.
using ShoppingDayTest = FarmTest;

TEST_F(ShoppingDayTest, ARewardIsEarnedTakenAndSpent)
{
    GameUserMissionModel::Get()->Initalize();
    WorldLevelManager::Instance()->ExecuteLoadGarden();
    Play(4);
    while (CommentaryManager::Instance()->IsShowWindow()) Touch();

    for (const char* button : {"ショップ", "もどる", "MissionButton", "受け取る", "OK", "もどる", "MailButton", "受け取る", "OK", "履歴", "もどる",
                               "ショップ", "アイテム", "買う", "はい", "OK"})
        TapWhenThere(button);
    Play(1);
    EXPECT_TRUE(Sees("12皿所有"));  // with those that a new player has
}
