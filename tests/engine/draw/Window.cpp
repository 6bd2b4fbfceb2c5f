/*
 * Drives a real Window on SDL's dummy video driver and checks both directions: SDL events that
 * must reach Input, the input fields and the components, and frames that must reach the window's
 * surface. Push feeds in one event and plays one frame, and Press builds a whole key press from
 * two of them. The tests therefore count time in frames of 1/60 s, and they look at the state
 * right after the frame that took the event.
 */
#include "engine/draw/Window.h"

#include <SDL.h>

#include <cstring>

#include "engine/ui/InputField.h"
#include "support/TemplateTest.h"

namespace {
// An invisible window. It is smaller than 640 × 1136, as on most desktops.
struct WindowTest : TemplateTest {
    WindowTest()
    {
        // SDL picks its video driver when video starts, so the hint has to be set before the
        // window is opened.
        SDL_SetHint(SDL_HINT_VIDEODRIVER, "dummy");
        window = Window::Open("test");
    }
    void Frame()
    {
        // Events are taken before the tick so that the game reacts to them in the same frame. Show
        // comes last and presents the state after that tick.
        window->TakeEvents();
        app.Tick(1.0 / 60);
        window->Show(app.service<Display>());
    }
    template <class Fill>
    void Push(std::uint32_t type, Fill fill)
    {
        SDL_Event event{};
        event.type = type;
        fill(event);
        // Where SDL2 is a layer over SDL3, as on Debian 14, its queue takes no text and only whole steps of the wheel.
        if (type == SDL_TEXTEDITING || type == SDL_TEXTINPUT || type == SDL_MOUSEWHEEL) window->Take(event);
        else SDL_PushEvent(&event);
        Frame();
    }
    void Press(SDL_Keycode key, SDL_Keymod with = KMOD_NONE)
    {
        // Key down and key up get a frame each, so a press lasts two frames, and the release
        // belongs to the latest frame when the caller asks Input about it.
        for (const auto type : {SDL_KEYDOWN, SDL_KEYUP})
            Push(type, [&](SDL_Event& event) {
                event.key.keysym.sym = key;
                event.key.keysym.mod = with;
            });
    }
    void PushWindowEvent(int what)
    {
        Push(SDL_WINDOWEVENT, [&](SDL_Event& event) { event.window.event = static_cast<std::uint8_t>(what); });
    }

    static SDL_Window* TheWindow()
    {
        // SDL numbers its windows from 1. The search ends only when it finds one, so callers first
        // assert that the window was opened.
        for (std::uint32_t id = 1;; ++id)
            if (SDL_Window* const found = SDL_GetWindowFromID(id)) return found;
    }

    std::unique_ptr<Window> window;
};
}

TEST_F(WindowTest, ATouchReachesWhatIsSeenUnderIt)
{
    ASSERT_TRUE(window);
    SDL_Rect screen;
    SDL_GetDisplayUsableBounds(0, &screen);
    ASSERT_LT(screen.h, 1000);
    Frame();
    // The window takes nine tenths of the usable height and keeps the ratio 640 : 1136. On a
    // screen 768 high, that is 389 × 691. The click at (97, 345) then lies at about (160, 567) in
    // canvas units; integer division explains the tolerance of 2.
    const int height = screen.h * 9 / 10, width = height * 640 / 1136;
    Push(SDL_MOUSEBUTTONDOWN, [&](SDL_Event& event) {
        event.button.button = SDL_BUTTON_LEFT;
        event.button.x = width / 4;
        event.button.y = height / 2;
    });
    EXPECT_TRUE(Input::IsPressed());
    EXPECT_NEAR(Input::Position().x, 160, 2);
    EXPECT_NEAR(Input::Position().y, 568, 2);
    EXPECT_EQ(app.service<Display>().frame().Width(), width);
}

TEST_F(WindowTest, ItShowsEachPixelOfTheFrameAsItIs)
{
    ASSERT_TRUE(window);
    const int width = 507, height = 900;  // 507 / 640 * 1136 is 899.9
    const auto box = Open(R"(<canvas><panel y="568" width="640" height="568" color="#ffffff"/>
        <panel name="Box" x="0" y="0" width="100" height="100" color="#ff0000"/></canvas>)")->Find("Box");
    for (int i = 0; i < 6; ++i) {
        if (i == 1) SDL_SetWindowSize(TheWindow(), width, height);
        Frame();
        // The box moves after each frame, so pixels that the window kept from an earlier frame
        // would differ from the current one.
        box->SetAnchoredPosition(box->AnchoredPosition() + Vector2(100, -150));
        if (i < 3) continue;  // still of the old size
        const SDL_Surface* const seen = SDL_GetWindowSurface(TheWindow());
        const auto* const pixels = static_cast<const std::uint32_t*>(seen->pixels);
        const auto isSame = [](std::uint32_t a, std::uint32_t b) { return (a & 0xffffff) == (b & 0xffffff); };
        // The comparison walks through the surface as one block of width * height pixels, which is
        // right only if its rows have no padding. The top byte of a pixel is no visible colour and
        // is masked out.
        ASSERT_EQ(seen->pitch, width * 4);
        EXPECT_TRUE(std::equal(pixels, pixels + width * height, app.service<Display>().frame().Pixels(), isSame)) << i;
    }
}

TEST_F(WindowTest, ItsTitleBarAlsoFitsOnTheScreen)
{
    ASSERT_TRUE(window);
    constexpr int kTitle = 40;
    SDL_Rect screen, place;
    SDL_GetDisplayUsableBounds(0, &screen);
    SDL_GetWindowPosition(TheWindow(), &place.x, &place.y);
    SDL_GetWindowSize(TheWindow(), &place.w, &place.h);
    EXPECT_GE(place.y, screen.y);
    // The size that SDL reports does not include the title bar, so its 40 pixels are added here.
    EXPECT_LE(place.y + kTitle + place.h, screen.y + screen.h);
}

// If the desktop is set to scroll the other way, SDL marks the steps as flipped, but their sign is already right.
TEST_F(WindowTest, TheWheelTurnsTheWayThatIsSetOnTheDesktop)
{
    ASSERT_TRUE(window);
    const auto list = Open(R"(<canvas><scroll name="List" width="640" height="300">
        <panel height="9000" color="#ffffff"/>
    </scroll></canvas>)")->Find("List");
    for (const auto direction : {SDL_MOUSEWHEEL_NORMAL, SDL_MOUSEWHEEL_FLIPPED}) {
        const float before = list->Find("Viewport/Content")->AnchoredPosition().y;
        Frame();
        Push(SDL_MOUSEWHEEL, [&](SDL_Event& event) {
            event.wheel.direction = direction;
            // Half a step towards the user moves the content by 30 units, in both passes with the
            // same sign. The pointer is set to the middle of the window, because the list must lie
            // under it to be scrolled.
            event.wheel.preciseY = -0.5f;
            SDL_GetWindowSize(TheWindow(), &event.wheel.mouseX, &event.wheel.mouseY);
            event.wheel.mouseX /= 2;
            event.wheel.mouseY /= 2;
        });
        EXPECT_EQ(list->Find("Viewport/Content")->AnchoredPosition().y, before + 30);
    }
}

TEST_F(WindowTest, WordsGoToTheFieldAlsoWhileTheyAreBeingComposed)
{
    ASSERT_TRUE(window);
    const auto canvas = Open(R"(<canvas><input name="Name" width="300" height="52"><text name="Text"/></input></canvas>)");
    const auto field = canvas->FindDescendant("Name")->Get<InputField>();
    Frame();
    EXPECT_FALSE(SDL_IsTextInputActive());
    field->Focus();
    Frame();
    EXPECT_TRUE(SDL_IsTextInputActive());

    // Text still being composed is only displayed; the field's own text stays empty until
    // SDL_TEXTINPUT delivers the final words. The event's buffer holds 32 bytes including the
    // closing zero, so the samples must stay short.
    Push(SDL_TEXTEDITING, [](SDL_Event& event) { std::strcpy(event.edit.text, "なめ"); });
    EXPECT_EQ(field->text, "");
    EXPECT_NE(field->Text->text.find("なめ"), std::string::npos);
    Push(SDL_TEXTINPUT, [](SDL_Event& event) { std::strcpy(event.text.text, "滑"); });
    Push(SDL_TEXTINPUT, [](SDL_Event& event) { std::strcpy(event.text.text, "る"); });
    // Backspace must remove a whole character, here three bytes of UTF-8.
    Press(SDLK_BACKSPACE);
    EXPECT_EQ(field->text, "滑");

    field->Leave();
    Frame();
    EXPECT_FALSE(SDL_IsTextInputActive());
}

TEST_F(WindowTest, WordsAreCutAndPasted)
{
    ASSERT_TRUE(window);
    const auto canvas = Open(R"(<canvas><input name="Name" width="300" height="52"><text name="Text"/></input></canvas>)");
    const auto field = canvas->FindDescendant("Name")->Get<InputField>();
    field->text = "なめ";
    field->Focus();
    // Nothing is selected by hand before copying: the test relies on Focus marking the whole text.
    // The right arrow then drops the mark, so that pasting appends instead of replacing.
    Press(SDLK_c, KMOD_LCTRL);
    Press(SDLK_RIGHT);
    Press(SDLK_v, KMOD_LCTRL);
    EXPECT_EQ(field->text, "なめなめ");
    Press(SDLK_a, KMOD_LCTRL);
    Press(SDLK_x, KMOD_LCTRL);
    EXPECT_EQ(field->text, "");
    Press(SDLK_v, KMOD_LCTRL);
    EXPECT_EQ(field->text, "なめなめ");
}

// Otherwise each press would open or close a dialog.
TEST_F(WindowTest, WhoHammersOnAKeyDoesNotMakeTheScreenFlash)
{
    ASSERT_TRUE(window);
    int heard = 0;
    for (int hit = 0; hit < 10; ++hit) {
        Press(SDLK_ESCAPE);
        // A press and its rest take 2 + 4 = 6 frames, or 0.1 s. Four of ten presses are heard, as
        // when only the 1st, 4th, 7th and 10th count, 0.3 s apart.
        heard += Input::IsBackReleased();
        for (int rest = 0; rest < 4; ++rest) Frame();  // ten a second
    }
    EXPECT_EQ(heard, 4);

    for (int rest = 0; rest < 15; ++rest) Frame();
    for (const auto type : {SDL_KEYDOWN, SDL_KEYUP, SDL_KEYDOWN, SDL_KEYUP}) {  // all in one frame of a slow computer
        SDL_Event event{};
        event.type = type;
        event.key.keysym.sym = SDLK_ESCAPE;
        // SDL_PushEvent is used directly because Push would play a frame after each event. The two
        // presses must arrive together and still count as a release.
        SDL_PushEvent(&event);
    }
    Frame();
    EXPECT_TRUE(Input::IsBackReleased());
}

// Two quick presses: the first leaves the input field, the second closes the window.
TEST_F(WindowTest, WhoEndsTheTypingMayGoBackAtOnce)
{
    ASSERT_TRUE(window);
    const auto canvas = Open(R"(<canvas><input name="Name" width="300" height="52"><text name="Text"/></input></canvas>)");
    canvas->FindDescendant("Name")->Get<InputField>()->Focus();
    Press(SDLK_ESCAPE);
    EXPECT_FALSE(Input::IsBackReleased());
    // This follows only two frames after the first press, yet it is heard: a press that merely
    // ended the typing must not silence the next one.
    Press(SDLK_ESCAPE);
    EXPECT_TRUE(Input::IsBackReleased());
}

TEST_F(WindowTest, TheGameHearsThatItIsHiddenAndClosed)
{
    struct Listener : Component {
        void OnFocus(bool hasFocus) override { heard += hasFocus ? "focus " : "blur "; }
        void OnPause(bool isPaused) override { heard += isPaused ? "pause " : "resume "; }
        std::string heard;
    };
    ASSERT_TRUE(window);
    const auto listener = Object::Make("listener")->Add<Listener>();
    Frame();
    listener->heard.clear();

    PushWindowEvent(SDL_WINDOWEVENT_FOCUS_LOST);
    SDL_Event back{};  // a minimized game waits in TakeEvents until the next event
    back.type = SDL_WINDOWEVENT;
    back.window.event = SDL_WINDOWEVENT_MINIMIZED;
    // Push would play a frame here and wait in TakeEvents with nothing left to wake it. Queued
    // this way, the event is taken in the same frame as the restoring one that follows.
    SDL_PushEvent(&back);
    PushWindowEvent(SDL_WINDOWEVENT_RESTORED);
    PushWindowEvent(SDL_WINDOWEVENT_FOCUS_GAINED);
    Push(SDL_QUIT, [](SDL_Event&) {});
    EXPECT_EQ(listener->heard, "blur pause resume focus ");
    EXPECT_TRUE(app.HasQuit());
}
