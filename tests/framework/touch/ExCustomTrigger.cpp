/*
 * Checks the click streams of buttons: plain, forced, double, long and repeating clicks, and
 * touches anywhere on the screen. The fixture puts one button in the middle of a full-size canvas,
 * so Press() and Release() at the screen centre hit it. Subscribers raise a shared count, and
 * Play() moves time on between press and release, because most of these streams are decided by
 * time.
 */
#include "framework/touch/ExCustomTrigger.h"

#include <gmock/gmock.h>

#include "engine/Input.h"
#include "engine/Time.h"
#include "engine/ui/Box.h"
#include "engine/ui/Button.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Screen.h"
#include "framework/AudioManager2.h"
#include "framework/touch/BaseButtonPresenter.h"
#include "framework/touch/ButtonUtil.h"
#include "support/PlayerTest.h"

namespace {
struct ExCustomTriggerTest : PlayerTest {
    static Handle<Button> MakeButton()
    {
        const auto canvas = Object::Make("Canvas"), object = Object::Make("OkButton", canvas);
        canvas->Add<Canvas>();
        canvas->SetSize(Screen::kSize);
        object->SetAnchoredPosition({0, 0});
        object->SetSize({200, 80});
        object->Add<Box>();
        return object->Add<Button>();
    }
    static void Press() { App::Current().service<Input>().Press(Screen::kSize / 2.0f); }
    static void Release() { App::Current().service<Input>().Release(Screen::kSize / 2.0f); }

    const Handle<Button> button = MakeButton();
    // Owns the subscriptions; being separate from the button, it stays alive when a test destroys
    // that one.
    const Handle<Component> screen = Object::Make("screen")->Add<Canvas>();
    int count = 0;
    const std::function<void()> add = [this] { ++count; };
};
}

TEST_F(ExCustomTriggerTest, EachTapReachesAllAndSoundsAsTheLastOneAsked)
{
    const auto sound = AudioManager2::Instance();
    sound->AddClip(AudioClip("se_16", 1));
    ExCustomTrigger::OnClick(button).Subscribe(screen, add);
    Tap("OkButton");
    EXPECT_EQ(count, 1);
    EXPECT_TRUE(sound->IsSEPlaying());
    // Lets the one-second effect end, so that the check after the next tap hears only what that
    // tap starts.
    Play(1);
    ExCustomTrigger::OnClick(button, "").Subscribe(screen, add);
    Tap("OkButton");
    // The second tap reaches both subscribers, 1 + 2 = 3, while the sound asked for last applies
    // to the whole button.
    EXPECT_EQ(count, 3);
    EXPECT_FALSE(sound->IsSEPlaying());
    // By now the button has returned from its tap animation to full size.
    Play(0.2);
    EXPECT_EQ(button->Host()->Scale(), Vector3(1, 1, 1));
}

TEST_F(ExCustomTriggerTest, OnlyASwitchedOffTriggerSilencesAButton)
{
    ButtonUtil::DisableButton(button);  // does nothing before OnClick was called
    EXPECT_TRUE(button->interactable);
    // Nobody has subscribed yet, so this click is lost and not delivered later.
    ExCustomTrigger::OnForceClick(button);
    ExCustomTrigger::OnClick(button).Subscribe(screen, add);
    // Clearing this flag alone does not stop the trigger, so the tap below still counts.
    button->interactable = false;
    Tap("OkButton");
    EXPECT_EQ(count, 1);
    ButtonUtil::DisableButton(button);
    Tap("OkButton");
    EXPECT_EQ(count, 1);
    // Forced clicks get through even while the trigger is off: 1 + 3 = 4.
    ExCustomTrigger::OnForceClick(button, 3);
    EXPECT_EQ(count, 4);
    ButtonUtil::SetActiveButton(button, true);
    Tap("OkButton");
    EXPECT_EQ(count, 5);
}

TEST_F(ExCustomTriggerTest, AButtonOfItsOwnCanBeSwitchedOffAndOn)
{
    const auto back = button->Host()->Add<BaseButtonPresenter>();
    back->OnClickStream().Subscribe(screen, add);
    back->DisableButton();
    Tap("OkButton");
    EXPECT_EQ(count, 0);
    back->ActiveButton();
    Tap("OkButton");
    EXPECT_EQ(count, 1);
}

TEST_F(ExCustomTriggerTest, ADestroyedButtonLetsNobodyWait)
{
    // Starts as true, so false proves that the wait ended, and ended without a tap.
    bool isTapped = true;
    StartRoutine(&*screen, [&]() -> Routine { isTapped = static_cast<bool>(co_await ExCustomTrigger::OnClick(button)); });
    button->Host()->DestroyNow();
    Play(0.1);
    EXPECT_FALSE(isTapped);
    // Subscribing to a button that is gone must do nothing.
    ExCustomTrigger::OnClick(button).Subscribe(screen, add);
}

TEST_F(ExCustomTriggerTest, ADoubleTapIsTwoInHalfASecond)
{
    ExCustomTrigger::OnDoubleClick(button).Subscribe(screen, add);
    // The first tap opens a window of half a second, which must hold exactly two. In the fourth
    // case 0 and 0.45 make a pair and 0.55 falls outside; three taps inside make none.
    const struct { std::vector<double> taps; int doubles; } cases[] = {
        {{0}, 0}, {{0, 0.4}, 1}, {{0, 0.1, 0.2}, 0}, {{0, 0.45, 0.55}, 1}, {{0, 0.6}, 0},
    };
    for (const auto& [taps, doubles] : cases) {
        // Closes any window left open by the previous case.
        Play(2);
        count = 0;
        const double begin = Time::Now();
        for (const double tap : taps) {
            // Waits until a moment counted from the beginning, so that rounding to frames does not
            // add up over the taps.
            Play(begin + tap - Time::Now());
            Press();
            Release();
        }
        Play(1);
        EXPECT_EQ(count, doubles) << testing::PrintToString(taps);
    }
}

TEST_F(ExCustomTriggerTest, ALongPressCountsInRealTime)
{
    Play(0.1);
    // Slowed this much, 0.62 seconds are only about 0.08 of game time, so a press measured in game
    // time would not fire.
    Time::SetScale(0.13f);
    ExCustomTrigger::OnLongClick(button).Subscribe(screen, add);
    // The threshold lies between 0.58 and 0.62 seconds, and holding on for 3 seconds still gives
    // one click.
    for (const auto& [seconds, presses] : std::map<double, int>{{0.58, 0}, {0.62, 1}, {3, 1}}) {
        count = 0;
        Press();
        Play(seconds);
        Release();
        Play(1);
        EXPECT_EQ(count, presses) << seconds;
    }
}

TEST_F(ExCustomTriggerTest, AHeldButtonRepeats)
{
    std::vector<std::int64_t> frames;
    Play(0.1);
    // The frame is captured in the same frame as the press below, since no time passes between
    // them. The stream fires at once, again after 30 frames and then every 5.
    ExCustomTrigger::OnClickLongDown(button, 30, 5).Subscribe(screen, [&, press = Time::FrameOfPlay()] {
        frames.push_back(Time::FrameOfPlay() - press);
    });
    Press();
    Play(1.4);
    Release();
    // Released, the button must add nothing more to the list.
    Play(1);
    EXPECT_EQ(frames, (std::vector<std::int64_t>{0, 30, 35, 40}));
    Press();
    Play(0.1);
    // A new press starts over with its immediate click; 0.1 seconds are too short for a repeat.
    EXPECT_EQ(frames.size(), 5u);
}

TEST_F(ExCustomTriggerTest, AScreenTouchIsSeenThroughButtonsOnceInAWhile)
{
    ExCustomTrigger::OnScreenTouch(screen).Subscribe(screen, add);
    // Touches come at about 0, 0.3, 0.6 and 0.9 seconds, all on top of the button. One that
    // follows a counted touch too soon is dropped, which leaves two.
    for (int i = 0; i < 4; ++i) {
        Press();
        Release();
        Play(0.3);
    }
    EXPECT_EQ(count, 2);
}
