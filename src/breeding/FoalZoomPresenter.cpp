/*
 * Shows a countdown while the foal must still grow, and after that a button that moves it to the
 * stable. OnStart watches the months left and sets up both buttons. OnClickStableButton makes one
 * attempt in a fixed order: room, question, server call, missions, change of scene. AskToMove,
 * MoveToStable and Follow are virtual, so a subclass can replace those steps and keep the order
 * and the checks.
 */
#include "breeding/FoalZoomPresenter.h"

#include <array>

#include "data/GameUserMissionModel.h"
#include "data/UserModel.h"
#include "data/UserRacerModel.h"
#include "framework/state/GlobalValue.h"
#include "framework/text/Format.h"
#include "framework/touch/ExCustomTrigger.h"
#include "net/HttpClient.h"
#include "store/master/BaseCalculation.h"
#include "store/master/MasterStableModel.h"
#include "ui/Ask.h"
#include "ways/WorldLevelManager.h"

namespace {
const ComponentType<FoalZoomPresenter> kType;

constexpr const char* kMonthsToGo = "あ<space=-7>と<space=-7>{0}ヶ<space=-7>月";
constexpr std::array kAboutAge{"01060103", "01060102", "01060101"};  // by the foal's age in years

void ClearMissionOfRaising(int grownRacers)
{
    const auto missions = GameUserMissionModel::Get();
    // Clears just the mission of the highest mark reached: 120 grown racers clear the hundred, 10
    // clear the ten, and 9 clear none.
    if (grownRacers > 999) missions->ClearMission(MissionEnum::MakeThousandRacer);
    else if (grownRacers > 99) missions->ClearMission(MissionEnum::MakeHundredRacer);
    else if (grownRacers > 9) missions->ClearMission(MissionEnum::MakeTenRacer);
}
}

void FoalZoomPresenter::OnStart()
{
    // Must run first, as the lines below use `_racerId` and `_userRacer`.
    BaseUserRacerPresenter::OnStart();
    GlobalValue::_ignoreQuit = true;
    UserFoalInfo1->SetName(std::to_string(_racerId));
    // The watch and the handlers below use `_userRacer` without a test of their own and rely on
    // this one.
    if (!_userRacer) return;

    const auto monthsToGo = [this] { return BaseCalculation::CalculateGrowSpeedTime(*_userRacer); };
    Watch(this, monthsToGo).Subscribe(this, [this](int months) {
        // Exactly one of the two buttons is shown: with 2 months left the countdown, with 0 or
        // fewer the move.
        StableCountDownButton->Host()->SetActive(months > 0);
        StableButton->Host()->SetActive(months <= 0);
        TrainingStartTimeValue->text = Format(kMonthsToGo, {months});
    });
    ExCustomTrigger::OnClick(StableCountDownButton).Subscribe(this, [this] { TellAboutAge(); });
    Repeat(this, [this] { return OnClickStableButton(); });
}

// Pairs with OnStart, which sets the flag even when no racer was found.
void FoalZoomPresenter::OnDestroy() { GlobalValue::_ignoreQuit = false; }

void FoalZoomPresenter::TellAboutAge()
{
    const auto years = static_cast<std::size_t>(_userRacer->Age());
    // Age 0 gives "01060103" and age 2 "01060101"; from 3 on nothing is said. A negative age turns
    // into a huge unsigned number and fails this test as well.
    if (years < kAboutAge.size()) Start(TellUntilOk(kAboutAge[years]));
}

bool FoalZoomPresenter::CanStable()
{
    // One place must be free: with a limit of 10, nine racers pass and ten do not.
    return UserRacerModel::Get()->FindAllRacer().size() <
           static_cast<std::size_t>(UserModel::Player()->MasterStable()->RacerLimit());
}

RoutineOf<bool> FoalZoomPresenter::AskToMove(std::string messageId) const { return AskYesNo(messageId); }
Stream<Unit> FoalZoomPresenter::MoveToStable() const { return HttpClient::ChildToRacerApi(_racerId).AsUnit(); }

void FoalZoomPresenter::Follow() const
{
    WorldLevelManager::Instance()->ExecuteLoadTraining(UserRacerModel::Get()->FindSelectRacerById());
}

Routine FoalZoomPresenter::OnClickStableButton() const
{
    co_await ExCustomTrigger::OnClick(StableButton);
    if (!CanStable()) co_return co_await TellUntilOk("01060105");
    const bool yes = co_await AskToMove("01060107");
    if (!yes) co_return;
    const auto promotion = co_await MoveToStable();
    // Without an answer from the server no mission is cleared and the player stays here.
    if (!promotion) co_return;

    ClearMissionOfRaising(UserModel::Player()->TotalGrownRacers());
    Follow();
}
