/*
 * Drives an App by hand, one Tick at a time, and compares what happened with an expected text.
 * Teller writes each of its hooks into a shared diary under the name of its object, and routines
 * and subscribers add their own lines or change captured variables. Read takes the diary and
 * leaves it empty, so an expectation covers only what came after the last Read. A Read whose
 * result is dropped clears away the lines of the set-up.
 */
#include <gtest/gtest.h>

#include "engine/App.h"
#include "engine/Collection.h"
#include "engine/Stream.h"
#include "engine/Templates.h"
#include "engine/Time.h"

// The order of the steps in a frame, and objects that are destroyed while their own code runs. A mistake here shows up
// much later, for example as a screen that stays dark.

namespace {
using Diary = std::vector<std::string>;
Diary diary;

std::string Read()
{
    std::string text;
    // The exchange empties the diary before the loop, and the loop keeps the old lines alive until
    // it ends.
    for (const auto& line : std::exchange(diary, {})) text += (text.empty() ? "" : ", ") + line;
    return text;
}

class Teller : public Component {
public:
    void OnCreate() override { Tell("create"); }
    void OnEnable() override { Tell("enable"); }
    void OnStart() override { Tell("start"); }
    void OnFrame() override { Tell("frame"); }
    void OnDisable() override { Tell("disable"); }
    void OnDestroy() override { Tell("destroy"); }

private:
    // The name is asked for at each line, so a rename shows from the next hook on.
    void Tell(const char* what) { diary.push_back(Host()->Name() + " " + what); }
};

struct FrameTest : testing::Test {
    // The diary is global and outlives each test, so lines left by the one before have to go.
    void SetUp() override { diary.clear(); }
    void Frame() { app.Tick(1.0 / 60); }
    App app;
    // Adding the Teller runs create and enable at once, while start waits for the next frame. That
    // gap lets a caller rename or fill an object before it starts.
    Handle<Object> Screen(const std::string& name)
    {
        const auto object = Object::Make(name);
        object->Add<Teller>();
        return object;
    }
};
}

TEST_F(FrameTest, HooksComeInTheirOrderAndNamesAreFinalAtTheStart)
{
    const auto screen = Screen("row");
    EXPECT_EQ(Read(), "row create, row enable");
    screen->SetName("row_7");
    Frame();
    EXPECT_EQ(Read(), "row_7 start, row_7 frame");
    screen->SetActive(false);
    Frame();
    screen->SetActive(true);
    Frame();
    // The frame spent switched off leaves no line, and coming back enables the object again
    // without a second start.
    EXPECT_EQ(Read(), "row_7 disable, row_7 enable, row_7 frame");
    screen->Destroy();
    // Destroy only marks the object. It lives through one more frame, including its frame hook,
    // and the handle turns empty when that frame ends.
    EXPECT_TRUE(screen);
    Frame();
    EXPECT_EQ(Read(), "row_7 frame, row_7 disable, row_7 destroy");
    EXPECT_FALSE(screen);
}

TEST_F(FrameTest, AnObjectDestroyedInItsFirstFrameNeverStarts)
{
    Screen("panel")->Destroy();
    Frame();
    // An object that has started still gets its last frame hook after Destroy, but one that has
    // not gets neither start nor frame.
    EXPECT_EQ(Read(), "panel create, panel enable, panel disable, panel destroy");

    // OnCreate runs to its end even if it destroys its own object.
    struct Second : Teller {
        void OnCreate() override
        {
            Host()->DestroyNow();
            diary.push_back("and no handle");
        }
    };
    const auto second = Object::Make("second");
    second->Add<Second>();
    Frame();
    EXPECT_FALSE(second);
    // The object was gone before it could be enabled, so there is no enable line and no disable to
    // match it. No create line comes either, because Second replaces that hook.
    EXPECT_EQ(Read(), "second destroy, and no handle");
}

TEST_F(FrameTest, AComponentGoesWithoutTheOthers)
{
    const auto screen = Screen("screen");
    const auto first = screen->Get<Teller>(), second = screen->Add<Teller>();
    screen->Remove(first);
    EXPECT_FALSE(first);
    EXPECT_EQ(screen->Get<Teller>(), second);
    // Drops what the removed component wrote, so the lines below come from the second one alone.
    Read();
    screen->DestroyNow();
    EXPECT_EQ(Read(), "screen disable, screen destroy");
}

TEST_F(FrameTest, TheNextPanelStartsAfterTheLastIsGone)
{
    // Static, because a local struct cannot reach the ordinary variables of the function around
    // it.
    static bool isZoomed;
    struct Zoom : Component {
        void OnStart() override { isZoomed = true; }
        void OnDestroy() override { isZoomed = false; }
    };
    const auto panel = Object::Make("panel");
    panel->Add<Zoom>();
    Frame();
    // The old panel is only marked here and dies at the end of the frame. If the new one started
    // before that, the old OnDestroy would set the flag back to false after the new OnStart had
    // set it.
    app.Deliver([&] {
        panel->Destroy();
        Object::Make("next")->Add<Zoom>();
    });
    Frame();
    Frame();
    EXPECT_TRUE(isZoomed);
}

TEST_F(FrameTest, WatchesHearOfAReplyAfterTheRoutineThatAwaitedIt)
{
    const auto header = Screen("header"), screen = Screen("screen");
    const Subject<int> reply;
    int gems = 5;
    bool isMuted = false;
    std::string heard;
    reply.Subscribe(screen, [&](int now) { gems = now; });
    StartRoutine(&*screen, [&]() -> Routine {
        co_await reply;
        isMuted = true;
    });
    // A watch gives its current value when it is subscribed to. Skip(1) drops that 5, so only the
    // change to 4 is heard. Were the watch asked between the change of gems and the resumed
    // routine, it would hear "loud".
    Watch(&*header, [&] { return gems; }).Skip(1).Subscribe(header, [&] { heard = isMuted ? "muted" : "loud"; });
    app.Deliver([&] { reply.Next(4); });
    Frame();
    Frame();
    EXPECT_EQ(heard, "muted");
}

TEST_F(FrameTest, ARigThatARoutineSwitchesOnMovesInTheSameFrame)
{
    struct Rig : Component {
        void OnStart() override { diary.push_back("start"); }
        void OnLate() override { diary.push_back("late"); }
    };
    const auto rig = Object::Make("rig"), screen = Screen("screen");
    rig->Add<Rig>();
    rig->SetActive(false);
    StartRoutine(&*screen, [&]() -> Routine {
        co_await NextFrame();
        rig->SetActive(true);
    });
    Read();
    Frame();
    // The routine resumes after the frame hooks, yet the rig it switches on still starts and gets
    // its late hook before the frame is over. Otherwise the rig would be shown for one frame
    // without having moved.
    EXPECT_EQ(Read(), "screen start, screen frame, start, late");
}

TEST_F(FrameTest, AReplyMayDestroyTheScreenThatHearsIt)
{
    const auto screen = Screen("screen");
    const Subject<int> answer;
    int finals = 0;
    bool isDone = false;
    answer.Finally([&] { ++finals; }).Subscribe(screen, [&] {
        // This destroys the owner of the subscription whose function is running. The function and
        // its captures have to stay alive until it returns, as the line that sets isDone relies on
        // them.
        screen->DestroyNow();
        EXPECT_FALSE(screen);
        isDone = true;
    });
    answer.Next(1);
    answer.End();
    EXPECT_TRUE(isDone);
    // Losing the screen already ended the subscription, so the End that follows must not count a
    // second time.
    EXPECT_EQ(finals, 1);
}

TEST_F(FrameTest, ARoutinePopsItsOwnScreenAndThePushedOneStillFadesIn)
{
    const auto fade = Screen("fade")->Get<Teller>(), screen = Screen("old")->Get<Teller>();
    // The routine belongs to the old screen and destroys it, but runs on to its next wait. There
    // it starts a routine on fade, which has another owner and survives. The outer one is dropped
    // at that wait, so "never" is not written.
    screen->Start([=, this]() -> Routine {
        co_await NextFrame();
        screen->Host()->DestroyNow();
        Screen("new");
        co_await fade->Start([]() -> Routine {
            co_await NextFrame();
            diary.push_back("faded in");
        });
        diary.push_back("never");
    });
    Frame();
    Read();
    Frame();
    Frame();
    const std::string told = Read();
    // Searches for the words instead of comparing the whole text, since the hooks of the remaining
    // objects write lines as well.
    EXPECT_NE(told.find("faded in"), told.npos);
    EXPECT_EQ(told.find("never"), told.npos);
}

TEST_F(FrameTest, FramesOfPlayLastAsLongHoweverManyAreDrawn)
{
    const auto screen = Screen("a")->Get<Teller>();
    for (const int drawn : {30, 60, 144}) {
        int letters = 0;
        const auto typing = screen->Start([&]() -> Routine {
            for (;; ++letters) co_await Frames(1);
        });
        // Two seconds pass at each rate and should give about 60 letters, so Frames(1) lasts a
        // thirtieth of a second: one tick at 30 drawn, two at 60, and 4.8 on average at 144.
        for (int i = 0; i < 2 * drawn; ++i) app.Tick(1.0 / drawn);
        // The routine counts through a reference to letters, which ends with this pass of the
        // loop, so it must not run on into the next.
        typing.Stop();
        EXPECT_NEAR(letters, 60, 1) << drawn << " a second";
    }
}

TEST_F(FrameTest, AnAwaitingRoutineResumesWhenTheOtherEndsNotWhenItIsStopped)
{
    const auto screen = Screen("screen")->Get<Teller>();
    bool isTalking = true;
    const Running b = screen->Start([&]() -> Routine {
        co_await Seconds(0.1);
        isTalking = false;
        diary.push_back("b ends");
    });
    screen->Start([&]() -> Routine {
        // This condition is true only for a moment. When b ends, the routine that awaits it
        // resumes at once and sets isTalking again before the condition is next asked, so "c goes
        // on" is not written.
        co_await Until([&] { return !isTalking; });
        diary.push_back("c goes on");
    });
    screen->Start([&, b]() -> Routine {
        co_await b;
        diary.push_back("a goes on");
        isTalking = true;
    });
    const Running stopped = screen->Start([]() -> Routine { co_await Seconds(0.1); });
    screen->Start([stopped]() -> Routine {
        // A stop is not an end: whoever awaits a stopped routine is not resumed.
        co_await stopped;
        diary.push_back("woken by a stop");
    });
    Read();
    stopped.Stop();
    screen->SetEnabled(false);  // does not stop routines
    // Nine frames are 0.15 seconds, enough for the wait of 0.1. The component is off before its
    // first frame, so it writes no start line.
    for (int i = 0; i < 9; ++i) Frame();
    EXPECT_EQ(Read(), "screen disable, b ends, a goes on");
}

TEST_F(FrameTest, ARoutineThatDestroysItsScreenRunsOnToItsNextWait)
{
    struct Held {
        // Tells when the locals of the routine are released, which must not happen while its code
        // still runs.
        ~Held() { diary.push_back("freed"); }
    };
    const auto screen = Screen("screen");
    StartRoutine(&*screen, [=]() -> Routine {
        const Held held;
        co_await NextFrame();
        screen->DestroyNow();
        diary.push_back("runs on");
        co_await NextFrame();
        diary.push_back("never");
    });
    Read();
    Frame();
    // "freed" comes after "runs on": the routine is released at its next wait and not inside
    // DestroyNow.
    EXPECT_EQ(Read(), "screen start, screen frame, screen disable, screen destroy, runs on, freed");
}

TEST_F(FrameTest, WhatIsHiddenGoesOnWatching)
{
    const auto screen = Screen("screen");
    int gems = 5;
    std::string seen;
    Watch(&*screen, [&] { return gems; }).Subscribe(screen, [&](int now) { seen += std::to_string(now); });
    screen->SetActive(false);
    // A watch gives 5 at once, then 6, 7 and 8 in the hidden frames. The loop leaves gems at 9,
    // which is not seen because the screen is gone by the next frame.
    for (gems = 6; gems < 9; ++gems) Frame();
    screen->DestroyNow();
    Frame();
    EXPECT_EQ(seen, "5678");
}

TEST_F(FrameTest, RepeatRunsOncePerFrame)
{
    const auto screen = Screen("screen");
    const auto run = []() -> Routine { co_return; };
    int runs = 0;
    Repeat(&*screen, [&]() -> Routine {
        // The lambda has no co_ keyword and is thus a plain function, so this throws out of the
        // call itself, before there is a routine to hold the exception. The repetition must
        // survive that too.
        if (++runs == 3) throw std::runtime_error("before it is a routine");
        return run();
    });
    for (int i = 1; i < 6; ++i) {
        // The first run comes at once, before any frame. Each routine ends immediately, but the
        // next waits for the following frame, so Repeat does not spin.
        EXPECT_EQ(runs, i);
        Frame();
    }
}

TEST_F(FrameTest, RepeatEndsWhenItsRoutineDestroysTheScreen)
{
    // Destroy leaves the screen in place until the frame ends and DestroyNow does not. In neither
    // case may Repeat begin another run for it.
    for (const auto pop : {&Object::Destroy, &Object::DestroyNow}) {
        const auto screen = Screen("screen");
        int runs = 0;
        Repeat(&*screen, [&]() -> Routine {
            ++runs;
            co_await NextFrame();
            ((*screen).*pop)();
        });
        for (int i = 0; i < 3; ++i) Frame();
        EXPECT_EQ(runs, 1);
    }
}

TEST_F(FrameTest, GameTimeFollowsItsScaleRealTimeDoesNot)
{
    const auto screen = Screen("screen");
    Time::SetScale(0.13f);
    double waited = 0, failed = 0;
    StartRoutine(&*screen, [&]() -> Routine {
        co_await Seconds(2);
        waited = Time::RealSinceStart();
    });
    Timer(9).Timeout(0.6).Subscribe(screen, [] {}, [&](std::exception_ptr) { failed = Time::RealSinceStart(); });
    // A thousand frames are about 16.7 real seconds, enough for the slower wait: 2 seconds of game
    // time at a scale of 0.13 take 2 / 0.13 = 15.4 real ones. The timeout ignores the scale and
    // fires after 0.6.
    for (int i = 0; i < 1000; ++i) Frame();
    EXPECT_NEAR(waited, 15.4, 0.05);
    EXPECT_NEAR(failed, 0.6, 0.02);
}

TEST_F(FrameTest, GameTimeDoesNotCatchUpAfterALongGap)
{
    const double before = Time::Now();
    app.Tick(3600);
    // One tick of an hour moves game time by less than half a second, so waits and movements do
    // not leap ahead, while real time takes the whole gap.
    EXPECT_LT(Time::Now() - before, 0.5);
    EXPECT_EQ(Time::RealSinceStart(), 3600);
}

TEST_F(FrameTest, TheClockMayBeSetRightWhileTheGameRuns)
{
    Frame();
    Time::SetUtcNow(DateTime({2026, 12, 25}));
    app.Tick(2);
    // The clock goes on from the time it was set to, and the frame before the setting does not
    // count.
    EXPECT_EQ(Time::UtcNow(), DateTime({2026, 12, 25, 0, 0, 2}));
}

TEST_F(FrameTest, AFailingGuardEndsOneTapOnly)
{
    const auto screen = Screen("screen");
    const Subject<int> taps;
    std::vector<int> handled, dead;
    const auto guard = [](int tap) {
        if (tap == 2) throw std::runtime_error("not enough money");
    };
    // The guard throws inside the subscriber here, which costs tap 2 alone: the subscription lives
    // on and hears 3.
    taps.Subscribe(screen, [&](int tap) {
        guard(tap);
        handled.push_back(tap);
    });
    // Here the guard is a step of the stream itself, so its exception ends the stream for this
    // subscriber and 3 does not arrive.
    taps.Do(guard).Subscribe(screen, [&](int tap) { dead.push_back(tap); });
    for (int tap : {1, 2, 3}) taps.Next(tap);
    EXPECT_EQ(handled, (std::vector{1, 3}));
    EXPECT_EQ(dead, (std::vector{1}));
}

TEST_F(FrameTest, OneRequestServesAllWhoAskAlsoLate)
{
    const auto screen = Screen("screen"), other = Screen("other");
    int requests = 0, ends = 0;
    const Subject<int> answer;
    // The function runs when the source is connected to. ShareLast connects once and passes the
    // answer on to every subscriber, so requests stays at 1.
    const auto request = Stream<int>([&](const std::shared_ptr<Receiver<int>>& to) {
                             ++requests;
                             answer.Connect(to);
                         }).ShareLast();
    std::vector<int> got;
    const auto count = [&] { ++ends; };
    request.Subscribe(screen, [&](int value) { got.push_back(value); }, nullptr, count);
    request.Subscribe(other, [&](int value) { got.push_back(-value); }, nullptr, count);
    other->DestroyNow();
    answer.Next(5);
    answer.End();
    request.Subscribe(screen, [&](int value) { got.push_back(value + 1); }, nullptr, count);
    EXPECT_EQ(requests, 1);
    // The first subscriber gets 5, the destroyed one gets nothing, and the late one gets the kept
    // value plus one.
    EXPECT_EQ(got, (std::vector{5, 6}));
    // The first subscriber and the late one hear the end. The one on the destroyed screen does
    // not.
    EXPECT_EQ(ends, 2);
}

TEST_F(FrameTest, APropertySetAgainByASubscriberTellsTheNewerValueOnly)
{
    const auto screen = Screen("screen");
    const Property<int> state{0};
    std::string seen;
    state.Subscribe(screen, [&](int now) {
        seen += "a" + std::to_string(now);
        if (now == 1) state = 2;
    });
    state.Subscribe(screen, [&](int now) { seen += "b" + std::to_string(now); });
    state = 1;
    // Both hear 0 when they subscribe. Then a hears 1 and sets 2, which goes to a and b at once.
    // The rest of the older round is dropped, so b does not hear 1 after 2.
    EXPECT_EQ(seen, "a0b0a1a2b2");
    seen.clear();
    state = 0;
    state = 3;
    // The dropped round leaves nothing behind: later values reach both subscribers again.
    EXPECT_EQ(seen, "a0b0a3b3");
}

TEST_F(FrameTest, WhoReadsAPropertyKeepsWhatHeHasRead)
{
    const auto screen = Screen("screen");
    const Property<std::string> state{"None"};
    std::string read;
    state.Subscribe(screen, [&](const std::string& now) {
        // The reference has to keep showing "Ready" although the next statement changes the
        // property. The nested round writes its words first, and only then does the outer one add
        // "ReadyReady".
        const auto& value = state.Value();
        if (now == "Ready") state = "Started";
        read += now + value + " ";
    });
    state = "Ready";
    EXPECT_EQ(read, "NoneNone StartedStarted ReadyReady ");
}

TEST_F(FrameTest, AClonePointsToItsOwnParts)
{
    struct Node : Component {
        FIELD(Handle<Object>, label, outside);
    };
    const auto outside = Object::Make("outside"), row = Object::Make("row");
    const auto label = Object::Make("label", row);
    const auto node = row->Add<Node>();
    node->label = label;
    node->outside = outside;

    const auto copy = row->Clone();
    // A handle to something inside the cloned tree moves to the matching part of the copy. One
    // that leads out of the tree stays as it is.
    EXPECT_EQ(copy->Get<Node>()->label, copy->Find("label"));
    EXPECT_NE(copy->Get<Node>()->label, label);
    EXPECT_EQ(copy->Get<Node>()->outside, outside);
}

TEST_F(FrameTest, NothingPointsToACloneThatFailed)
{
    static bool isFull = false;
    struct Picture : Component {
        Picture() { if (isFull) throw std::runtime_error("no memory"); }
    };
    struct Node : Component {
        FIELD(Handle<Object>, outside);
    };
    const auto outside = Object::Make("outside"), row = Object::Make("row");
    Object::Make("picture", outside)->Add<Picture>();
    row->Add<Node>()->outside = outside;

    // The picture already exists, so only the constructor that the clone calls will fail.
    isFull = true;
    EXPECT_THROW(outside->Clone(), std::runtime_error);
    // The failed clone may already have made a copy of outside. If that pairing were remembered,
    // this handle would lead to an object that no longer exists.
    EXPECT_EQ(row->Clone()->Get<Node>()->outside, outside);
}

TEST_F(FrameTest, ALoadedSceneStandsBeforeItsLoaderGoesOn)
{
    struct Scenes : Templates {
        std::vector<std::unique_ptr<Object>> BuildScene(const std::string& name) override
        {
            std::vector<std::unique_ptr<Object>> roots;
            roots.push_back(Object::MakeApart(name));
            roots.back()->Add<Teller>();
            return roots;
        }
    };
    // Builds scenes in code, so the test needs no scene files.
    app.Use<Templates>(std::make_unique<Scenes>());
    const auto loader = Screen("loader");
    // Without this the load would destroy the loader along with the farm, and its routine would
    // not go on.
    loader->KeepAcrossScenes();
    Screen("farm");
    Frame();
    Read();
    StartRoutine(&*loader, [&]() -> Routine {
        co_await app.stage().Load("paddock");
        diary.push_back("loader goes on in " + app.stage().ActiveSceneName());
    });
    Frame();
    // The new scene is created, enabled and started before any frame hook runs, and the routine
    // resumes last, so the loader finds every part of the scene ready.
    EXPECT_EQ(Read(), "farm disable, farm destroy, paddock create, paddock enable, paddock start, loader frame, "
                      "paddock frame, loader goes on in paddock");
}

TEST_F(FrameTest, AStreamCanEndWhileItSpeaks)
{
    const auto screen = Screen("screen");
    const Subject<int> taps;
    int heard = 0;
    taps.Subscribe(screen, [&] { taps.End(); });
    for (int i = 0; i < 3; ++i) taps.Subscribe(screen, [&] { ++heard; });
    taps.Next(1);
    taps.Next(2);
    // The first subscriber ends the stream in the middle of a value, so the three behind it do not
    // even hear that one, and the second Next reaches nobody.
    EXPECT_EQ(heard, 0);
}

TEST_F(FrameTest, ADelayedStreamEndsAfterItsLastValue)
{
    const auto screen = Screen("screen");
    std::string told;
    Stream<int>::Of(7).Debounce(0.1).Subscribe(screen, [&](int value) { told += std::to_string(value); }, nullptr,
                                               [&] { told += " end"; });
    // The source has already given 7 and ended, but Debounce holds the value for 0.1 seconds. The
    // end has to wait behind it or the value would be lost.
    EXPECT_EQ(told, "");
    for (int i = 0; i < 9; ++i) Frame();
    EXPECT_EQ(told, "7 end");
}

TEST_F(FrameTest, APropertyGainsASubscriberWhileItSpeaks)
{
    const auto screen = Screen("screen"), gone = Screen("gone");
    const Property<int> state{0};
    std::string seen;
    state.Subscribe(screen, [&](int now) {
        if (now != 1) return;
        gone->DestroyNow();
        state.Subscribe(screen, [&](int late) { seen += "late" + std::to_string(late); });
    });
    // These nine stand between the two subscribers of screen, so the list loses entries and gains
    // one while the first of them is still being told.
    for (int i = 0; i < 9; ++i) state.Subscribe(gone, [] {});
    state.Subscribe(screen, [&](int now) { seen += "b" + std::to_string(now); });
    state = 1;
    // The new subscriber hears the current value once, on subscribing, and not again in the
    // running round. The b behind the removed ones is still reached.
    EXPECT_EQ(seen, "b0late1b1");
}

TEST_F(FrameTest, AConditionThatFailsComesOutWhereItIsAwaited)
{
    const auto screen = Screen("screen")->Get<Teller>();
    bool isBroken = false;
    // A coroutine made by a lambda reads its captures from the lambda object, so ask is a named
    // variable that lives longer than the routines it makes.
    const auto ask = [&]() -> Routine {
        co_await Until([&] { return isBroken ? throw std::runtime_error("the dialog is gone") : false; });
    };
    const Running asking = screen->Start(ask);
    screen->Start([&]() -> Routine {
        try {
            co_await ask();
        } catch (const std::runtime_error&) {
            diary.push_back("caught");
        }
    });
    screen->Start([=]() -> Routine {
        try {
            co_await asking;
        } catch (const std::runtime_error&) {
            diary.push_back("told");
        }
    });
    Frame();
    Read();
    isBroken = true;
    Frame();
    // The exception reaches both the routine that awaits the call directly and the one that awaits
    // a routine already running. That one was started first, so "told" comes first.
    EXPECT_EQ(Read(), "screen frame, told, caught");
}

TEST_F(FrameTest, AServiceThatThrowsDoesNotEndTheFrame)
{
    struct Broken : Service {
        void TakeIn() override { throw std::runtime_error("no such device"); }
    };
    app.Use<Broken>(std::make_unique<Broken>());
    Screen("screen");
    Read();
    Frame();
    // The exception of the service stays with it, and the objects still get their hooks in the
    // same frame.
    EXPECT_EQ(Read(), "screen start, screen frame");
}

TEST_F(FrameTest, WhatSurvivesAWorldKeepsItsParts)
{
    const auto world = Object::Make("world"), layer = Object::Make("layer", world), header = Object::Make("header", layer);
    layer->KeepAcrossScenes();
    // Header is inside a part that is kept already. Keeping it as well must not lift it out of
    // layer, while layer itself has to leave the world that is destroyed.
    header->KeepAcrossScenes();
    app.stage().Load("World_Kuji_Scene");
    Frame();
    EXPECT_FALSE(world);
    EXPECT_EQ(header->Parent(), layer);
}
