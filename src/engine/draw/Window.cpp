#include "engine/draw/Window.h"

#include <SDL.h>

#include <algorithm>
#include <cmath>
#include <string_view>

#include "engine/Input.h"
#include "engine/Log.h"
#include "engine/Time.h"
#include "engine/draw/Bitmap.h"
#include "engine/draw/Detail.h"
#include "engine/draw/PictureFile.h"
#include "engine/sound/Loudspeaker.h"
#include "engine/ui/InputField.h"
#include "engine/ui/Screen.h"

namespace {
constexpr float kFinest = 2;  // pixels per unit; a graphics card scales larger pictures up from that
constexpr SDL_Color kBars{0x3f, 0x2a, 0x0b, 0xff};  // beside the picture

template <auto destroy>
struct Destroy {
    template <class T>
    void operator()(T* thing) const { destroy(thing); }
};

class DesktopWindow : public Window {
public:
    bool Create(const std::string& title);
    ~DesktopWindow() override;
    void TakeEvents() override;
    void Take(const SDL_Event& event) override;
    void Show(Display& display) override;

private:
    void SetIcon();
    void TakeKey(const SDL_KeyboardEvent& event);
    bool MayAnswer();
    static bool TakeShortcut(SDL_Keycode code);
    void FollowTyping();
    void ShowByCard(const Display& display, const SDL_Rect& picture);
    void ShowWithoutCard(const Display& display, SDL_Rect picture);
    SDL_Rect Picture() const;  // its place, in SDL's window units, not in pixels
    Vector2 PlaceOf(int x, int y) const;

    std::unique_ptr<SDL_Window, Destroy<SDL_DestroyWindow>> _window;
    std::unique_ptr<SDL_Renderer, Destroy<SDL_DestroyRenderer>> _renderer;  // null without a graphics card
    std::unique_ptr<SDL_Texture, Destroy<SDL_DestroyTexture>> _texture;
    int _textureWidth = 0, _textureHeight = 0;
    Detail _detail;
    bool _isPaused = false, _mustShow = true;
    double _lastAnswer = -1;  // time of the last Back or Enter key
    Handle<InputField> _typedInto;  // the field that text input was started for
};

// The part of the main screen without panels.
SDL_Rect FreeScreen()
{
    SDL_Rect whole{0, 0, Display::kWidth, Display::kHeight}, usable{};
    SDL_GetDisplayBounds(0, &whole);
    SDL_GetDisplayUsableBounds(0, &usable);
    // If a panel lies between two screens, some desktops report that almost nothing of this one is usable.
    return usable.h > whole.h / 2 ? usable : whole;
}

// As large as the screen allows, with room for bars and titles.
int HeightFor(const SDL_Rect& screen) { return std::min(screen.h * 9 / 10, screen.w * Display::kHeight / Display::kWidth); }

// False if the driver emulates a graphics card on the processor: copying pixels to the window is faster then.
bool IsCardReal()
{
    constexpr unsigned kRenderer = 0x1f01;  // GL_RENDERER
    const auto describe = reinterpret_cast<const char* (*)(unsigned)>(SDL_GL_GetProcAddress("glGetString"));
    const char* const description = describe ? describe(kRenderer) : nullptr;
    const std::string_view name = description ? description : "";
    return name.find("llvmpipe") == name.npos && name.find("softpipe") == name.npos;
}

SDL_Rect PictureIn(int width, int height)
{
    const int fitting = std::min(width, height * Display::kWidth / Display::kHeight);
    // As high as the frame that Display makes for this width: otherwise it would be stretched by a pixel, and blurred.
    const int high = static_cast<int>(std::lround(static_cast<float>(fitting) / Display::kWidth * Display::kHeight));
    return {(width - fitting) / 2, (height - high) / 2, fitting, high};
}
}

std::unique_ptr<Window> Window::Open(const std::string& title)
{
    auto window = std::make_unique<DesktopWindow>();
    if (window->Create(title)) return window;
    Log::Error(std::string("No window can be opened: ") + SDL_GetError());
    return nullptr;
}

bool DesktopWindow::Create(const std::string& title)
{
    SDL_SetHint(SDL_HINT_IME_SHOW_UI, "1");
    SDL_SetHint(SDL_HINT_IME_SUPPORT_EXTENDED_TEXT, "1");
    SDL_SetHint(SDL_HINT_RENDER_SCALE_QUALITY, "linear");
    SDL_SetHint(SDL_HINT_VIDEO_ALLOW_SCREENSAVER, "1");
    SDL_SetHint(SDL_HINT_VIDEO_X11_NET_WM_BYPASS_COMPOSITOR, "0");  // else some desktops switch off all effects
    SDL_SetHint(SDL_HINT_FRAMEBUFFER_ACCELERATION, "0");  // else pixels are copied by the driver, too
    SDL_SetHint(SDL_HINT_MOUSE_FOCUS_CLICKTHROUGH, "1");  // else the first click after another window is lost
    if (SDL_InitSubSystem(SDL_INIT_VIDEO) != 0) return false;
    // SDL falls back to a driver without a visible window. Only accept it if the user has asked for it.
    if (std::string_view(SDL_GetCurrentVideoDriver()) == "offscreen" && !SDL_GetHint(SDL_HINT_VIDEODRIVER))
        return SDL_SetError("there is no display"), false;

    const SDL_Rect screen = FreeScreen();
    const int height = HeightFor(screen), width = height * Display::kWidth / Display::kHeight;
    // The desktop puts the title bar at this place and the picture below it, so leave more free below than above.
    _window.reset(SDL_CreateWindow(title.c_str(), screen.x + (screen.w - width) / 2, screen.y + (screen.h - height) / 4,
                                   width, height, SDL_WINDOW_RESIZABLE | SDL_WINDOW_ALLOW_HIGHDPI));
    if (!_window) return false;
    constexpr Uint32 kByCard = SDL_RENDERER_ACCELERATED | SDL_RENDERER_PRESENTVSYNC;
    _renderer.reset(SDL_CreateRenderer(_window.get(), -1, kByCard));
    if (_renderer && !IsCardReal()) _renderer.reset();
    // On Wayland, no pixels can be copied to a window; the renderer for graphics cards draws there even without a card.
    const bool takesPixels = !_renderer && SDL_GetWindowSurface(_window.get());
    if (!_renderer && !takesPixels) _renderer.reset(SDL_CreateRenderer(_window.get(), -1, kByCard));
    SDL_SetWindowMinimumSize(_window.get(), Display::kWidth / 4, Display::kHeight / 4);  // renderers may recreate it
    SetIcon();
    SDL_StopTextInput();
    return _renderer || takesPixels;
}

void DesktopWindow::SetIcon()
{
    constexpr int kSize = 128;
    constexpr unsigned kAlpha = 0xff000000, kRed = 0xff0000, kGreen = 0xff00, kBlue = 0xff;
    const Sprite picture("title/icon");
    if (!PictureFile::Exists(picture)) return;
    Bitmap bitmap({0, 0, kSize, kSize});
    bitmap.Paint([&](CairoContext* context) { PictureFile::Draw(context, {kSize, kSize}, picture, false); });
    std::vector<std::uint32_t> pixels(kSize * kSize);
    bitmap.LayOn(pixels.data(), kSize, 0, 0, {0, 0, kSize, kSize}, 256);
    const std::unique_ptr<SDL_Surface, Destroy<SDL_FreeSurface>> icon(SDL_CreateRGBSurfaceFrom(
        pixels.data(), kSize, kSize, 32, kSize * sizeof(pixels[0]), kRed, kGreen, kBlue, kAlpha));
    SDL_SetWindowIcon(_window.get(), icon.get());
}

DesktopWindow::~DesktopWindow()
{
    _texture.reset();
    _renderer.reset();
    _window.reset();
    SDL_QuitSubSystem(SDL_INIT_VIDEO);
}

SDL_Rect DesktopWindow::Picture() const
{
    int width = 0, height = 0;
    SDL_GetWindowSize(_window.get(), &width, &height);
    return PictureIn(width, height);
}

Vector2 DesktopWindow::PlaceOf(int x, int y) const
{
    const SDL_Rect picture = Picture();
    const float unit = static_cast<float>(Display::kWidth) / static_cast<float>(std::max(1, picture.w));
    return Vector2(x - picture.x, y - picture.y) * unit;
}

void DesktopWindow::TakeEvents()
{
    FollowTyping();
    SDL_Event event;
    while (_isPaused ? SDL_WaitEvent(&event) : SDL_PollEvent(&event)) Take(event);
}

void DesktopWindow::Take(const SDL_Event& event)
{
    App& app = App::Current();
    Input& input = app.service<Input>();
    const auto pause = [&](bool isPaused) {
        if (_isPaused == isPaused) return;
        app.SetPaused(_isPaused = isPaused);
        app.service<Loudspeaker>().SetPaused(isPaused);
    };
    switch (event.type) {
    case SDL_QUIT:
        _isPaused = false;
        return app.Quit();
    case SDL_WINDOWEVENT:
        switch (event.window.event) {
        case SDL_WINDOWEVENT_FOCUS_GAINED: return app.SetFocus(true);
        case SDL_WINDOWEVENT_FOCUS_LOST: return app.SetFocus(false);
        case SDL_WINDOWEVENT_MINIMIZED: return pause(true);
        case SDL_WINDOWEVENT_RESTORED:
        case SDL_WINDOWEVENT_SHOWN: return pause(false);
        case SDL_WINDOWEVENT_SIZE_CHANGED:
        case SDL_WINDOWEVENT_EXPOSED: _mustShow = true;
        }
        return;
    case SDL_MOUSEBUTTONDOWN:  // also for fingers
        if (event.button.button == SDL_BUTTON_LEFT) input.Press(PlaceOf(event.button.x, event.button.y));
        return;
    case SDL_MOUSEBUTTONUP:
        if (event.button.button == SDL_BUTTON_LEFT) input.Release(PlaceOf(event.button.x, event.button.y));
        return;
    case SDL_MOUSEMOTION: return input.Move(PlaceOf(event.motion.x, event.motion.y));
    case SDL_MOUSEWHEEL: {
        // Without a look at `direction`: the steps already go the way that is set on the desktop.
        const Vector2 steps(event.wheel.preciseX, event.wheel.preciseY);
        return input.Wheel(PlaceOf(event.wheel.mouseX, event.wheel.mouseY), steps);
    }
    case SDL_KEYDOWN:
    case SDL_KEYUP: return TakeKey(event.key);
    case SDL_TEXTINPUT: return input.Type(event.text.text);
    case SDL_TEXTEDITING: return input.Compose(event.edit.text);
    case SDL_TEXTEDITING_EXT:
        input.Compose(event.editExt.text);
        return SDL_free(event.editExt.text);
    }
}

void DesktopWindow::TakeKey(const SDL_KeyboardEvent& event)
{
    static constexpr struct { SDL_Keycode code; Key key; } kKeys[] = {
        {SDLK_ESCAPE, Key::Back},       {SDLK_AC_BACK, Key::Back}, {SDLK_RETURN, Key::Enter}, {SDLK_KP_ENTER, Key::Enter},
        {SDLK_BACKSPACE, Key::Backspace}, {SDLK_DELETE, Key::Delete}, {SDLK_LEFT, Key::Left},   {SDLK_RIGHT, Key::Right},
        {SDLK_HOME, Key::Home},         {SDLK_END, Key::End},
    };
    Input& input = App::Current().service<Input>();
    const bool isDown = event.type == SDL_KEYDOWN;
    if (isDown && event.keysym.mod & (KMOD_CTRL | KMOD_GUI) && TakeShortcut(event.keysym.sym)) return;
    for (const auto& [code, key] : kKeys) {
        if (code != event.keysym.sym) continue;
        const bool isAnswer = !input.target() && (key == Key::Back || key == Key::Enter);
        if (!isDown) input.ReleaseKey(key);
        else if (!isAnswer || (!event.repeat && MayAnswer())) input.PressKey(key);
    }
}

// Limits how often Back and Enter act: each may open or close a window, so quick hits would make the screen flash.
bool DesktopWindow::MayAnswer()
{
    constexpr double kBetweenAnswers = 0.25;
    const double now = Time::RealSinceStart();
    if (now < _lastAnswer + kBetweenAnswers) return false;
    _lastAnswer = now;
    return true;
}

// Select all, copy, cut and paste. True if the key is one of these.
bool DesktopWindow::TakeShortcut(SDL_Keycode code)
{
    Input& input = App::Current().service<Input>();
    const Handle<InputField> field = input.target();
    const std::string selected = field ? field->Selected() : "";
    switch (code) {
    case SDLK_a: return input.PressKey(Key::SelectAll), true;
    case SDLK_c:
    case SDLK_x:
        if (selected.empty()) return true;
        SDL_SetClipboardText(selected.c_str());
        if (code == SDLK_x) input.PressKey(Key::Delete);
        return true;
    case SDLK_v: {
        char* const pasted = SDL_GetClipboardText();
        input.Type(pasted);
        SDL_free(pasted);
        return true;
    }
    default: return false;
    }
}

// Switches the input method on while a field has the focus, and tells it where to open its list of words.
void DesktopWindow::FollowTyping()
{
    const Handle<InputField> field = App::Current().service<Input>().target();
    const bool isOn = SDL_IsTextInputActive();
    if (static_cast<bool>(field) == isOn && field == _typedInto) return;
    if (isOn) SDL_StopTextInput();  // so that an unfinished word does not move to the next field
    _typedInto = field;
    if (!field) return;

    const Vector2 size = field->Host()->Size(), corner = Screen::MiddleOf(*field->Host()) - size / 2.0f;
    const SDL_Rect picture = Picture();
    const float scale = static_cast<float>(picture.w) / Display::kWidth;
    const SDL_Rect place{picture.x + static_cast<int>(corner.x * scale), picture.y + static_cast<int>(corner.y * scale),
                         static_cast<int>(size.x * scale), static_cast<int>(size.y * scale)};
    SDL_SetTextInputRect(&place);
    SDL_StartTextInput();
}

void DesktopWindow::Show(Display& display)
{
    int width = 0, height = 0;
    SDL_GetWindowSizeInPixels(_window.get(), &width, &height);
    const SDL_Rect picture = PictureIn(width, height);
    if (_renderer) ShowByCard(display, picture);
    else ShowWithoutCard(display, picture);
    // For the next frame; this one is scaled to fit.
    const float fitting = static_cast<float>(picture.w) / Display::kWidth;
    const float scale = _renderer ? std::min(fitting, kFinest) : fitting;
    if (scale > 0) display.SetScale(scale);
    display.SetWorldDetail(_detail.After(display.DrawingSeconds()));
}

void DesktopWindow::ShowByCard(const Display& display, const SDL_Rect& picture)
{
    const Frame& frame = display.frame();
    PixelRect change;
    for (const PixelRect& part : display.changes()) change = change.Join(part);
    if (!_texture || _textureWidth != frame.Width() || _textureHeight != frame.Height()) {
        _textureWidth = frame.Width();
        _textureHeight = frame.Height();
        _texture.reset(SDL_CreateTexture(_renderer.get(), SDL_PIXELFORMAT_ARGB8888, SDL_TEXTUREACCESS_STREAMING,
                                         _textureWidth, _textureHeight));
        change = {0, 0, frame.Width(), frame.Height()};
    }
    if (!std::exchange(_mustShow, false) && change.IsEmpty()) return;

    const SDL_Rect place{change.left, change.top, change.Width(), change.Height()};
    const auto first = static_cast<std::ptrdiff_t>(change.top) * frame.Width() + change.left;
    if (!change.IsEmpty()) SDL_UpdateTexture(_texture.get(), &place, frame.Pixels() + first, frame.Width() * 4);
    SDL_SetRenderDrawColor(_renderer.get(), kBars.r, kBars.g, kBars.b, kBars.a);
    SDL_RenderClear(_renderer.get());
    SDL_RenderCopy(_renderer.get(), _texture.get(), nullptr, &picture);
    SDL_RenderPresent(_renderer.get());
}

// Copies only what has changed: copying the whole picture would take longer than drawing the farm.
void DesktopWindow::ShowWithoutCard(const Display& display, SDL_Rect picture)
{
    const Frame& frame = display.frame();
    auto* const pixels = const_cast<std::uint32_t*>(frame.Pixels());
    const std::unique_ptr<SDL_Surface, Destroy<SDL_FreeSurface>> drawn(SDL_CreateRGBSurfaceWithFormatFrom(
        pixels, frame.Width(), frame.Height(), 32, frame.Width() * 4, SDL_PIXELFORMAT_RGB888));
    SDL_Surface* const window = SDL_GetWindowSurface(_window.get());
    if (!window || !drawn) return;
    if (std::exchange(_mustShow, false) || picture.w != frame.Width()) {
        SDL_FillRect(window, nullptr, SDL_MapRGB(window->format, kBars.r, kBars.g, kBars.b));
        SDL_BlitScaled(drawn.get(), nullptr, window, &picture);
        SDL_UpdateWindowSurface(_window.get());
        return;
    }
    std::vector<SDL_Rect> places;
    for (const PixelRect& part : display.changes()) {
        const SDL_Rect from{part.left, part.top, part.Width(), part.Height()};
        SDL_Rect to{picture.x + from.x, picture.y + from.y, from.w, from.h};
        SDL_BlitSurface(drawn.get(), &from, window, &to);
        places.push_back(to);
    }
    if (!places.empty()) SDL_UpdateWindowSurfaceRects(_window.get(), places.data(), static_cast<int>(places.size()));
}
