/*
 * Shared ground for the care tests: the constructor fills the tables and prepares the reply to GET
 * u/d, then a test calls GoToCamp or GoToMeal and taps on from there. Both read the waiting
 * messages first, so that no window lies over the next tap. ArriveAtCamp also serves tests in
 * which the game returns to the camp by itself.
 */
#pragma once

#include "data/UserItemModel.h"
#include "data/UserModel.h"
#include "data/UserRacerModel.h"
#include "data/UserVirtualCurrencyModel.h"
#include "framework/state/GlobalValue.h"
#include "support/GameTest.h"
#include "ui/CommentaryManager.h"
#include "ways/WorldLevelManager.h"

// For tests of training, feeding and rest, with slug 3 in a camp with another one.
struct CareTest : GameTest {
    CareTest()
    {
        // ExecuteLoadFeed takes no slug, so the selection has to be in place before GoToMeal.
        GlobalValue::selectedRacerId = 3;
        Have<UserModel>(R"([{"id": 1, "gs": 1, "egt": 27, "gi": 2, "si": 1, "gct": 20, "sct": 20, "ap": 8, "n": "ミドリ"}])");
        Have<UserRacerModel>(R"([
            {"id": 3, "n": "イナズマドロン", "cli": 4, "se": 1, "bgt": -20, "ci1": 6, "ci2": 6, "eyi": 2, "ebi": 3, "ni": 2, "mi": 3,
             "cpi": 4, "sp": 45, "spl": 200, "st": 62, "stl": 200, "ac": 71, "acl": 200, "spr": 101, "sprl": 200, "ex": 32, "cni": 9, "ri": 7,
             "w": 440, "iw": 450},
            {"id": 4, "n": "ノロマル", "cli": 4, "se": 2, "bgt": -10, "ci1": 4, "ci2": 4}])");
        // Names the same 1250 as the row below, so reply and table agree.
        Answer("GET u/d", R"({"uib": [], "u": {"id": 1}, "vc": {"id": 1, "p": 0, "f": 1250}, "lb": {"cbi": 0, "tbi": 0}})");
        Have<UserVirtualCurrencyModel>(R"({"id": 1, "p": 0, "f": 1250})");
    }

    void GoToCamp()
    {
        WorldLevelManager::Instance()->ExecuteLoadTraining(Slug());
        ArriveAtCamp();
    }
    void ArriveAtCamp()
    {
        Play(4);
        Listen();  // reads the farmer's tip
        EXPECT_TRUE(Sees("zoomui_3"));
    }

    void GoToMeal()
    {
        WorldLevelManager::Instance()->ExecuteLoadFeed();
        Play(2);
        Listen();
    }

    // Looks the row up anew at each call, to read what a reply has changed.
    static Row<UserRacerEntity> Slug() { return UserRacerModel::Get()->FindById(3); }

    // Reads all pages of a message.
    void Listen()
    {
        // The limit of nine touches ends the loop even if a window stays open.
        for (int pages = 0; pages < 9 && CommentaryManager::Instance()->IsShowWindow(); ++pages) Touch();
    }
};
