/*
 * Opens canvases through CommonView and checks the stack that LevelManager2 keeps of them: what
 * lies on top, what is hidden below, and when the footer is shown. The fixture opens the header
 * and the footer, which do not count as part of the stack. Canvases are closed by the back key,
 * the もどる button or ClearLastStackObject, and Top tells which one is uppermost afterwards.
 */
#include "ui/CommonView.h"

#include "data/UserModel.h"
#include "data/UserRacerModel.h"
#include "engine/ui/Canvas.h"
#include "support/GameTest.h"
#include "ui/BackButtonPresenter.h"
#include "ui/CommentaryManager.h"
#include "ui/FadeManager.h"
#include "ui/LevelManager2.h"
#include "ui/LoadingManager.h"

struct CommonViewTest : GameTest {
    CommonViewTest()
    {
        Have<UserModel>(R"([{"id": 1}])");
        Play(0.1);
        view.CreateUserInfoHeader();
        view.CreateHomeFooterUI();
    }
    // An empty stack gives an empty name, so "" means that just the header and footer are left.
    std::string Top() const
    {
        const auto top = layers->GetLastStackObject();
        return top ? top->Name() : "";
    }

    const Handle<LevelManager2> layers = LevelManager2::Instance();
    CommonView view;
};

TEST_F(CommonViewTest, ACanvasOpensOnce)
{
    // The fixture has already opened the footer, so a second call gives nothing back. The same
    // goes for the crown name below.
    EXPECT_FALSE(view.CreateHomeFooterUI());
    EXPECT_TRUE(view.CreateCrownName());
    EXPECT_FALSE(view.CreateCrownName());
    LevelManager2::SetActiveFooterUI(false);
    Tap("もどる");
    EXPECT_EQ(Top(), "");
    Play(0.1);
    // The footer was switched off by hand. Closing the last canvas must bring it back.
    EXPECT_TRUE(Sees("ショップ"));
}

TEST_F(CommonViewTest, DetailsCarryTheSlugInTheirNames)
{
    // The panel is named after the type and the id, so PLAYER and 7 give player_7. The last
    // argument of CreateRacerDetail decides whether the retire button is shown.
    const struct { Handle<Object> detail; const char* panel; } details[] = {
        {view.CreateRacerDetail(7, RaceRacerTypeEnum::PLAYER, false), "player_7"},
        {view.CreateRacerDetail(8, RaceRacerTypeEnum::MASTER, true), "master_8"},
        {view.CreateSireDetail(9, RaceRacerTypeEnum::BATTLE), "battle_9"},
        {view.CreateBroodmareDetail(10, RaceRacerTypeEnum::PLAYER), "player_10"},
        {view.CreateFoalDetail(11, RaceRacerTypeEnum::PLAYER), "player_11"},
    };
    for (const auto& [detail, panel] : details) EXPECT_TRUE(detail->Find(panel)) << panel;
    view.CreatePedigree(12, RaceRacerTypeEnum::PLAYER);
    // The pedigree is looked up on the stack, where it must now be on top.
    EXPECT_TRUE(layers->GetLastStackObject()->Find("player_12"));
    EXPECT_FALSE(layers->FooterUI()->IsActive());
    EXPECT_FALSE(details[0].detail->Find("RetireButton")->IsActive());
    EXPECT_TRUE(details[1].detail->Find("RetireButton")->IsActive());
}

TEST_F(CommonViewTest, TheBackKeyClosesOneCanvasAtATime)
{
    Have<UserModel>(R"([{"id": 1, "gi": 1, "si": 1}])");
    Have<UserRacerModel>(R"([{"id": 1, "cli": 10}, {"id": 2, "cli": 10}, {"id": 3, "cli": 10}, {"id": 4, "cli": 10}])");
    view.CreateCrownName();
    view.CreateRacerDetail(7, RaceRacerTypeEnum::PLAYER, true);
    view.CreateOverSellFoalUI("", false);
    const auto advisor = CommentaryManager::Instance();
    // The presses build on each other and must stay in this order. For each one, before sets up an
    // obstacle or clears away the last one, the back key is pressed once, and top is what must
    // then be uppermost. The stack starts as crown name, slug 7 and foal sale; the sale ignores
    // the key and is removed by hand in the second step.
    const struct { const char* what; std::function<void()> before; std::string top; } presses[] = {
        {"one that must be answered", [] {}, "Canvas - OverSellFoal"},
        {"while somebody talks", [&] {
             layers->ClearLastStackObject(1);
             advisor->ShowWindow(CommentaryWindowTypeEnum::WindowOnly, "02040101");
         }, "7"},
        {"under a message", [&] {
             advisor->ShowWindow(false);
             view.CreateSystemWindow("", true)->CloseWindowByOk();
         }, "7"},
        {"while the server is asked", [] { LoadingManager::Instance()->Show(LoadingManager::ShowType::Normal); }, "7"},
        {"in the dark", [] {
             LoadingManager::Instance()->Hide(LoadingManager::HideType::Force);
             FadeManager::Instance()->ExecuteFadeOut();
         }, "7"},
        {"the upper one", [] { FadeManager::Instance()->ExecuteFadeIn(0.2f); }, "Canvas - MenuChangeCrownName"},
        {"the last one", [] {}, ""},
    };
    for (const auto& [what, before, top] : presses) {
        before();
        // Half a second is enough for the fades to end, so the key meets a screen that is fully
        // dark or fully light.
        Play(0.5);
        Back();
        EXPECT_EQ(Top(), top) << what;
    }
    EXPECT_TRUE(layers->FooterUI()->IsActive());
}

TEST_F(CommonViewTest, TheFooterReturnsOnlyToTheScreensThatItOpens)
{
    // Stands in for a screen opened from the footer. OnStart is empty so that the base class does
    // not set anything up on the dummy canvas.
    struct WayHome : BackButtonPresenter {
        void OnStart() override {}
        bool IsBesideFooter() const override { return true; }
    };
    const auto hasFooter = [this] { return layers->FooterUI()->IsActive(); };
    view.CreateDummyUI();
    // Both rounds use the same dummy canvas, which stays at the bottom. In the first it has no
    // presenter and the footer stays away; in the second WayHome says that it belongs beside the
    // footer, which then returns. Above it, closing slug 8 uncovers sire 7, and there the footer
    // stays hidden in both rounds.
    for (const bool isOfFooter : {false, true}) {
        if (isOfFooter) layers->GetLastStackObject()->Add<WayHome>();
        view.CreateSireDetail(7, RaceRacerTypeEnum::PLAYER);
        view.CreateRacerDetail(8, RaceRacerTypeEnum::PLAYER, true);
        EXPECT_FALSE(hasFooter());
        Tap("もどる");
        EXPECT_EQ(Top(), "7");
        EXPECT_FALSE(hasFooter());
        Back();
        EXPECT_EQ(Top(), "Dummy");
        EXPECT_EQ(hasFooter(), isOfFooter);
    }
}

TEST_F(CommonViewTest, WhatLiesBelowShowsOrHides)
{
    const auto form = view.CreateFeed();
    view.CreateBattleAgeDropDown();
    // A drop-down leaves the form below it visible, while a whole canvas switches the form off
    // until it is closed.
    EXPECT_TRUE(form->Get<Canvas>()->IsEnabled());
    // The drop-down has to go first, so that the dummy lies directly on the form.
    layers->ClearLastStackObject(1);
    view.CreateDummyUI();
    EXPECT_FALSE(form->Get<Canvas>()->IsEnabled());
    layers->ClearLastStackObject(1);
    EXPECT_TRUE(form->Get<Canvas>()->IsEnabled());
    // Repeated calls must return the same binder and not a new one.
    EXPECT_EQ(view.GetEnoughActivePointBinder(), view.GetEnoughActivePointBinder());
}
