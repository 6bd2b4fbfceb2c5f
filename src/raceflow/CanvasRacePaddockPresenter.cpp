/*
 * Introduces the slugs of the race one by one, with their data and a spoken opinion. The slug in
 * view is _selectPaddockRacer in GameDataManager, which other components can read too. Buttons,
 * flicks and the end of a commentary only change that selection; the watch in Begin then redraws
 * the data and starts the next commentary. With isForcePaddock set, going on from the last slug
 * returns to the race card, otherwise the round begins again.
 */
#include "raceflow/CanvasRacePaddockPresenter.h"

#include "framework/GameConstants.h"
#include "framework/enums/ZekkenColorEnum.h"
#include "framework/state/GameDataManager.h"
#include "framework/text/ExString.h"
#include "framework/text/Format.h"
#include "framework/touch/ExCustomTrigger.h"
#include "framework/touch/TouchManager.h"
#include "race/sim/GameRacerModel.h"
#include "race/sim/RaceUtils.h"
#include "raceflow/RaceCardPresenter.h"
#include "store/master/MasterJockeyModel.h"
#include "ui/BackKey.h"
#include "ui/CommentaryManager.h"
#include "ui/LevelManager2.h"
#include "ways/WorldLevelManager.h"

namespace {
const ComponentType<CanvasRacePaddockPresenter> kType;

// Handed over as a callback for the return to the card. The top of the stack may be another
// screen, so the card is looked up and may be null.
void SpeakOnTheCard()
{
    if (const auto card = LevelManager2::Instance()->GetLastStackObject()->Get<RaceCardPresenter>()) card->ShowCommentary();
}

void GoBack() { WorldLevelManager::Instance()->ExecuteReturnToRaceCard(SpeakOnTheCard); }
bool IsOnTheWayToTheCard() { return GameDataManager::Instance()->isForcePaddock; }
}

void CanvasRacePaddockPresenter::OnStart()
{
    Start(Begin());
    Start(TakeTouches());
}

// Waits at first: the tap that led here must neither leave the paddock nor turn to the next slug.
Routine CanvasRacePaddockPresenter::TakeTouches()
{
    co_await Seconds(1);
    // Only one of the two buttons is shown: skip on the way to the card, back on a later visit.
    const auto& toTheCard = IsOnTheWayToTheCard() ? SkipButton : BackButton;
    for (const auto& button : {toTheCard, PrevRacerButton, NextRacerButton}) button->Host()->SetActive(true);
    ExCustomTrigger::OnClick(toTheCard).First().Subscribe(this, GoBack);
    OnBackKey(BackButton->Host(), nullptr, "se_16").First().Subscribe(this, GoBack);

    const auto next = [this] { SwitchRacerTarget(true); };
    const auto previous = [this] { SwitchRacerTarget(false); };
    ExCustomTrigger::OnClick(NextRacerButton).Subscribe(this, next);
    ExCustomTrigger::OnClick(PrevRacerButton).Subscribe(this, previous);
    TouchManager::OnLeftFlickAsObservable().Subscribe(this, next);
    TouchManager::OnRightFlickAsObservable().Subscribe(this, previous);
}

// The commentary begins after a moment.
Routine CanvasRacePaddockPresenter::Begin()
{
    // Fills the data at once, so that the half second before the commentary does not show a screen
    // without a slug. A slug must have been selected by now.
    SetUpForRacerInfo(*GameDataManager::Instance()->_selectPaddockRacer);
    co_await Seconds(0.5);
    Watch(this, [] { return GameDataManager::Instance()->_selectPaddockRacer->Id(); }).Subscribe(this, [this](int racerId) {
        const auto racer = GameRacerModel::Get()->FindById(racerId);
        SetUpForRacerInfo(*racer);
        // The old commentary has to end first. Left running, it would write over the new messages
        // and later turn to the next slug by itself.
        _commentary.Stop();
        _commentary = Start(PaddockCommentary(racer));
    });
}

// The racer's id doubles as its gate number, and also picks the colour of the background and of
// the words on it.
void CanvasRacePaddockPresenter::SetUpForRacerInfo(const GameRacerEntity& racer) const
{
    GateNumberValue->text = std::to_string(racer.Id());
    NameValue->text = racer.Name();
    SexValue->text = racer.Sex();
    AgeValue->text = racer.AgeToString();
    WeightValue->text = Format("{0}({1})", {racer.WeightToString(), racer.DiffWithBestWeightText()});
    JockeyNameValue->text = ExString::RemoveNewLine(racer.Jockey()->ShortName()) + GameConstants::Unit::Racer;
    PopularityValue->text = racer.PopularityToString();
    OddsValue->text = Format("(オッズ {0})", {racer.OddsToString()});
    Background->color = ExZekkenColorEnum::ColorValue(static_cast<ZekkenColorEnum>(racer.Id()));
    for (const auto& words : {NameValue, AgeValue}) ExZekkenColorEnum::SetWordsColor(words, racer.Id());
}

// Moves the shared selection one step and wraps at both ends. Ids must run from 1 without gaps,
// since id - 1 serves as the index. With 12 slugs, next from id 12 gives (11 + 1) % 12 = 0, the
// first; previous from id 1 gives (0 + 11) % 12 = 11, the last.
void CanvasRacePaddockPresenter::SwitchRacerTarget(bool isNext) const
{
    const auto field = GameRacerModel::Get()->OrderById();
    auto& shown = GameDataManager::Instance()->_selectPaddockRacer;
    const bool isLast = shown->Id() == field.back()->Id();
    if (isNext && isLast && IsOnTheWayToTheCard()) return GoBack();
    // Going back adds count - 1 instead of taking 1 away, which keeps the left side of % from
    // turning negative.
    const auto count = std::ssize(field);
    shown = field[static_cast<std::size_t>((shown->Id() - 1 + (isNext ? 1 : count - 1)) % count)];
}

// Takes the row by value, because the routine goes on long after its caller has returned. One slug
// gets 2 + 2 + 5 = 9 seconds, the last one on the way to the card 14.
Routine CanvasRacePaddockPresenter::PaddockCommentary(Row<GameRacerEntity> racer) const
{
    const std::string opinion = PaddockRacerView::GetCommentatorText(*racer);
    const auto advisor = CommentaryManager::Instance();
    advisor->ShowWindow(false);
    advisor->ShowWindow(CommentaryWindowTypeEnum::WindowOnlyWithoutArrow, "03070101",
                        {std::to_string(RaceUtils::GetGateFrameNumber(racer->Id())), std::to_string(racer->Id()), racer->Name()});
    co_await Seconds(2);
    // Only the favourite gets this remark; for the others the first message stays two seconds
    // longer.
    if (racer->Popularity() == 1) advisor->SetMessage("03070102");
    co_await Seconds(2);
    advisor->SetMessage(opinion);
    co_await Seconds(5);
    if (IsOnTheWayToTheCard() && racer->Id() == GameRacerModel::Get()->OrderById().back()->Id()) {
        advisor->SetMessage("03070103");
        co_await Seconds(5);
    }
    // Changes the selection, whereupon the watch in Begin starts the next commentary, or leaves
    // the paddock after the last slug.
    SwitchRacerTarget(true);
}
