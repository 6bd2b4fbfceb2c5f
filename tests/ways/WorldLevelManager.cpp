/*
 * Starts the game from "Boot" and leads it back to the title after errors, checking what is kept
 * in the saved preferences on the way. BootTest begins before anything is loaded and looks at the
 * options; WorldLevelManagerTest begins in a prepared game and breaks it off. In both, a touch
 * skips the opening before the title's button can be seen.
 */
#include "ways/WorldLevelManager.h"

#include "framework/DrevaltLocalNotification.h"
#include "framework/GameConstants.h"
#include "store/PlayerPrefRepository.h"
#include "support/GameTest.h"
#include "ui/FadeManager.h"
#include "ui/LevelManager2.h"

struct BootTest : PlayerTest {
    BootTest() { app.Use<Http>(std::make_unique<FakeHttp>(std::ref(server))); }

    // The options in the saved file.
    static std::string Options()
    {
        // Without this the rows could come from memory, and the test wouldn't notice that nothing
        // was saved. They are listed in the order of FindAll, which the expected texts rely on.
        CacheManager::ClearAllCacheClass();
        PlayerPrefRepository::Get()->LoadSync();
        std::string options;
        for (const auto& row : PlayerPrefRepository::FindAll())
            if (row->Key().starts_with("Option-")) options += row->Key() + "=" + row->Value() + " ";
        return options;
    }

    GameServer server;
};

TEST_F(BootTest, TheFirstStartSwitchesEverythingOnAndLeadsToTheTitle)
{
    app.stage().Load("Boot");
    Play(0.2);
    Touch();  // skips the opening story
    Play(1);
    EXPECT_TRUE(Sees("はじめる"));
    EXPECT_EQ(Options(), "Option-Notification=True Option-ApMax=True Option-BGM=True Option-SE=True ");
    EXPECT_TRUE(DrevaltLocalNotification::Instance()->GetNotificationsEnabled());
    Back();
    EXPECT_TRUE(app.HasQuit());
}

TEST_F(BootTest, WhatThePlayerHasSwitchedOffStaysOff)
{
    PlayerPrefRepository::SetValue(GameConstants::OPTION_APMAX, false, "");
    PlayerPrefRepository::SetValue(GameConstants::OPTION_BGM, true, "");
    PlayerPrefRepository::SetValue(GameConstants::OPTION_NOTIFICATION, false, "");
    PlayerPrefRepository::Get()->SaveSync();
    // Makes the start read the options from the file. The one for SE was not saved, so the start
    // has to add it as True, behind the other three.
    CacheManager::ClearAllCacheClass();

    app.stage().Load("Boot");
    Play(0.1);
    EXPECT_EQ(Options(), "Option-ApMax=False Option-BGM=True Option-Notification=False Option-SE=True ");
    EXPECT_FALSE(DrevaltLocalNotification::Instance()->GetNotificationsEnabled());
}

struct WorldLevelManagerTest : GameTest {
    // Throws only after the world has been left, when there is no home to fall back on.
    static Routine BreakOff()
    {
        co_await WorldLevelManager::Instance()->LeaveWorld();
        throw std::runtime_error("the bridge is down");
    }
};

TEST_F(WorldLevelManagerTest, AnErrorLeadsBackToTheTitle)
{
    // Stands for saved game data: it must survive the way to the title after an error, but not the
    // deletion further down.
    PlayerPrefRepository::SetValue("user_racers", 1, "database");
    CommonView::CreateDummyUI();
    CommonView::CreateErrorWindowReLoadTitle("通信エラーが発生しました。");
    Tap("OK");
    Play(1);
    Touch();
    Play(1);
    EXPECT_TRUE(Sees("はじめる"));
    EXPECT_FALSE(LevelManager2::Instance()->ExistChildInStackObject());
    EXPECT_FALSE(FadeManager::IsFading().Value());
    EXPECT_EQ(WorldLoader::Get().CurrentSceneEnum(), CurrentSceneEnum::Title);
    EXPECT_TRUE(PlayerPrefRepository::FindByKey("user_racers"));

    WorldLoader::Get().ExecuteLoadTitleAndDeleteAllData();
    Play(1);
    Touch();
    Play(1);
    EXPECT_TRUE(Sees("はじめる"));
    EXPECT_FALSE(PlayerPrefRepository::FindByKey("user_racers"));
    // Whether kept or set anew by the start, the option has to be on after the deletion.
    EXPECT_TRUE(PlayerPrefRepository::GetBool(GameConstants::OPTION_SE));
}

TEST_F(WorldLevelManagerTest, AWayThatBreaksOffLeadsToTheTitle)
{
    ExpectError("the bridge is down");
    WorldLevelManager::Instance()->Go(BreakOff());
    Tap("OK");
    Play(1);
    Touch();
    Play(1);
    EXPECT_TRUE(Sees("はじめる"));
}
