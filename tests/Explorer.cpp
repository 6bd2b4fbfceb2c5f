#include <algorithm>
#include <deque>
#include <map>
#include <random>
#include <regex>
#include <set>

#include "data/UserModel.h"
#include "engine/Time.h"
#include "engine/draw/Display.h"
#include "engine/space/BoxCollider.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/EventSystem.h"
#include "engine/ui/InputField.h"
#include "engine/ui/Screen.h"
#include "engine/ui/Text.h"
#include "net/FarmTest.h"
#include "net/LocalData.h"
#include "ui/AlertDialog.h"
#include "ui/WorldLoader.h"

namespace {
constexpr double kFrame = 1 / 30.0, kPatience = 90;  // the longest time without anything to tap, in game seconds
constexpr int kPauseFrames = 12;
constexpr double kTrouble = 60;  // for so many seconds after a lost reply, the game may show errors
const char* const kQuestionToLeave = "アプリを終了しますか？";
const char* const kNonsense[] = {"あ", "ほげほげ", "<b>", "'; --", "/../", " ",
                                 "ヌメリオー", "なめなめなめなめなめなめなめ", "9999999999"};

// Buttons that lead back. They are tapped less often, or the explorer would never get far.
const std::set<std::string> kWaysBack{"BackButton", "NoButton", "HomeButton", "FriendButton", "GachaButton", "ShopButton",
                                      "MenuButton", "BattleButton", "NewsButton", "TitleButton", "ContinuationButton"};

struct UnseenDisplay : Display {  // saves time; pictures are taken with another display
    void Draw() override {}
};

bool IsTappable(const Object& object)
{
    return std::ranges::any_of(object.Components(), [](const auto& part) { return dynamic_cast<TapHandler*>(part.get()); });
}

// What a tap there would hit: an object on a canvas, or a slug in the world behind them.
Handle<Object> TargetAt(Vector2 place)
{
    const auto hit = Screen::Hit(place);
    for (auto object = hit; object; object = object->Parent())
        if (IsTappable(*object)) return object;
    if (hit || !Camera::Main()) return nullptr;
    return BoxCollider::FindNearest(Camera::Main()->RayFromScreen({place.x, Screen::kSize.y - place.y}));
}

Vector2 PlaceOf(const Object& thing)
{
    const auto body = thing.Get<BoxCollider>();
    if (!body || !Camera::Main()) return Screen::MiddleOf(thing);
    const Vector3 seen = Camera::Main()->WorldToScreen(thing.WorldPosition() + body->center);
    return {seen.x, Screen::kSize.y - seen.y};
}

void ForEachShownText(const Object& object, const std::function<void(const Text&)>& look)
{
    const auto canvas = object.Get<Canvas>();
    const auto group = object.Get<CanvasGroup>();
    if (!object.IsActive() || (canvas && !canvas->IsShown()) || (group && group->alpha == 0)) return;
    if (const auto text = object.Get<Text>(); text && text->IsEnabled()) look(*text);
    for (std::size_t i = 0; i < object.ChildCount(); ++i) ForEachShownText(*object.Child(i), look);
}

// For reports: the canvas, the name and the text of a thing.
std::string NameOfThing(const Object& thing)
{
    std::string words, canvas;
    if (!thing.Get<InputField>()) ForEachShownText(thing, [&](const Text& text) { if (words.empty()) words = text.text; });
    for (const Object* above = &thing; above; above = above->Parent().get())
        if (above->Get<Canvas>()) canvas = above->Name();
    return canvas + ": " + thing.Name() + (words.empty() ? "" : " 「" + words.substr(0, 60) + "」");
}

// So that texts that differ only in slug, price or month count as the same.
std::string WithoutNumbers(const std::string& text)
{
    static const std::regex numbers("[0-9,.]+");
    return std::regex_replace(text, numbers, "#");
}

bool IsGuided()
{
    const auto owner = UserModel::Player();
    return owner && owner->IsGameStateTutorial();
}
}

// A player who taps whatever was not yet tapped on a screen, types nonsense, goes back, restarts the game, and loses
// replies. Reports errors and dead ends, with the taps that led there. The same seed always gives the same taps:
// `EXPLORER_TAPS=100000 EXPLORER_SEED=7 build/test/test_game --gtest_filter='Explorer*'`.
struct Explorer : FarmTest {
    Explorer()
    {
        app.Use<Display>(std::make_unique<UnseenDisplay>());
        Log::SetListener([this](Log::Level level, const std::string& text) {
            if (level == Log::Level::Error) Report("error: " + text);
        });
    }

    int Draw(int below) { return static_cast<int>(_luck() % static_cast<unsigned>(below)); }

    void Explore()
    {
        app.Use<Http>(std::make_unique<FakeHttp>([this](const HttpRequest& request) {
            LookAtRequest(request);
            if (Draw(60) > 0) return AskServer(request);
            Note("the line breaks at " + request.method + " " + request.address);
            _lastTrouble = Time::RealSinceStart();
            throw HttpError("the line broke");
        }));
        _lastTrouble = Time::RealSinceStart();  // LetYearsPass() may have left errors
        StartGame();
        Walk();
        EXPECT_EQ(Reports(), "");
        RecordProperty("screens", static_cast<int>(_screens.size()));
    }

    // Lets a farm grow by requests alone. Its slugs are never trained.
    void LetYearsPass(int years)
    {
        const auto racers = UserRacerModel::Get();
        constexpr double kDay = 86'400;
        constexpr int kEnoughRaces = 4;  // years
        for (int month = 0; month < 12 * years; ++month) {
            app.Tick(kDay);
            for (const auto& foal : racers->FindAllFetus()) Try(HttpClient::GiveBirthApi("シズクマル", foal->Id()));
            for (const auto& foal : racers->FindAllFoal()) Try(HttpClient::ChildToRacerApi(foal->Id()));
            for (const auto& racer : racers->FindAllRacer()) {
                if (racer->Age() < kEnoughRaces) continue;
                Try(HttpClient::BroodmareRacerToParentApi(racer->Id()));
                Try(HttpClient::SireRacerToParentApi(racer->Id(), false));
            }
            for (const auto& mother : racers->FindAllBroodMare())
                Try(HttpClient::BreedingApi(racers->FindAllSire().at(0)->Id(), mother->Id(), 0));
            Try(HttpClient::ExtendStableApi(1));
            Try(HttpClient::ExtendGrasslandApi(1));
            Ask(HttpClient::AdvanceMonthApi());
            for (const auto& refusal : app.stage().FindComponents<AlertDialog>()) refusal->Host()->Destroy();
        }
    }

private:
    static void StartGame()
    {
        GlobalValue::selectedRacerId = 0;
        WorldLoader::Get().ExecuteLoadTitle();
    }

    // Sends a call, even if it is not allowed this month: the server may refuse it.
    template <class T>
    void Try(Stream<T> call)
    {
        call.Subscribe(player, [](const T&) {}, [](std::exception_ptr) {});
        app.Tick(kFrame);
        app.Tick(kFrame);
    }

    void Walk()
    {
        double lastTarget = Time::RealSinceStart();
        for (int taps = Setting("EXPLORER_TAPS", 3000); taps > 0 && _reports.size() < 20; --taps) {
            LookAtTexts();
            LookAtDialogs();
            const auto targets = Targets();
            if (!targets.empty()) lastTarget = Time::RealSinceStart();
            if (Time::RealSinceStart() - lastTarget > kPatience) {
                Report(app.HasQuit() ? "the game has ended" : "no way on");
                Photograph("failed/Explorer." + std::to_string(_reports.size()));
                WorldLoader::Get().ExecuteReLoadTitle();
                lastTarget = Time::RealSinceStart();
            }
            Act(targets);
            for (int frame = 0; frame < kPauseFrames; ++frame) app.Tick(kFrame);
        }
    }

    std::string Reports() const
    {
        std::string all;
        for (const auto& [what, trail] : _reports) all += "\n" + what + "\n  after" + trail;
        return all;
    }

    // Usually taps what was tapped least often on this screen.
    void Act(std::vector<Handle<Object>> targets)
    {
        if (targets.empty()) return TapAt({static_cast<float>(Draw(640)), static_cast<float>(Draw(1136))});
        const bool mayLeave = WorldLoader::Get().CurrentSceneEnum() == CurrentSceneEnum::Title;
        if (Draw(25) == 0 && !mayLeave) {
            Note("back");
            return Back();
        }
        if (Draw(150) == 0) {
            Note("he starts the game again");
            return StartGame();
        }
        const std::string place = Place();
        const auto taps = [&](const Handle<Object>& target) {
            return _taps[place + WithoutNumbers(NameOfThing(*target))] + (kWaysBack.contains(target->Name()) ? 2 : 0);
        };
        std::ranges::shuffle(targets, _luck);
        const auto chosen = Draw(8) == 0 ? targets.front() : *std::ranges::min_element(targets, {}, taps);
        const auto name = NameOfThing(*chosen);
        if (chosen->Name() == "YesButton" && Sees(kQuestionToLeave)) return Back();  // do not leave the game
        ++_taps[place + WithoutNumbers(name)];
        _screens.insert(name.substr(0, name.find(':')));
        Note(name);
        const bool isField = static_cast<bool>(chosen->Get<InputField>());
        TapAt(PlaceOf(*chosen));
        if (isField && Draw(2) == 0) Type(kNonsense[Draw(std::size(kNonsense))]);
    }

    // The open screens and dialogs, as a key.
    std::string Place()
    {
        std::string place;
        for (const auto& canvas : app.stage().FindComponents<Canvas>())
            if (canvas->IsShown()) place += canvas->Host()->Name() + "|";
        for (const auto& dialog : app.stage().FindComponents<AlertDialog>()) place += dialog->SystemValue() + "|";
        return WithoutNumbers(place);
    }

    std::vector<Handle<Object>> Targets()
    {
        std::vector<Handle<Object>> found;
        const auto look = [&](const auto& self, Object& object) -> void {
            const auto canvas = object.Get<Canvas>();
            if (!object.IsActive() || (canvas && !canvas->IsShown())) return;
            if ((IsTappable(object) || object.Get<BoxCollider>()) && TargetAt(PlaceOf(object)).get() == &object)
                found.push_back(&object);
            for (std::size_t i = 0; i < object.ChildCount(); ++i) self(self, *object.Child(i));
        };
        if (EventSystem::LetsTouchesPass())
            for (const auto& root : app.stage().Roots()) look(look, *root);
        return found;
    }

    // During the tutorial, no month may pass, and nothing may be sold.
    void LookAtRequest(const HttpRequest& request)
    {
        static const std::regex changes("/(u/m|u/cm|ur|g/r|r/r|br)(/.*)?$");
        if (IsGuided() && request.method != "GET" && std::regex_search(request.address, changes))
            Report("the guided run is left by " + request.method + " " + WithoutNumbers(request.address));
    }

    void LookAtDialogs()
    {
        if (Time::RealSinceStart() - _lastTrouble < kTrouble) return;
        for (const auto& dialog : app.stage().FindComponents<AlertDialog>())
            if (dialog->SystemValue().find("エラー") != std::string::npos) Report("an error: " + dialog->SystemValue());
    }

    // Reports placeholders that were not filled, and texts such as "null".
    void LookAtTexts()
    {
        static const std::regex unfit(R"(\{\d\}|NOT EXIST|null|nan|-?2147483648)");
        for (const auto& root : App::Current().stage().Roots())
            ForEachShownText(*root, [&](const Text& text) {
                if (std::regex_search(text.text, unfit) && !text.Host()->Parent()->Get<InputField>())
                    Report("a text reads 「" + text.text + "」 in " + NameOfThing(*text.Host()));
            });
    }

    void Note(const std::string& deed)
    {
        _trail.push_back(deed);
        if (_trail.size() > 12) _trail.pop_front();
    }
    void Report(const std::string& what)
    {
        std::string trail;
        for (const auto& deed : _trail) trail += "\n    " + deed;
        _reports.emplace(what, trail);
    }

    std::mt19937_64 _luck{static_cast<std::uint64_t>(Setting("EXPLORER_SEED", 1))};
    std::map<std::string, int> _taps;
    std::deque<std::string> _trail;
    std::map<std::string, std::string> _reports;  // what was found, with the last taps
    std::set<std::string> _screens;
    double _lastTrouble = -kTrouble;
};

TEST_F(Explorer, FindsAWayOnFromTheFirstDay)
{
    LocalData::DeleteAll();
    Explore();
}

TEST_F(Explorer, FindsAWayOnFromAFarmInItsTenthYear)
{
    LetYearsPass(9);
    Explore();
}
