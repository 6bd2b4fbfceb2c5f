/*
 * Drives the panel of one zoomed racer while the rows beneath it change, and judges it by its
 * marks, its dialogs and the requests it sends. A test stores the month and the racer first, then
 * opens the panel through the fixture. After that it swaps rows and lets some frames run, since
 * the open panel has to take up the new values by itself.
 */
#include "home/RacerZoomPresenter.h"

#include "engine/ui/Canvas.h"
#include "framework/state/GameDataManager.h"
#include "racer/ZoomTest.h"
#include "ui/CommentaryManager.h"
#include "ui/LevelManager2.h"

struct RacerZoomPresenterTest : ZoomTest {
    void Racer(const std::string& values) { Have<UserRacerModel>(R"([{"id": 17, "bgt": 0, )" + values + "}]"); }
    void Month(int month) { Have<UserModel>(R"([{"id": 1, "egt": )" + std::to_string(month) + "}]"); }
    void Open()
    {
        panel = CommonView::InstantiateRootObject("Prefabs/UI/Canvas - RacerZoom");
        panel->SetName("zoomui_17");
        Play(0.5);
    }
    bool Shows(const char* part) const { return panel->FindDescendant(part)->IsActive(); }

    Handle<Object> panel;
};

TEST_F(RacerZoomPresenterTest, OnlyARacerOfTheRightAgeMayRace)
{
    Answer("GET r/pr", R"({"grc": []})");
    Month(28);
    Racer(R"("cli": 1)");
    Open();
    const struct { int month, racerClass; bool mayRace; } cases[] = {
        {28, 1, false}, {29, 1, true}, {44, 2, true}, {45, 2, false}, {46, 3, true}};
    // One panel serves all cases, and bgt stays 0, so the month alone makes the racer older. For
    // class 2, month 44 is the last that passes and 45 the first that does not.
    for (const auto& [month, racerClass, mayRace] : cases) {
        Racer(R"("cli": )" + std::to_string(racerClass));
        Month(month);
        Play(0.1);
        EXPECT_EQ(Shows("RaceButtonBlock"), !mayRace) << month;
        // Only a permitted race may reach the server, so the number of requests before the tap is
        // kept for comparison.
        const std::size_t asked = server.asked.size();
        Tap("RaceButton");
        Play(0.5);
        EXPECT_EQ(server.asked.size() > asked, mayRace) << month;
        EXPECT_EQ(CommentaryManager::Instance()->IsShowWindow(), !mayRace) << month;
        if (mayRace) Back();  // leaves the list of races
        else Tap("OK");
        Play(1);
    }
}

TEST_F(RacerZoomPresenterTest, WhatIsDoneThisMonthIsStampedAndRefused)
{
    Month(36);
    Racer(R"("cli": 3, "rgt": 38, "itd": true, "ird": true)");
    Open();
    // Month 36 is a January, so rgt 38 is March: February is the last month of rest, and at 38 the
    // rest is over.
    EXPECT_TRUE(Sees("2月までお休み"));
    EXPECT_FALSE(Shows("TrainingCooldown") || Shows("RacingCooldown"));
    // Only rgt is given. The marks expected next depend on itd and ird keeping their earlier
    // values.
    Racer(R"("rgt": 36)");
    Play(0.1);
    EXPECT_TRUE(Shows("TrainingCooldown") && Shows("RacingCooldown"));
    // The second round shows that closing the dialog leaves the button able to refuse again.
    for (int i = 0; i < 2; ++i) {
        Tap("TrainingButton");
        Play(0.1);
        EXPECT_TRUE(Sees("今月はもう調教できません。"));
        Tap("OK");
    }
    Tap("RaceButton");
    Play(0.1);
    EXPECT_TRUE(Sees("今月はもうレースに出走できません。"));
    Back();
    EXPECT_TRUE(camera->isZoom);  // the key has only closed the dialog
    Month(38);
    Play(0.5);
    EXPECT_FALSE(Shows("Resting"));
    Back();
    EXPECT_FALSE(camera->isZoom);
}

TEST_F(RacerZoomPresenterTest, ItsArrowsHideWithIt)
{
    Month(36);
    Racer(R"("cli": 3)");
    Open();
    EXPECT_TRUE(GlobalValue::_ignoreQuit);
    Tap("RecoveryButton");
    EXPECT_EQ(GameDataManager::Instance()->_selectExhaustionRecovery, ExhaustionRecoveryEnum::Spa);
    LevelManager2::Instance()->SetActiveRootObjectCanvas(false);
    Play(0.1);
    EXPECT_FALSE(panel->Find("SwitchArrows")->Get<Canvas>()->IsEnabled());
    // The flag is global and would outlive the panel, so destroying the panel has to reset it.
    panel->Destroy();
    Play(0.1);
    EXPECT_FALSE(GlobalValue::_ignoreQuit);
}
