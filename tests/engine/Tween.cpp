/*
 * Runs tweens through an App that ticks in steps of 0.05 seconds and looks at the tweened values
 * at chosen moments. The tests share one fixture: a tween made by To reads and writes its value
 * through closures, while count tells how often an end was announced. A test starts its tweens
 * first and then lets time pass with Play, since nothing moves between ticks.
 */
#include "engine/Tween.h"

#include <gtest/gtest.h>

#include "engine/App.h"
#include "engine/Time.h"

namespace {
struct TweenTest : testing::Test {
    // Adding 0.5 rounds to the nearest tick, so that a product just below a whole number does not
    // lose one: 0.9 seconds are 18 ticks.
    void Play(double seconds)
    {
        for (int i = 0; i < static_cast<int>(seconds * 20 + 0.5); ++i) app.Tick(0.05);
    }
    Tween To(float to, float seconds, Ease ease = Ease::Linear)
    {
        return Tween::Value(object, [this] { return value; }, [this](float now) { value = now; }, to, seconds, ease);
    }

    App app;
    Handle<Object> object = Object::Make("object");
    float value = 0;
    int ends = 0;
    const std::function<void()> count = [this] { ++ends; };
};
}

TEST_F(TweenTest, RunsInGameTimeAndArrivesExactly)
{
    To(10, 1, Ease::InQuad).OnComplete(count);
    Play(0.5);
    // InQuad squares the part of the time: 0.5 * 0.5 * 10 = 2.5.
    EXPECT_NEAR(value, 2.5, 1e-4);
    Time::SetScale(0.5f);
    // At half speed 0.9 seconds add only 0.45, so the tween stands at 0.95 of its 1 second and has
    // not ended.
    Play(0.9);
    EXPECT_EQ(ends, 0);
    Play(0.1);
    EXPECT_EQ(value, 10);
    EXPECT_EQ(ends, 1);
    value = 3;  // the tween has ended, and no longer changes it
    Play(1);
    EXPECT_EQ(value, 3);
    EXPECT_EQ(ends, 1);
}

TEST_F(TweenTest, EveryEaseBeginsAtTheStartAndEndsAtTheEnd)
{
    for (const Ease ease : MembersOf<Ease>()) {
        EXPECT_NEAR(Eased(ease, 0), 0, 1e-6) << NameOf(ease);
        EXPECT_NEAR(Eased(ease, 1), 1, 1e-6) << NameOf(ease);
    }
    EXPECT_GT(Eased(Ease::OutBack, 0.7f), 1);
    EXPECT_LT(Eased(Ease::InCubic, 0.5f), Eased(Ease::OutCubic, 0.5f));
}

TEST_F(TweenTest, OfTwoOnOneValueTheLaterWins)
{
    To(10, 0.5f);
    Play(0.1);
    To(-10, 0.5f);
    // By now the first tween would have arrived at 10. The second has done 80% of its way to -10.
    Play(0.4);
    EXPECT_LT(value, 0);
}

TEST_F(TweenTest, ASequencePlaysItsPartsInOrderAndRepeatsThemFromTheirStart)
{
    // With starts beside the part before it, and the longer of the two decides when the next one
    // begins. One round takes 0.4 + 2 * 0.2 + 0.2 = 1 second.
    Tween::Sequence(object)
        .Then(Tween::Scale(object, {2, 2, 2}, 0.2f))
        .With(To(8, 0.4f))
        .Then(Tween::Sequence(object)
                  .Then(Tween::Scale(object, {3, 3, 3}, 0.1f))
                  .Then(Tween::Scale(object, {1, 1, 1}, 0.1f))
                  .Times(2))
        .ThenWait(0.2f)
        .Times(2)
        .OnComplete(count);
    // Each time counts from the row before. The last row is 0.2 seconds into the second round,
    // where value is 4 again because it restarted from 0.
    const struct { double after; float scale, value; } moments[] = {
        {0.2, 2, 4}, {0.2, 2, 8}, {0.1, 3, 8}, {0.1, 1, 8}, {0.1, 3, 8}, {0.1, 1, 8}, {0.1, 1, 8}, {0.3, 2, 4},
    };
    app.Tick(0);
    for (const auto& [after, scale, expected] : moments) {
        Play(after);
        EXPECT_NEAR(object->Scale().x, scale, 1e-4) << Time::Now();
        EXPECT_NEAR(value, expected, 1e-4) << Time::Now();
    }
    EXPECT_EQ(ends, 0);
    Play(0.8);
    EXPECT_EQ(ends, 1);
}

TEST_F(TweenTest, AnEmptySequenceEndsButNotInsideTheCall)
{
    Tween::Sequence(object).OnComplete(count);
    EXPECT_EQ(ends, 0);
    app.Tick(0.05);
    EXPECT_EQ(ends, 1);
}

TEST_F(TweenTest, PausedAndKilledByTheirTarget)
{
    const auto other = Object::Make("other");
    const Tween moved = Tween::Position(other, {1, 0, 0}, 0.2f);
    const Tween paused = To(10, 1).OnComplete(count);
    Play(0.5);
    Tween::PauseAll(object);
    Play(5);
    // One tick moves the value by 0.5, so 0.6 allows for being one tick off.
    EXPECT_NEAR(value, 5, 0.6);
    EXPECT_FALSE(moved.IsRunning());
    paused.Resume();
    Play(0.1);
    EXPECT_NEAR(value, 6, 0.6);
    Tween::KillAll(object);
    Play(1);
    EXPECT_NEAR(value, 6, 0.6);
    // Killing a tween does not call its OnComplete.
    EXPECT_EQ(ends, 0);
}

TEST_F(TweenTest, WhoAwaitsItGoesOnAlsoWhenItsTargetIsGone)
{
    const auto waiter = Object::Make("waiter");
    const Tween endless = To(10, 1).Swing();
    StartRoutine(&*waiter, [=, this]() -> Routine {
        co_await To(1, 0.1f);
        ++ends;
        // A swing has no end of its own, so only the destruction of its target lets the routine go
        // on.
        co_await endless;
        ++ends;
    });
    Play(2);
    EXPECT_EQ(ends, 1);
    object->Destroy();
    Play(0.1);
    EXPECT_EQ(ends, 2);
}

TEST_F(TweenTest, ASwingComesBackTheWayItWent)
{
    To(10, 1).Swing();
    Play(1.25);
    EXPECT_NEAR(value, 7.5, 0.6);
}

TEST_F(TweenTest, TurnsTheShortWay)
{
    object->SetEulerAngles({0, 350, 0});
    Tween::EulerAngles(object, {13, 0, 0}, 1, Ease::Linear);
    app.Tick(0);
    Play(0.5);
    // From 350 it is 10 degrees forward to 0, and half of them lead to 355. The long way back
    // would pass 175.
    EXPECT_NEAR(object->EulerAngles().y, 355, 0.01);
    Play(0.5);
    EXPECT_EQ(object->EulerAngles(), Vector3(13, 0, 0));
}

TEST_F(TweenTest, APathIsWalkedAtAnEvenPace)
{
    Tween::Path(object, {{1, 0, 0}, {1, 3, 0}}, 1);
    app.Tick(0);
    Play(0.5);
    // The path is 1 + 3 = 4 long. Half of it is the first leg and 1 of the second; equal times for
    // both legs would give 0.
    EXPECT_NEAR(object->Position().y, 1, 1e-4);
    Play(1);
    EXPECT_EQ(object->Position(), Vector3(1, 3, 0));
}
