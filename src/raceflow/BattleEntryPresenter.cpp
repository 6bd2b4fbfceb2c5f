/*
 * Shows the waiting battle with its entrants and a countdown, and starts it on the server. OnStart
 * takes the battle row first, because the texts, the countdown and the requests all read it. After
 * that, the watches keep the entrants and the time up to date, while three routines wait side by
 * side for the update button, the start button and the starting time. Both ways to start meet in
 * StartBattle.
 */
#include "raceflow/BattleEntryPresenter.h"

#include <cmath>

#include "data/ServerTime.h"
#include "engine/ui/Canvas.h"
#include "framework/AppDefine.h"
#include "framework/GameConstants.h"
#include "framework/text/Format.h"
#include "framework/touch/ExCustomTrigger.h"
#include "net/HttpClient.h"
#include "raceflow/BattleConditions.h"
#include "raceflow/BattleWords.h"
#include "store/master/MasterJockeyModel.h"
#include "ui/FillList.h"
#include "ui/OpenPage.h"

namespace {
const ComponentType<BattleEntryPresenter> kType;
const ComponentType<BattleEntiryListNodePresenter> kNode;

constexpr int kFieldSize = 12;

// Splits the seconds into hours, minutes and seconds of two digits: 3725 gives 01, 02 and 05. The
// hours are taken modulo 24, so whole days are not shown.
std::string Countdown(int seconds)
{
    return Format("{0:00}<size=22>時間</size>{1:00}<size=22>分</size>{2:00}<size=22>秒</size>",
                  {seconds / 3600 % 24, seconds / 60 % 60, seconds % 60});
}
}

void BattleEntryPresenter::OnStart()
{
    _battle = UserBattleModel::First();
    ShowBattle();
    // The list is rebuilt when the number of members changes, so Update need not touch it after
    // its request.
    Watch(this, [] { return UserBattleMemberModel::Count(); }).Subscribe(this, [this](int count) {
        RegisterValue->text = Format("登録状況 {0} / {1}", {count, kFieldSize});
        FillList<BattleEntiryListNodePresenter>(EntryListView, UserBattleMemberModel::FindAll());
    });
    ExpireText->text.clear();
    // Rounding down makes the watched value change once a second and not with every fraction. At
    // 0.4 seconds left it is 0 and still shown; at -0.4 it is -1, and the last text stays.
    Watch(this, [this] { return std::floor(SecondsLeft()); }).Subscribe(this, [this](double seconds) {
        if (seconds >= 0) ExpireText->text = Countdown(static_cast<int>(seconds));
    });
    ExCustomTrigger::OnClick(BattleRuleButton).Subscribe(this, [] {
        OpenPage(AppDefine::DREVALT_WEB() + AppDefine::LINK_BATTLE_RULES);
    });
    Repeat(this, [this] { return Update(); });
    Repeat(this, [this] { return StartAtOnce(); });
    // Unlike the two button routines this one is not repeated, so a failed automatic start does
    // not send request after request.
    Start(StartInTime());
}

void BattleEntryPresenter::ShowBattle() const
{
    RaceIdText->text = std::to_string(_battle->BattleInvitationId());
    MainOwnerText->text = _battle->OwnerName();
    StartDateText->text = _battle->StartTime();
    RaceNameValue->text = "なめなめオーナーズカップ";
    RaceDistanceValue->text = _battle->DistanceText();
    RaceAgeConditionValue->text = _battle->AgeText();
    RaceSexConditionValue->text = _battle->SexText();
    RaceOtherConditionsValue->text = BattleConditions::Of(*_battle).OtherText();
    RaceCourseNameValue->text = _battle->RacecourseName();
    RaceSlopeValue->text = GameConstants::String::Slope;
    RaceSlopeValue->color = _battle->SlopeTextColor();
    RaceTightTurnValue->text = GameConstants::String::TightTurn;
    RaceTightTurnValue->color = _battle->TightTurnTextColor();
    switch (_battle->RacecourseWeatherType()) {
    case RacecourseWeatherEnum::Rainy: WeatherImage->sprite = icon_ame; break;
    case RacecourseWeatherEnum::Cloudy: WeatherImage->sprite = icon_kumori; break;
    // Any weather other than rain and clouds gets the sun.
    default: WeatherImage->sprite = icon_hare;
    }
}

// Positive before the starting time and negative after it. It uses the server's clock, so a wrong
// clock on the device does not shift the start.
double BattleEntryPresenter::SecondsLeft() const { return SecondsBetween(ServerTime::UtcNow(), _battle->StartDateTime()); }

Routine BattleEntryPresenter::Update() const
{
    co_await ExCustomTrigger::OnClick(UpdateInfoButton);
    co_await HttpClient::GetJoinRacersApi(_battle->Id(), _battle->BattleUserRacerId());
}

// Tries once; if that fails, the player can use the button. Waits while a screen lies on top, such as the card of a
// battle that the player has already started.
Routine BattleEntryPresenter::StartInTime() const
{
    co_await Until([this] { return SecondsLeft() < 0 && Host()->Get<Canvas>()->IsEnabled(); });
    co_await StartBattle();
}

Routine BattleEntryPresenter::StartAtOnce() const
{
    co_await ExCustomTrigger::OnClick(BattleStartButton);
    co_await StartBattle();
}

Routine BattleEntryPresenter::StartBattle() const
{
    // The battle window opens only if the request succeeds. Otherwise the player stays on this
    // screen.
    if (co_await HttpClient::StartBattleRacersApi(_battle->Id(), _battle->BattleUserRacerId())) CommonView::CreateBattleWindow();
}

void BattleEntiryListNodePresenter::Show(const Row<UserBattleMemberEntity>& member)
{
    OwnerNameText->text = member->OwwnerName();
    SlugIconProperty.Initialize(member);
    SlugNameText->text = member->Name();
    BattleRecordText->text = Format(BattleWords::Record, {member->TotalRaces(), member->TotalWins()});
    const auto jockey = member->MasterJockey();
    // Without a main jockey the caption stands alone.
    MainJockeyNameText->text = "主戦騎手：" + (jockey ? jockey->Name() : "");
}
