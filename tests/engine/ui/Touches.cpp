/*
 * Checks who gets a touch when screens lie above each other and open or close while it is being
 * handled. A button's Trigger tells of taps on that button, while OnTouch watches each frame for a
 * release anywhere. One release can reach both, so the tests pin down the order within a frame and
 * that a screen opened or uncovered by a touch does not react to the same one. Keys that act like
 * touches, Enter and Back, follow the same rule.
 */
#include <gtest/gtest.h>

#include "engine/Input.h"
#include "engine/Log.h"
#include "engine/Stream.h"
#include "engine/ui/Button.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/EventSystem.h"
#include "engine/ui/InputField.h"
#include "engine/ui/Screen.h"
#include "support/TemplateTest.h"

// Which objects get a touch, and which must not.

namespace {
class Trigger : public Component, public TapHandler {
public:
    void OnTap(const PointerEvent&) override { onTap.Next(); }
    const Subject<> onTap;
};
// Built at program start, so that markup can ask for the class by its name, as kScreen does.
const ComponentType<Trigger> kTrigger;

// The button has no place of its own and lies in the middle of the screen, where WhatStopsATap
// touches.
constexpr auto kScreen = R"(<canvas color="#ffffff"><button name="Yes" component="Trigger" width="200" height="80" color="#88ae45"/></canvas>)";

struct TouchTest : TemplateTest {
    // The screen must still exist and have a button called Yes, for both are looked up at once.
    Stream<Unit> OnTap(Handle<Object> screen) { return screen->Find("Yes")->Get<Trigger>()->onTap; }
    // Touches anywhere, even beside the parts of this screen.
    Stream<Unit> OnTouch(Handle<Object> screen) { return EveryFrame(screen).Where([] { return Input::IsReleased(); }); }
};
}

TEST_F(TouchTest, WhatStopsATap)
{
    const auto screen = Open(kScreen), button = screen->Find("Yes");
    const auto cover = Open(R"(<canvas color="#000000" component="Raycaster"/>)");
    const auto events = Object::Make("EventSystem")->Add<EventSystem>();
    int taps = 0;
    OnTap(screen).Subscribe(screen, [&] { ++taps; });

    // Each set(false) switches one thing off, and isTapped tells whether the tap should still
    // arrive. For the covers, off means that the cover is shown. A button that is not interactable
    // still lets the tap through to its Trigger.
    const struct { const char* what; std::function<void(bool isOn)> set; bool isTapped; } cases[] = {
        {"a screen alone", [&](bool) {}, true},
        {"the button", [&](bool isOn) { button->Get<Button>()->interactable = isOn; }, true},
        {"its trigger", [&](bool isOn) { button->Get<Trigger>()->SetEnabled(isOn); }, false},
        {"the canvas", [&](bool isOn) { screen->Get<Canvas>()->SetEnabled(isOn); }, false},
        {"the event system", [&](bool isOn) { events->SetEnabled(isOn); }, false},
        {"a cover", [&](bool isOn) { cover->SetActive(!isOn); }, false},
        {"a cover's raycaster", [&](bool isOn) {
             cover->SetActive(!isOn);
             // The cover is shown, but without its raycaster it catches no touches, so the button
             // below gets the tap.
             cover->Get<Raycaster>()->SetEnabled(isOn);
         }, true},
    };
    for (const auto& [what, set, isTapped] : cases) {
        // The cover is open from the start and would stop the taps of the cases that are not about
        // it.
        cover->SetActive(false);
        taps = 0;
        set(false);
        Play(0.1);
        TapAt(Screen::kSize / 2.0f);
        set(true);
        EXPECT_EQ(taps == 1, isTapped) << what << " is off";
    }
}

TEST_F(TouchTest, ATapThatClosesTheLastScreenIsNoTouchOnWhatLiesBelow)
{
    const auto slug = Object::Make("Slug"), screen = Open(kScreen);
    bool isZoomed = false;
    // The same release closes the screen and is seen by this stream. If the stream looked only
    // after the tap was handled, the screen would be gone and the slug would take the touch for
    // its own.
    OnTouch(slug).Where([=] { return !screen; }).Subscribe(slug, [&] { isZoomed = true; });
    OnTap(screen).Subscribe(screen, [=] { screen->DestroyNow(); });
    Tap("Yes");
    Play(0.5);
    EXPECT_FALSE(screen);
    EXPECT_FALSE(isZoomed);
}

TEST_F(TouchTest, ATouchThatClosesAScreenIsNoTapOnTheButtonBelow)
{
    const auto below = Open(kScreen), above = Open(R"(<canvas color="#ffffff"/>)");
    bool isTapped = false;
    OnTap(below).Subscribe(below, [&] { isTapped = true; });
    // The reverse of the test before: here the stream closes the screen, and the tap must not then
    // go to the button that has become free.
    OnTouch(above).Subscribe(above, [=] { above->DestroyNow(); });
    Play(0.1);
    Touch();
    Play(0.5);
    EXPECT_FALSE(above);
    EXPECT_FALSE(isTapped);
}

// The tap that opens the advisor must not complete the page, and the touch that completes it must not turn it.
TEST_F(TouchTest, TheAdvisorFinishesAPageBeforeItIsTurned)
{
    const auto screen = Open(kScreen);
    Handle<Object> advisor;
    bool isHurried = false, isTurned = false;
    OnTap(screen).Subscribe(screen, [&] {
        advisor = Open(R"(<canvas><panel name="Arrow" active="no"/></canvas>)");
        const auto arrow = advisor->Find("Arrow");
        OnTouch(advisor).Subscribe(advisor, [&] { isHurried = true; });
        // Looks at the arrow in the same frame in which the first touch hurries the page. The
        // routine must show the arrow only after this check, or one touch would do both.
        OnTouch(advisor).Where([=] { return arrow->IsActive(); }).Subscribe(advisor, [&] { isTurned = true; });
        // The arrow is captured as a copy, because the routine goes on after this callback has
        // ended. The other variables belong to the test and live long enough.
        StartRoutine(&*advisor, [&, arrow]() -> Routine {
            co_await Until([&] { return isHurried; });
            arrow->SetActive(true);
        });
    });
    Tap("Yes");
    Play(1);
    EXPECT_FALSE(isHurried);
    Touch();
    EXPECT_TRUE(advisor->Find("Arrow")->IsActive());
    EXPECT_FALSE(isTurned);
    Touch();
    EXPECT_TRUE(isTurned);
}

TEST_F(TouchTest, OnePressOfTheBackKeyClosesOneScreen)
{
    std::vector<Handle<Object>> screens;
    const auto push = [&] {
        const auto screen = screens.emplace_back(Open(kScreen));
        // Only the topmost screen listens. The screen is captured as a copy, since the vector may
        // move its elements when it grows.
        EveryFrame(screen).Where([&, screen] { return screens.back() == screen; }).Where(Input::IsBackReleased).Subscribe(screen, [&] {
            // Once this screen is popped, the one below is topmost within the same frame. Without
            // this call it could take the same release for itself.
            Input::UseBack();
            screens.back()->DestroyNow();
            screens.pop_back();
        });
    };
    push();
    push();
    // The body sees 1 and then 0, the number of screens that should be left after each press.
    for (std::size_t left = 2; left-- > 0;) {
        Back();
        EXPECT_EQ(screens.size(), left);
    }
}

TEST_F(TouchTest, TheEnterKeyAnswersTheTopmostDialogOnce)
{
    const auto open = [this] {
        const auto dialog = Open(kScreen);
        dialog->Find("Yes")->Get<Button>()->takesEnter = true;
        OnTap(dialog).Subscribe(dialog, [=] { dialog->DestroyNow(); });
        return dialog;
    };
    const auto press = [this] {
        auto& keys = app.service<Input>();
        keys.PressKey(Key::Enter);
        Play(0.1);
        keys.PressKey(Key::Enter);  // repeated by the system while it is held
        Play(0.1);
        keys.ReleaseKey(Key::Enter);
        Play(0.1);
    };
    // Both dialogs take Enter. The first press closes the upper one, and its repeated key must not
    // go on to the lower.
    const auto below = open(), above = open();
    press();
    EXPECT_FALSE(above);
    ASSERT_TRUE(below);

    const auto field = Open(R"(<canvas><input name="Name" height="60"><text name="Text"/></input></canvas>)")->Find("Name");
    field->Get<InputField>()->Focus();
    press();
    // The field takes this Enter to end the input. Only the next press may answer the dialog.
    EXPECT_FALSE(field->Get<InputField>()->HasFocus());
    EXPECT_TRUE(below) << "a key that ended a word answered, too";
    press();
    EXPECT_FALSE(below);
}

// Otherwise Input::Position would be wrong for the first of them.
TEST_F(TouchTest, AFingerAndTheEnterKeyInOneFrameAreTwoTouches)
{
    const auto screen = Open(kScreen);
    screen->Find("Yes")->Get<Button>()->takesEnter = true;
    std::vector<Vector2> places;
    OnTouch(screen).Subscribe(screen, [&] { places.push_back(Input::Position()); });
    Play(0.1);
    auto& input = app.service<Input>();
    input.PressKey(Key::Enter);
    input.Press({600, 0});
    input.Release({600, 0});
    input.ReleaseKey(Key::Enter);
    Play(0.1);
    // The finger was released first, so it comes first, although Enter was pressed before it.
    // Enter counts as a touch in the middle of its button. The finger's y turns from 0 to the full
    // height, because Input::Position counts from the bottom.
    EXPECT_EQ(places, (std::vector{Vector2(600, Screen::kSize.y), Screen::kSize / 2.0f}));
}

TEST_F(TouchTest, AGuardThatRefusesEndsOneTap)
{
    const auto screen = Open(kScreen);
    int taps = 0, bought = 0;
    OnTap(screen).Subscribe(screen, [&] {
        // The exception may end only this call. The subscription has to survive it, or the second
        // tap would buy nothing.
        if (++taps == 1) throw Refusal();
        ++bought;
    });
    Tap("Yes");
    EXPECT_EQ(bought, 0);
    Tap("Yes");
    EXPECT_EQ(bought, 1);
}

TEST_F(TouchTest, AFooterThatWasHiddenStillWorks)
{
    const auto footer = Open(kScreen);
    int opened = 0;
    Repeat(&*footer, [&, footer]() -> Routine {
        // First ends the wait after one tap, and Repeat then starts the routine again. Hiding the
        // footer must not end that circle.
        co_await OnTap(footer).First();
        ++opened;
    });
    Tap("Yes");
    footer->SetActive(false);
    Play(1);
    footer->SetActive(true);
    Tap("Yes");
    EXPECT_EQ(opened, 2);
}

TEST_F(TouchTest, ATouchPopsAScreenBeforeTheRoutineThatItResumes)
{
    const auto below = Open(kScreen), detail = Open(kScreen);
    std::string told;
    StartRoutine(&*below, [&]() -> Routine {
        co_await OnTouch(below);
        // Runs in the frame of the touch. The routine was started before the detail subscribed, so
        // the order of signing up must not decide: subscribers go first, then waiting routines.
        told += detail ? "opened under the detail" : "popped, then opened";
    });
    OnTouch(detail).Subscribe(detail, [&] { detail->DestroyNow(); });
    Play(0.5);
    Touch();
    EXPECT_EQ(told, "popped, then opened");
}

namespace {
class Panel : public Component {
public:
    // Keeps the name as it is at this moment, so a Row above has to rename the panel before.
    void OnStart() override { id = Host()->Name(); }
    std::string id;
};
const ComponentType<Panel> kPanel;

class Row : public Component {
public:
    void OnStart() override { Info->Host()->SetName(Host()->Name()); }
    FIELD(Handle<Panel>, Info);
};
const ComponentType<Row> kRow;
}

TEST_F(TouchTest, ARowIsNamedBeforeItStartsAndNamesItsPanel)
{
    const auto list = Open(R"(<canvas><panel name="Model" component="Row" active="no"><panel name="Info" component="Panel"/></panel></canvas>)");
    const auto model = list->Find("Model");
    std::vector<Handle<Row>> rows;
    for (const char* id : {"player_7", "player_8"}) {
        const auto row = model->Clone(list);
        // The clone becomes active before it has its name. OnStart must therefore wait for a
        // frame, or the row would pass on the wrong name.
        row->SetActive(true);
        row->SetName(id);
        rows.push_back(row->Get<Row>());
    }
    Play(0.1);
    EXPECT_EQ(rows[0]->Info->id, "player_7");
    EXPECT_EQ(rows[1]->Info->id, "player_8");
    // Each clone has to refer to its own Info. If the clones shared the model's, this one would
    // have been renamed.
    EXPECT_EQ(model->Get<Row>()->Info->Host()->Name(), "Info");
}
