/*
 * Plays on a farm whose requests go to the local game server, so the tests prepare no answers of
 * their own. Each test loads the garden and touches away the commentary before it taps a button.
 */
#include "data/GameUserMissionModel.h"
#include "engine/Time.h"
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

    // The taps are one chain: the mission's reward comes by mail, is taken there and is then
    // spent, so their order matters.
    for (const char* button : {"ショップ", "もどる", "MissionButton", "受け取る", "OK", "もどる", "MailButton", "受け取る", "OK", "履歴", "もどる",
                               "ショップ", "アイテム", "買う", "はい", "OK"})
        TapWhenThere(button);
    Play(1);
    EXPECT_TRUE(Sees("12皿所有"));  // with those that a new player has
}

TEST_F(ShoppingDayTest, LotteriesAreOpenWhateverTheClockSays)
{
    WorldLevelManager::Instance()->ExecuteLoadGarden();
    Play(4);
    while (CommentaryManager::Instance()->IsShowWindow()) Touch();
    // The clock is set before the tap, so the screen opens anew in each year.
    for (const int year : {1970, 2026, 2150}) {
        Time::SetUtcNow(DateTime({.year = year}));
        TapWhenThere("なめクジ");
        Play(1);
        EXPECT_TRUE(Sees("GachaNormalButton")) << year;
        Tap("もどる");
        Play(1);
    }
}
