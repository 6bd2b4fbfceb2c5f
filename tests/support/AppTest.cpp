/*
 * Drives the game without a person: it looks for objects on the stage, sends touches and keys, and
 * advances the game frame by frame. Tap ties this together: it rests until the next touch is due,
 * searches what is shown, checks that a touch would arrive there, and presses and releases over
 * two frames. The phone gives each test its own folder and listens to the log. It is created
 * before the app and destroyed after it, so it also hears errors from the start and the end of the
 * game.
 */
#include "support/AppTest.h"

#include <algorithm>
#include <cstdlib>
#include <filesystem>

#include "engine/Files.h"
#include "engine/Input.h"
#include "engine/Random.h"
#include "engine/Time.h"
#include "engine/draw/Display.h"
#include "engine/space/BoxCollider.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/EventSystem.h"
#include "engine/ui/Screen.h"
#include "engine/ui/Text.h"

namespace {
// In seconds of game time: one frame, the pause after a touch, and how long Tap waits for its
// object.
constexpr double kFrame = 1 / 60.0, kBetweenTouches = 0.6, kPatience = 10;

// In memory if there is room, because the server writes to the disk for each reply. Always a new folder: a killed test
// may have left a farm in an old one.
std::string FreshFolder()
{
    constexpr std::uintmax_t kRoom = 1 << 30;
    const std::string memory = "/dev/shm/";
    std::error_code error;
    // If the query fails, the free space is reported as the largest possible number, so the error
    // must be checked as well.
    const bool hasRoom = std::filesystem::space(memory, error).available > kRoom && !error;
    std::string pattern = (hasRoom ? memory : testing::TempDir()) + "phone-XXXXXX";
    // mkdtemp replaces the six X in the string itself, so it needs a buffer that can be written.
    return ::mkdtemp(pattern.data());
}

Input& Finger() { return App::Current().service<Input>(); }

bool IsShown(const Object& object)
{
    // One hidden canvas or one group with alpha 0 above the object is enough to hide it. Being cut
    // off by a list does not count here; CanReach finds that out.
    for (const Object* above = &object; above; above = above->Parent().get()) {
        const auto canvas = above->Get<Canvas>();
        const auto group = above->Get<CanvasGroup>();
        if ((canvas && !canvas->IsShown()) || (group && group->alpha == 0)) return false;
    }
    return true;
}

// Whether `thing` is below the objects of this path: "Canvas - ShopBuyItem/3" is line 3 of that screen.
bool IsIn(const Object& thing, const std::string& path)
{
    const std::size_t end = path.rfind('/');
    const std::string nearest = end == path.npos ? path : path.substr(end + 1);
    // Looks upwards for the last name of the path, then from there for the rest. Other objects may
    // lie between two names.
    const Object* above = thing.Parent().get();
    while (above && above->Name() != nearest) above = above->Parent().get();
    return above && (end == path.npos || IsIn(*above, path.substr(0, end)));
}

bool IsCalled(const Object& thing, const std::string& what)
{
    const auto text = thing.Get<Text>();
    return thing.Name() == what || (text && text->text == what);
}

std::vector<Handle<Object>> FindShown(const std::string& what)
{
    const std::size_t end = what.rfind('/');
    // Without a slash, end + 1 wraps around to 0, so last is the whole text.
    const std::string path = end == what.npos ? "" : what.substr(0, end), last = what.substr(end + 1);
    std::vector<Handle<Object>> found;
    const auto look = [&](const auto& self, Object& object) -> void {
        // An inactive object hides all that is below it, so the search does not go deeper.
        if (!object.IsActive()) return;
        // The whole text is tried first, because a label may itself contain a slash.
        const bool isIt = IsCalled(object, what) || (!path.empty() && IsCalled(object, last) && IsIn(object, path));
        if (isIt && IsShown(object)) found.push_back(&object);
        for (std::size_t i = 0; i < object.ChildCount(); ++i) self(self, *object.Child(i));
    };
    for (const auto& root : App::Current().stage().Roots()) look(look, *root);
    return found;
}

Handle<Object> TapTargetAt(Vector2 place)
{
    // The object that is hit is often just a label or picture; the first one above it that handles
    // taps receives the touch.
    for (auto object = Screen::Hit(place); object; object = object->Parent())
        for (const auto& component : object->Components())
            if (dynamic_cast<TapHandler*>(component.get())) return object;
    return nullptr;
}

void TakePicture(const std::string& path)
{
    Display display;
    display.SetMeadow(Sprite("worlds/meadow"));
    display.Draw();
    display.SavePng(path);
}

Vector2 MiddleOf(const Object& thing)
{
    const auto body = thing.Get<BoxCollider>();
    if (!body) return Screen::MiddleOf(thing);
    // Things in the world are seen through the camera, whose screen height counts from the bottom,
    // while touches count from the top.
    const Vector3 seen = Camera::Main()->WorldToScreen(thing.WorldPosition() + body->center);
    return {seen.x, Screen::kSize.y - seen.y};
}

std::string WhatLiesOn(const Object& thing)
{
    std::string path;
    // Going upwards, each name is put in front, so the path reads from the root down.
    for (auto object = Screen::Hit(MiddleOf(thing)); object; object = object->Parent())
        path = object->Name() + "/" + path;
    return path.empty() ? "nothing there takes a touch; it may be outside its list" : path + " lies on it";
}

// Whether a touch on its middle hits the thing itself, a part of it, or the button that it is on.
bool CanReach(const Object& thing)
{
    const Vector2 middle = MiddleOf(thing);
    const auto target = TapTargetAt(middle);
    if (thing.Get<BoxCollider>()) {
        const Ray sight = Camera::Main()->RayFromScreen({middle.x, Screen::kSize.y - middle.y});
        // A thing in the world is reached when nothing of the user interface covers the place and
        // no other collider is nearer on the line of sight.
        return !Screen::Hit(middle) && BoxCollider::FindNearest(sight).get() == &thing;
    }
    return target && (target.get() == &thing || target->IsBelow(thing) || thing.IsBelow(*target));
}
}

AppTest::Phone::Phone() : home(FreshFolder())
{
    Files::UseFolders(home, home + "/cache", Files::AssetsPath());
    Random::Seed(1);
    Log::SetListener([this](Log::Level level, const std::string& text) { Hear(level, text); });
}

AppTest::Phone::~Phone()
{
    // Runs after TearDown, so a missing error fails the test but leaves no picture.
    for (const auto& error : errors) ADD_FAILURE() << "no error was told of: " << error;
    // The listener holds a pointer to this phone and must not outlive it.
    Log::SetListener(nullptr);
    Files::DeleteFolder(home);
}

void AppTest::Phone::Hear(Log::Level level, const std::string& text)
{
    if (level != Log::Level::Error) return;
    const auto isMeant = [&](const std::string& words) { return text.find(words) != text.npos; };
    const auto expected = std::ranges::find_if(errors, isMeant);
    // One expectation covers one message: an error that comes twice must be expected twice.
    if (expected != errors.end()) errors.erase(expected);
    else ADD_FAILURE() << "error: " << text;
}

void AppTest::TearDown()
{
    if (!HasFailure()) return;
    const auto& test = *testing::UnitTest::GetInstance()->current_test_info();
    TakePicture(PicturePath(std::string("failed/") + test.test_suite_name() + "." + test.name()));
}

std::string AppTest::PicturePath(const std::string& name)
{
    // Starts from the program's own place, so the current folder does not matter. A name with a
    // slash, such as "failed/Suite.Test", needs its folder made first.
    const auto path = std::filesystem::read_symlink("/proc/self/exe").parent_path() / "pictures" / (name + ".png");
    std::filesystem::create_directories(path.parent_path());
    return path;
}

void AppTest::Photograph(const std::string& name)
{
    Rest();
    TakePicture(PicturePath(name));
}

void AppTest::Play(double seconds)
{
    // Stopping at half a frame rounds to the nearest number of frames, and keeps rounding errors
    // from adding one: 0.7 seconds are 42 frames.
    for (double left = seconds; left > kFrame / 2; left -= kFrame) app.Tick(kFrame);
}

void AppTest::Rest()
{
    if (Time::RealSinceStart() < _nextTouch) Play(_nextTouch - Time::RealSinceStart());
}

void AppTest::TapAt(Vector2 place)
{
    // Press and release need a frame each, or the game would not see the finger down. This does
    // not rest first; the caller must leave the pause.
    Finger().Press(place);
    app.Tick(kFrame);
    Finger().Release(place);
    app.Tick(kFrame);
    _nextTouch = Time::RealSinceStart() + kBetweenTouches;
}

void AppTest::Tap(const std::string& what)
{
    Rest();
    std::string obstacle;
    std::size_t count = 0;
    for (double waited = 0; waited < kPatience; waited += kFrame) {
        // Searches again in each frame, since objects may appear, move or be destroyed while the
        // game runs. If several match, the first that can be reached is tapped.
        const auto things = FindShown(what);
        for (const auto& thing : things)
            if (EventSystem::LetsTouchesPass() && CanReach(*thing)) return TapAt(MiddleOf(*thing));
        count = things.size();
        obstacle = !EventSystem::LetsTouchesPass() ? "no touch passes" : count > 0 ? WhatLiesOn(*things.front()) : "";
        app.Tick(kFrame);
    }
    // Tells of the last attempt. The test goes on after this failure.
    ADD_FAILURE() << what << (count == 0 ? " is not to be seen" : " is there, but cannot be tapped: " + obstacle);
}

bool AppTest::Sees(const std::string& what) const { return !FindShown(what).empty(); }

bool AppTest::Reaches(const std::string& what) const
{
    return EventSystem::LetsTouchesPass() &&
           std::ranges::any_of(FindShown(what), [](const auto& thing) { return CanReach(*thing); });
}

bool AppTest::ScrollsTo(const std::string& what)
{
    constexpr Vector2 kOnList{320, 700};
    constexpr double kNotch = 0.1;
    // Gives up after 30 notches, which is 3 seconds, or as soon as the object is gone.
    for (int notches = 0; notches < 30 && Sees(what) && !Reaches(what); ++notches) {
        Finger().Wheel(kOnList, {0, -1});
        app.Tick(kNotch);
    }
    return Reaches(what);
}

void AppTest::Touch()
{
    Rest();
    Vector2 place = Screen::kSize / 2.0f;
    constexpr float kStep = 40;
    // Begins in the middle of the screen and then tries a grid of 40 by 40 until a place has no
    // tap target. If there is none, the last place is touched.
    for (float y = kStep; y < Screen::kSize.y && TapTargetAt(place); y += kStep)
        for (float x = kStep; x < Screen::kSize.x && TapTargetAt(place); x += kStep) place = {x, y};
    TapAt(place);
}

void AppTest::Type(const std::string& text)
{
    Finger().Type(text);
    app.Tick(kFrame);
}

void AppTest::Press(Key key)
{
    Finger().PressKey(key);
    app.Tick(kFrame);
    Finger().ReleaseKey(key);
    app.Tick(kFrame);
}

void AppTest::Back() { Press(Key::Back); }

void AppTest::PressEnter()
{
    // Unlike Back, this rests before the key and makes the next touch wait.
    Rest();
    Press(Key::Enter);
    _nextTouch = Time::RealSinceStart() + kBetweenTouches;
}
