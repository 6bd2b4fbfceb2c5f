/*
 * Plays the screen fade and the loading overlay in game time and checks when touches pass. The
 * fade changes the alpha of a plane on the manager's host and keeps touches off from its start
 * until the light is back. An overlay shown as FadeParallel ties the two managers together, as it
 * stays for as long as the screen is faded.
 */
#include "ui/FadeManager.h"

#include "support/GameTest.h"
#include "ui/LevelManager2.h"
#include "ui/LoadingManager.h"

struct FadeManagerTest : GameTest {
    using Loading = LoadingManager;
    static bool LetsTouchesPass() { return LevelManager2::Instance()->IsEnableEventSystem(); }
};

TEST_F(FadeManagerTest, NoTouchPassesUntilTheScreenIsBack)
{
    Play(0.1);
    const auto fade = FadeManager::Instance();
    const auto plane = fade->Host();
    EXPECT_TRUE(LetsTouchesPass());

    const Running out = fade->ExecuteFadeOut();
    // No time has been played yet: touches stop with the call itself, not with the first darker
    // frame.
    EXPECT_FALSE(LetsTouchesPass());
    // Half of the alpha after 0.1 seconds means that the whole fade-out takes about 0.2.
    Play(0.1);
    EXPECT_NEAR(plane->Get<CanvasGroup>()->alpha, 0.5f, 0.1f);
    EXPECT_FALSE(StartRoutine(&*fade, fade->FadeOut(SortingOrderEnum::Modal)));  // a fade-out is running already
    EXPECT_EQ(plane->Get<Canvas>()->order, 32766);
    Play(0.2);
    EXPECT_FALSE(out);
    EXPECT_EQ(plane->Get<CanvasGroup>()->alpha, 1);
    // The routine is over, but a dark screen still counts as fading until a fade-in has ended.
    EXPECT_TRUE(FadeManager::IsFading().Value());
    EXPECT_FALSE(LetsTouchesPass());

    const Running in = fade->ExecuteFadeIn(0.2f);
    Play(0.15);
    EXPECT_FALSE(LetsTouchesPass());
    Play(0.15);
    EXPECT_FALSE(in);
    EXPECT_EQ(plane->Get<CanvasGroup>()->alpha, 0);
    EXPECT_TRUE(LetsTouchesPass());
}

TEST_F(FadeManagerTest, ALightThatComesWhileItDarkensLeavesNothingInTheWay)
{
    Play(0.1);
    FadeManager::Instance()->ExecuteFadeOut();
    Play(0.1);
    // Comes in the middle of the fade-out, so the two overlap.
    FadeManager::Instance()->ExecuteFadeIn(0.2f);
    Play(0.5);
    // The plane cannot be seen by now, but an enabled raycaster could still catch touches.
    EXPECT_FALSE(FadeManager::Instance()->Host()->Get<Raycaster>()->IsEnabled());
    EXPECT_TRUE(LetsTouchesPass());
}

TEST_F(FadeManagerTest, TheFirstWhoShowsTheOverlayDecidesHowItGoes)
{
    const struct { std::vector<Loading::ShowType> shows; Loading::HideType hide; bool stays; } cases[] = {
        {{Loading::ShowType::Normal}, Loading::HideType::Weak, false},
        {{Loading::ShowType::Normal, Loading::ShowType::Force}, Loading::HideType::Weak, false},
        {{Loading::ShowType::Force}, Loading::HideType::Weak, true},
        {{Loading::ShowType::Force}, Loading::HideType::Force, false},
        {{Loading::ShowType::FadeParallel}, Loading::HideType::Weak, true},
        {{Loading::ShowType::FadeParallel}, Loading::HideType::Force, false},
    };
    const auto loading = Loading::Instance();
    // A Force after a Normal changes nothing: the weak Hide still works, as the first Show counts.
    for (const auto& [shows, hide, stays] : cases) {
        for (const auto show : shows) loading->Show(show);
        EXPECT_TRUE(loading->IsShow());
        loading->Hide(hide);
        EXPECT_EQ(loading->IsShow(), stays) << static_cast<int>(shows[0]) << static_cast<int>(hide);
        // The overlay is shared by the cases, so each one has to leave it hidden.
        loading->Hide(Loading::HideType::Force);
    }
}

TEST_F(FadeManagerTest, TheOverlayLastsAsLongAsTheFade)
{
    Play(0.1);
    const auto loading = Loading::Instance();
    loading->Show(Loading::ShowType::FadeParallel);
    Play(0.05);
    EXPECT_FALSE(loading->IsShow());  // hides at once, as there is no fade

    loading->Show(Loading::ShowType::FadeParallel);
    FadeManager::Instance()->ExecuteFadeOut();
    // Far longer than the fade-out itself, to show that the overlay waits for the light.
    Play(1);
    EXPECT_TRUE(loading->IsShow());
    FadeManager::Instance()->ExecuteFadeIn(0.2f);
    Play(0.3);
    EXPECT_FALSE(loading->IsShow());
}
