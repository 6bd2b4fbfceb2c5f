/*
 * Ties the buttons and labels of the form to the single GameBattleCreateEntity row that the
 * drop-down lists write to. The labels are computed from that row, so the lists and this presenter
 * share nothing else. Create then checks the means and the starting time, asks the player, and
 * sends the row together with the slug that BattleMainPresenter holds at that moment.
 */
#include "raceflow/BattleCreatePresenter.h"

#include "data/UserBattleModel.h"
#include "framework/enums/BattleEnums.h"
#include "framework/state/GlobalValue.h"
#include "framework/text/Format.h"
#include "framework/touch/ExCustomTrigger.h"
#include "net/HttpClient.h"
#include "raceflow/BattleMainPresenter.h"
#include "raceflow/BattleWords.h"
#include "shared/Numbers.h"
#include "store/master/MasterRacecoursePlaceModel.h"
#include "ui/Ask.h"
#include "ui/DrevaltValidation.h"

namespace {
const ComponentType<BattleCreatePresenter> kType;

// Looks the row up on each call, so no caller keeps an old one.
Row<GameBattleCreateEntity> TheForm() { return GameBattleCreateModel::Get()->First(); }

std::string Place(const GameBattleCreateEntity& form)
{
    return MasterRacecoursePlaceModel::Get()->FindById(form.RacecoursePlaceId())->Name();
}

// Names place, distance and time, and adds a warning if a battle is already waiting, because the
// new one would take its place.
std::string Question(const GameBattleCreateEntity& form)
{
    return Format(BattleWords::Create, {Place(form), form.RacecourseDistanceText(), form.TimeText()}) +
           (UserBattleModel::FindWaiting() ? BattleWords::WaitingIsLost : "");
}
}

void BattleCreatePresenter::OnStart()
{
    // Must come before the offers and before Create, which all read the row through TheForm.
    GameBattleCreateModel::Get()->Initialize();

    Offer(SexButton, SexName, CommonView::CreateBattleSexDropDown,
          [](const Form& form) { return ExBattleSexEnum::NodeName(static_cast<BattleSexEnum>(form.SexId())); });
    Offer(AgeButton, AgeName, CommonView::CreateBattleAgeDropDown,
          [](const Form& form) { return ExBattleAgeEnum::NodeName(static_cast<BattleAgeEnum>(form.AgeId())); });
    Offer(RankButton, RankName, CommonView::CreateBattleRankDropDown,
          [](const Form& form) { return ExBattleRankEnum::NodeName(static_cast<BattleRankEnum>(form.RankId())); });
    Offer(ColorButton, ColorName, CommonView::CreateBattleColorDropDown,
          [](const Form& form) { return ExBattleColorEnum::NodeName(static_cast<BattleColorEnum>(form.RacerColorId())); });
    Offer(JockeyButton, JockeyName, CommonView::CreateBattleJockeyDropDown, [](const Form& form) {
        return ExBattleJockeyEnum::NodeName(static_cast<BattleJockeyEnum>(form.BattleJockeyId()));
    });
    Offer(RaceCourseButton, RaceCourseName, CommonView::CreateBattlePlaceDropDown, Place);
    Offer(DistanceButton, DistanceName, CommonView::CreateBattleDistanceDropDown,
          [](const Form& form) { return form.RacecourseDistanceText(); });
    Offer(WeatherButton, WeatherName, CommonView::CreateBattleWeatherDropDown, [](const Form& form) {
        return ExBattleWeatherEnum::NodeName(static_cast<BattleWeatherEnum>(form.WeatherId()));
    });
    Offer(ConditionButton, ConditionName, CommonView::CreateBattleConditionDropDown, [](const Form& form) {
        return ExBattleConditionEnum::NodeName(static_cast<BattleConditionEnum>(form.ConditionId()));
    });
    Offer(TimeButton, TimeName, CommonView::CreateBattleTimeDropDown, [](const Form& form) { return form.TimeText(); });
    // Create ends after one click, whatever the outcome. Repeat runs it again, so the button works
    // after a refusal or a failed request too.
    Repeat(this, [this] { return Create(); });
}

// Shows the current choice, and opens the list to change it.
void BattleCreatePresenter::Offer(const Handle<Button>& button, const Handle<Text>& label, const CanvasTemplate& list,
                                  std::string (*name)(const Form& form))
{
    // The name comes from a plain function pointer, so the lambdas passed to Offer cannot capture
    // anything and must take all they need from the form.
    Watch(this, [name] { return name(*TheForm()); }).Subscribe(this, [label](const std::string& chosen) {
        label->text = chosen;
    });
    // Keeps a reference to the template, not a copy, so the argument for the list has to outlive
    // this presenter.
    ExCustomTrigger::OnClick(button).Subscribe(this, [&list] { list(); });
}

// Handles one click and sends at most one request, so that the player cannot pay twice.
Routine BattleCreatePresenter::Create() const
{
    co_await ExCustomTrigger::OnClick(CreateRaceButton);
    using namespace GameConstants::Value;
    // Money and active points are checked before the question, so that the player is not asked
    // about a battle he cannot pay for. The second check is skipped if the first fails.
    if (!DrevaltValidation::EnoughMoney(PriceToBattle) || !DrevaltValidation::EnoughActivePoint(ApBattle)) co_return;
    // Throws if the start is too soon or too far ahead.
    DrevaltValidation::InRangeBattleCreateTime(TheForm()->SelectUTCTime());

    const bool yes = co_await AskYesNoDialog(Question(*TheForm()));
    if (!yes) co_return;
    // Read only after the answer, and from the main presenter on the same object, which knows the
    // selected slug.
    const auto racer = Host()->Get<BattleMainPresenter>()->Racer();
    if (!co_await HttpClient::CreateRaceApi(racer->Id(), *TheForm())) {
        // Another system window may already be open after a failed request. Waiting until it is
        // closed keeps the two messages from lying on top of each other.
        co_await Until([] { return !GlobalValue::_isSystemWindowShown; });  // the reason comes first
        co_return co_await TellInDialog(BattleWords::NotCreated);
    }
    co_await TellInDialog(BattleWords::Created);
    CommonView::CreateBattleEntryWindow();
}
