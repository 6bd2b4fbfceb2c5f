/*
 * Plays the game at random through its own screen and fails when a fault was reported on the way.
 * Each turn of Walk reads the shown texts, scans the screen for things to tap, acts once and lets
 * twelve frames pass. Logged errors, unfit texts and dead ends meet in Report, which stores them
 * with the latest deeds; Wander finally expects that collection to be empty. The chance in it
 * comes from one seeded generator, so the order of draws matters. The second test first ages the
 * farm by server calls, before the unreliable line is put in.
 */
#include <algorithm>
#include <deque>
#include <map>
#include <random>
#include <regex>
#include <set>

#include "engine/Time.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/InputField.h"
#include "engine/ui/Screen.h"
#include "engine/ui/Text.h"
#include "net/FarmTest.h"
#include "net/LocalData.h"
#include "ui/AlertDialog.h"
#include "ui/WorldLoader.h"

namespace {
constexpr double kFrame = 1 / 30.0, kPatience = 90;  // game seconds without anything to tap: longer than any film
constexpr int kPauseFrames = 12;
const char* const kQuestionToLeave = "アプリを終了しますか？";
const char* const kNonsense[] = {"あ", "ほげほげ", "<b>", "'; --", "/../", " ", "ヌメリオー", "なめなめなめなめなめなめなめ", "9999999999"};

// Climbs from the hit object to the first one with a TapHandler. If that handler is disabled the
// answer is null, and the parents are not asked.
Handle<Object> TargetAt(Vector2 place)
{
    for (auto object = Screen::Hit(place); object; object = object->Parent())
        for (const auto& component : object->Components())
            if (dynamic_cast<TapHandler*>(component.get())) return component->IsEnabled() ? object : nullptr;
    return nullptr;
}

void ForEachShownText(const Object& object, const std::function<void(const Text&)>& look)
{
    const auto canvas = object.Get<Canvas>();
    const auto group = object.Get<CanvasGroup>();
    // Hides the whole branch, children included. An alpha must be exactly 0 for this, so faint
    // text is still looked at.
    if (!object.IsActive() || (canvas && !canvas->IsShown()) || (group && group->alpha == 0)) return;
    if (const auto text = object.Get<Text>(); text && text->IsEnabled()) look(*text);
    for (std::size_t i = 0; i < object.ChildCount(); ++i) ForEachShownText(*object.Child(i), look);
}

// How a developer finds the thing: the words on it, or its name, and the canvas that it stands on.
std::string NameOfThing(const Object& thing)
{
    std::string words, canvas;
    ForEachShownText(thing, [&](const Text& text) { if (words.empty()) words = text.text; });
    // Goes on to the root and overwrites, so the outermost canvas gives the name.
    for (const Object* above = &thing; above; above = above->Parent().get())
        if (above->Get<Canvas>()) canvas = above->Name();
    return canvas + ": " + thing.Name() + (words.empty() ? "" : " 「" + words.substr(0, 60) + "」");
}
}

// A player who taps whatever can be tapped, types nonsense, goes back, and has a bad line. Whatever he finds is told
// with the taps that led there. Each seed takes him another way, and always the same one:
// `WANDER_TAPS=100000 WANDER_SEED=7 build/test/test_game --gtest_filter='Wanderer*'`.
struct Wanderer : FarmTest {
    Wanderer()
    {
        // Set from the constructor on, so errors logged while LetYearsPass runs are reported too,
        // with an empty trail.
        Log::SetListener([this](Log::Level level, const std::string& text) {
            if (level == Log::Level::Error) Report("error: " + text);
        });
    }

    // Gives 0 to below - 1; below must be above 0. An added or dropped call shifts the later draws
    // and so changes the way that a seed takes.
    int Draw(int below) { return static_cast<int>(_luck() % static_cast<unsigned>(below)); }

    void Wander()
    {
        // Put in before the title loads, so its requests can fail as well: on average one in
        // sixty.
        app.Use<Http>(std::make_unique<FakeHttp>([this](const HttpRequest& request) {
            if (Draw(60) > 0) return AskServer(request);
            Note("the line breaks at " + request.method + " " + request.address);
            throw HttpError("the line broke");
        }));
        WorldLoader::Get().ExecuteLoadTitle();
        Walk();
        EXPECT_EQ(Reports(), "");
        RecordProperty("screens", static_cast<int>(_screens.size()));
    }

    // Of a player who mates and names, and never trains.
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
            // Dialogs left by refused calls would pile up and could cover the farm when the walk
            // begins.
            for (const auto& refusal : app.stage().FindComponents<AlertDialog>()) refusal->Host()->Destroy();
        }
    }

private:
    // The server knows what may be done in this month.
    template <class T>
    void Try(Stream<T> call)
    {
        // The empty error handler lets a refusal pass unnoticed. The two frames give the answer
        // time to arrive before the next call.
        call.Subscribe(player, [](const T&) {}, [](std::exception_ptr) {});
        app.Tick(kFrame);
        app.Tick(kFrame);
    }

    void Walk()
    {
        double lastTarget = Time::RealSinceStart();
        for (int taps = Setting("WANDER_TAPS", 500); taps > 0 && _reports.size() < 20; --taps) {
            LookAtTexts();
            const auto targets = Targets();
            if (!targets.empty()) lastTarget = Time::RealSinceStart();
            // Targets found just now have already reset the clock above, so here nothing could be
            // tapped for over ninety seconds. The title is loaded anew and gets the full patience
            // again.
            if (Time::RealSinceStart() - lastTarget > kPatience) {
                Report(app.HasQuit() ? "the game has ended" : "no way on");
                Photograph("failed/Wanderer." + std::to_string(_reports.size()));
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

    // What he has seldom tapped tempts him most.
    void Act(const std::vector<Handle<Object>>& targets)
    {
        if (targets.empty()) return TapAt({static_cast<float>(Draw(640)), static_cast<float>(Draw(1136))});
        const bool mayLeave = WorldLoader::Get().CurrentSceneEnum() == CurrentSceneEnum::Title;
        // Draws before it looks at mayLeave, so the generator moves on equally on the title.
        if (Draw(25) == 0 && !mayLeave) {
            Note("back");
            return Back();
        }
        auto chosen = targets[static_cast<std::size_t>(Draw(static_cast<int>(targets.size())))];
        // Two times in three the least tapped target replaces the random one. With counts of 4 for
        // the chosen and 2, 0, 0 for the others, the first 0 wins, as the comparison is strict.
        if (Draw(3) > 0)
            for (const auto& target : targets)
                if (_taps[NameOfThing(*target)] < _taps[NameOfThing(*chosen)]) chosen = target;
        const auto name = NameOfThing(*chosen);
        if (chosen->Name() == "YesButton" && Sees(kQuestionToLeave)) return Back();  // he stays
        ++_taps[name];
        _screens.insert(name.substr(0, name.find(':')));
        Note(name);
        const bool isField = static_cast<bool>(chosen->Get<InputField>());
        TapAt(_places[chosen.get()]);
        if (isField) Type(kNonsense[Draw(std::size(kNonsense))]);
    }

    std::vector<Handle<Object>> Targets()
    {
        constexpr int kStep = 20;
        _places.clear();
        std::vector<Handle<Object>> found;
        // Points lie 20 apart from 10 on, 32 by 57 of them, so an uncovered rectangle at least 20
        // wide and high is hit. The list keeps the order of the scan, not of the pointers in
        // _places, so that the same seed can choose alike.
        for (int y = kStep / 2; y < 1136; y += kStep)
            for (int x = kStep / 2; x < 640; x += kStep) {
                const Vector2 place{static_cast<float>(x), static_cast<float>(y)};
                const auto target = TargetAt(place);
                if (target && _places.emplace(target.get(), place).second) found.push_back(target);
            }
        return found;
    }

    // Marks that code should have filled, and words for developers.
    void LookAtTexts()
    {
        static const std::regex unfit(R"(\{\d\}|NOT EXIST|null|nan|-?2147483648)");
        for (const auto& root : App::Current().stage().Roots())
            ForEachShownText(*root, [&](const Text& text) {
                // Text right under an input field is the player's own and passes.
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
        // emplace keeps the first trail of a fault; a repeat adds nothing and does not bring the
        // limit of twenty nearer.
        _reports.emplace(what, trail);
    }

    std::mt19937_64 _luck{static_cast<std::uint64_t>(Setting("WANDER_SEED", 1))};
    std::map<std::string, int> _taps;
    std::map<Object*, Vector2> _places;
    std::deque<std::string> _trail;
    std::map<std::string, std::string> _reports;  // each once
    std::set<std::string> _screens;
};

TEST_F(Wanderer, FindsAWayOnFromTheFirstDay)
{
    LocalData::DeleteAll();
    Wander();
}

TEST_F(Wanderer, FindsAWayOnFromAFarmInItsTenthYear)
{
    // Makes 108 months, so the walk begins in the tenth year.
    LetYearsPass(9);
    Wander();
}
