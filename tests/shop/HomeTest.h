#pragma once

#include "data/ServerTime.h"
#include "data/UserItemModel.h"
#include "data/UserModel.h"
#include "data/UserRacerModel.h"
#include "data/UserVirtualCurrencyModel.h"
#include "engine/ui/Screen.h"
#include "support/GameTest.h"
#include "ui/CommentaryManager.h"
#include "ui/LevelManager2.h"
#include "ways/WorldLevelManager.h"

// For tests that start on a small farm in May, with a little money. もどる must always lead back to it.
struct HomeTest : GameTest {
    HomeTest()
    {
        ServerTime::Initialize(Time::UtcNow().Text("yyyy-MM-dd HH:mm:ss"));
        Have<UserModel>(R"([{"id": 1, "gs": 1, "egt": 28, "gi": 2, "si": 1, "gct": 20, "sct": 3, "ap": 8}])");
        Have<UserItemModel>(R"([{"id": 1, "ii": 2, "igi": 2, "qty": 1000}, {"id": 2, "ii": 7, "igi": 7, "qty": 3}])");
        Have<UserRacerModel>(R"([{"id": 1, "n": "サクラ", "cli": 12, "se": 2, "bgt": -48, "ci1": 4, "ci2": 4, "eyi": 5, "ni": 1, "mi": 1}])");
        UserVirtualCurrencyModel::Get()->UpdateAndAdd(*Json::Read(R"({"p": 0, "f": 20})"));
    }

    void GoHome()
    {
        WorldLevelManager::Instance()->ExecuteLoadGarden();
        Play(3);
        while (CommentaryManager::Instance()->IsShowWindow()) Touch();
    }
    // Taps a button in the line of a list with that name: usually an id.
    void TapIn(const std::string& line, const std::string& button)
    {
        Play(0.5);
        const auto screen = LevelManager2::Instance()->GetLastStackObject();
        TapAt(Screen::MiddleOf(*screen->FindDescendant(line)->FindDescendant(button)));
        Play(0.5);
    }
    void BackHome()
    {
        Tap("もどる");
        Play(1);
        EXPECT_TRUE(Sees("次の月へ"));
        EXPECT_TRUE(Sees("ショップ"));
    }
};
