#include "data/GameUserMissionModel.h"
#include "data/UserModel.h"
#include "data/UserRacerModel.h"
#include "net/HttpClient.h"
#include "net/LocalServerTest.h"
#include "ui/CommentaryManager.h"
#include "ways/WorldLevelManager.h"

// With the server that comes with the game.
using ShoppingDayTest = LocalServerTest;

TEST_F(ShoppingDayTest, ARewardIsEarnedTakenAndSpent)
{
    Ask(HttpClient::AuthNewApi());
    Ask(HttpClient::Start("ヴェルコ"));
    Ask(HttpClient::Phase0(1));
    Ask(HttpClient::Phase1(UserRacerModel::Get()->First()->Id(), "アメノソラ"));
    UserModel::Player()->UpdateField({{"gs", 1}});
    GameUserMissionModel::Get()->Initalize();
    WorldLevelManager::Instance()->ExecuteLoadGarden();
    Play(4);
    while (CommentaryManager::Instance()->IsShowWindow()) Touch();

    for (const char* button : {"ショップ", "もどる", "MissionButton", "受け取る", "OK", "もどる", "MailButton", "受け取る", "OK", "履歴", "もどる",
                               "ショップ", "アイテム", "買う", "はい", "OK"})
        TapWhenThere(button);
    Play(1);
    EXPECT_TRUE(Sees("13皿所有"));  // with those that a new player has
}
