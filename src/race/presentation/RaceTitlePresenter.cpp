/*
 * Fills the title board of the held race, plays the fanfare of its grade and, when the show is
 * over or touched away, hands over to the race music. OnStart writes the texts and, on boards that
 * have them, builds the lettered name and the player's slug. RaceTitleRoutine then waits, darkens
 * the screen and destroys the board; it relies on the grade that OnStart has stored.
 */
#include "race/presentation/RaceTitlePresenter.h"

#include <numeric>
#include <sstream>

#include "data/UserHoldRaceModel.h"
#include "engine/LettersOf.h"
#include "engine/StreamSources.h"
#include "engine/TableOf.h"
#include "framework/AudioManager2.h"
#include "framework/enums/BodyShapeEnum.h"
#include "framework/text/StringUtil.h"
#include "framework/touch/ExCustomTrigger.h"
#include "race/presentation/TitleEntrance.h"
#include "race/sim/GameRacerModel.h"
#include "racer/GameRacerView.h"
#include "store/master/MasterRaceCardEntity.h"
#include "store/master/MasterRacecourseModel.h"
#include "ui/FadeManager.h"

namespace {
const ComponentType<RaceTitlePresenter> kType;

struct Music { RaceGradeEnum key; const char *fanfare, *race; };
constexpr auto kMusic = TableOf<Music>({
    {RaceGradeEnum::None, "bgm_15", "bgm_18"},
    {RaceGradeEnum::G1, "bgm_17", "bgm_20"},
    {RaceGradeEnum::G2, "bgm_16", "bgm_19"},
    {RaceGradeEnum::G3, "bgm_16", "bgm_19"},
});
constexpr const char* kCheers = "se_32";

constexpr float kFadeSeconds = 0.2f, kSilenceSeconds = 1;
constexpr double kAfterFanfare = 3, kUntilCheers = 19, kCheerSeconds = 8, kBetweenTouches = 0.5;

// The lines of a great race's name, of which the last one is written largest.
std::vector<std::string> LinesOf(const std::string& name)
{
    // A name without line breaks is cut after a known head: "NRA Cup" gives "NRA" and " Cup". With
    // line breaks in it, those alone decide.
    for (const std::string head : {"なめなめ", "NRA"}) {
        if (name.find('\n') == name.npos && name.starts_with(head)) return {head, name.substr(head.size())};
    }
    std::vector<std::string> lines;
    std::istringstream text(name);
    for (std::string line; std::getline(text, line);) lines.push_back(line);
    return lines;
}

// The size is in bytes: a one-byte letter such as "A" is narrow, while a Japanese one takes
// several bytes in UTF-8 and fills a square.
float WidthOf(const std::string& letter) { return letter.size() == 1 ? 0.66f : 1; }  // relative to its height

void Write(const Optional<Text>& text, const std::string& words)
{
    // Boards differ in which texts they have; one that is absent is skipped.
    if (text) text->text = words;
}
}

void RaceTitlePresenter::OnStart()
{
    const auto heldRace = UserHoldRaceModel::Get()->First();
    const auto card = heldRace->MasterRaceCard();
    _grade = card->RaceGradeType();
    AudioManager2::Instance()->PlayBGM(kMusic[_grade].fanfare, false);

    Write(RaceClass, StringUtil::WithoutSpacing(card->RaceClassName()));
    Write(Condition, ExRaceCourseConditionEnum::Name(heldRace->RaceCourseConditionType()));
    Write(Distance, card->RacecourseEntity()->DistanceToString());
    Write(RaceCourseName, card->RacecoursePlaceEntity()->Name());
    Write(Weather, ExRacecourseWeatherEnum::Name(heldRace->RaceCourseWeatherType()));
    Write(RaceName, card->NameSingleLine());
    for (const auto& part : GradeColor) part->color = ExRaceGradeEnum::TextColor(_grade);
    if (Letter) SpellOut(card->Name());
    if (Pusher) DressPusher();
}

// Gives the player's slug a strained face.
void RaceTitlePresenter::DressPusher() const
{
    constexpr int kHalfClosed = 3, kPained = 4, kPressed = 6;
    const auto player = GameRacerModel::Get()->FindPlayer();
    GameRacerView::InitializeRacerAppearance(Pusher->Host(), player);
    GameRacerView::SetSlugFace(Pusher, kHalfClosed, kPained, player->NoseId(), kPressed);
    // Normal size, whatever its own: it must fit.
    GameRacerView::SetSlugScale(Pusher, player->BodyShapeId(), static_cast<int>(BodySizeEnum::Normal), true);
}

void RaceTitlePresenter::SpellOut(const std::string& name) const
{
    constexpr float kMost = 600, kSmall = 100, kLarge = 156, kBow = 22, kLean = 7, kPause = 0.12f;
    // The delay runs on from letter to letter and across the lines, so the first letter comes 0.12
    // seconds after the template's own delay.
    float begin = Letter->Get<TitleEntrance>()->begin, y = 0;
    const auto lines = LinesOf(name);
    for (const auto& line : lines) {
        const auto letters = LettersOf(line);
        const float length = std::accumulate(letters.begin(), letters.end(), 0.0f, [](float sum, const auto& letter) {
            return sum + WidthOf(letter);
        });
        // Ten full-width letters in the last line get 600 / 10 = 60, three get the full 156. So no
        // line is wider than 600.
        const float size = std::min(&line == &lines.back() ? kLarge : kSmall, kMost / length);
        float x = -size * length / 2;
        for (const auto& letter : letters) {
            const float half = size * WidthOf(letter) / 2, side = (x + half) / (kMost / 2);  // from -1 at the left to 1
            const auto one = Letter->Clone(Letter->Parent());
            one->Get<Text>()->text = letter;
            one->Get<Text>()->font.size = size;
            one->Get<TitleEntrance>()->begin = begin += kPause;
            // The line bends like a bow: a letter centred 150 from the middle has side 0.5, hangs
            // 22 * 0.25 = 5.5 lower and is turned by 3.5 degrees.
            one->SetAnchoredPosition(Letter->AnchoredPosition() + Vector2(x + half, y - kBow * side * side));
            one->SetEulerAngles({0, 0, kLean * side});
            x += 2 * half;
        }
        // After a line of size 100 the next one lies 60 + 78 = 138 lower.
        y -= size * 0.6f + kLarge * 0.5f;
    }
    Letter->SetActive(false);  // only the template of the clones
}

Routine RaceTitlePresenter::RaceTitleRoutine()
{
    co_await FadeManager::Instance()->FadeIn(kFadeSeconds);

    const bool isG1 = _grade == RaceGradeEnum::G1;
    const Running show = isG1 ? Start(CheerRoutine()) : Start(FanfareRoutine());
    // Turns the end of the show into an event, so that it can compete with a touch.
    const auto isOver = Watch(this, [show] { return !show.IsRunning(); }).Where([](bool over) { return over; }).AsUnit();
    const auto touch = ExCustomTrigger::OnScreenTouch(this).AsUnit();
    co_await FirstOf({touch, isOver});
    // For a G1 race the first touch only brings all parts to their places, and a second one, or
    // the end of the show, closes the board. Once the fanfare has ended, one touch is enough.
    if (isG1 && show && AudioManager2::Instance()->IsBGMPlaying()) {
        SkipG1Animation();
        co_await Seconds(kBetweenTouches);  // a double tap counts as one touch
        co_await FirstOf({touch, isOver});
    }

    co_await FadeManager::Instance()->FadeOut(SortingOrderEnum::FadePlane);
    AudioManager2::Instance()->FadeOutAllSE(kSilenceSeconds);
    // Only now, in the dark: it takes the place of the fanfare, which a touch may have cut short.
    AudioManager2::Instance()->PlayBGM(kMusic[_grade].race);
    Host()->Destroy();
}

Routine RaceTitlePresenter::FanfareRoutine()
{
    // This relies on the fanfare's coming to an end. With music that went on, only a touch would
    // close the board.
    co_await Until([] { return !AudioManager2::Instance()->IsBGMPlaying(); });
    co_await Seconds(kAfterFanfare);
}

Routine RaceTitlePresenter::CheerRoutine()
{
    // Timed by the clock, not by the music: 19 seconds, then 8 of cheers, 27 in all. Nothing here
    // ends the cheers; RaceTitleRoutine fades them out with the other sounds.
    co_await Seconds(kUntilCheers);
    AudioManager2::Instance()->PlaySE(kCheers, true);
    co_await Seconds(kCheerSeconds);
}

void RaceTitlePresenter::SkipG1Animation() const
{
    for (const auto& part : Host()->GetBelow<TitleEntrance>()) part->Finish();
}
