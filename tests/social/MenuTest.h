/*
 * Puts a small farm with one player and three racers into the game and opens the menu above the
 * footer. Tests derive from it, tap their way on from there and ask Top which screen they have
 * reached.
 */
#pragma once

#include "data/UserAccountModel.h"
#include "data/UserItemModel.h"
#include "data/UserModel.h"
#include "data/UserRacerModel.h"
#include "support/GameTest.h"
#include "ui/LevelManager2.h"
#include "ways/MainView.h"

// For tests that start in the menu, on a small farm.
struct MenuTest : GameTest {
    MenuTest()
    {
        Have<UserAccountModel>(R"([{"id": 0, "clientCode": "farm 1"}])");
        Have<UserModel>(R"([{"id": 1, "n": "ミドリ　<size=9>／", "gs": 1, "egt": 27, "gi": 2, "si": 1, "ivi": "123456789",
                             "tw": 48, "te": 32500, "ttgw": 3, "tbo": 14, "tgr": 11, "thof": 1}])");
        // Other tests count on these rows: the credits name racers 3 and 4, and racer 3 becomes
        // the owner's face.
        Have<UserRacerModel>(R"([
            {"id": 1, "n": "サクラ", "cli": 12, "se": 2, "bgt": -48, "hi": 2, "ci1": 4, "ci2": 4},
            {"id": 3, "n": "イナズマドロン", "cli": 4, "se": 1, "bgt": -20, "hi": 3, "ci1": 6, "ci2": 6, "eyi": 6, "ebi": 3, "ni": 2, "mi": 1},
            {"id": 4, "n": "ポンタ", "cli": 3, "se": 2, "bgt": -10, "hi": 1, "ci1": 3, "ci2": 3, "eyi": 2, "ebi": 1, "ni": 1, "mi": 4}])");
        MainView::CreateUserInfoHeader();
        MainView::CreateHomeFooterUI();
        LevelManager2::Instance()->SetSelectedFooterUI(FooterTabs::Mode::Menu);
        MainView::CreateMenuUI();
        Play(1);
    }

    static std::string Top()
    {
        // The stack is empty when no screen lies above the scene, and then the name is empty too.
        const auto top = LevelManager2::Instance()->GetLastStackObject();
        return top ? top->Name() : "";
    }
};
