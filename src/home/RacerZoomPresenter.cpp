/*
 * Keeps the panel of one racer in step with its data and guards the ways to training and racing.
 * The watches read the racer on their own, so they are set up only if there is one. The checks
 * stay in OpenTraining and Race, while the virtual ChooseTraining and ChooseRace decide just where
 * an accepted click leads.
 */
#include "home/RacerZoomPresenter.h"

#include "data/UserModel.h"
#include "data/UserRacerEntity.h"
#include "framework/GameConstants.h"
#include "framework/state/GameDataManager.h"
#include "framework/state/GlobalValue.h"
#include "framework/text/Format.h"
#include "framework/touch/ExCustomTrigger.h"
#include "net/HttpClient.h"
#include "racer/WorldCamera.h"
#include "shared/Ages.h"
#include "ui/Ask.h"
#include "ui/BackButtonPresenter.h"
#include "ui/DrevaltValidation.h"
#include "ways/RaceView.h"
#include "ways/TrainingView.h"

namespace {
const ComponentType<RacerZoomPresenter> kType;

class ZoomOutButtonPresenter : public BackButtonPresenter {
    void DoWhenButtonDown() override
    {
        if (const auto camera = WorldCamera::Find()) camera->ZoomOut();
    }
};
const ComponentType<ZoomOutButtonPresenter> kZoomOut;
}

void RacerZoomPresenter::OnStart()
{
    BaseUserRacerPresenter::OnStart();
    // A global flag, so it would outlast this panel if OnDestroy did not clear it.
    GlobalValue::_ignoreQuit = true;
    UserRacerInfo1->SetName(std::to_string(_racerId));
    if (_userRacer) ShowWhatItHasDone();

    ExCustomTrigger::OnClick(TrainingButton).Subscribe(this, [this] { OpenTraining(); });
    // Each run of Race handles one click, so every early return in it just leads to waiting for
    // the next.
    Repeat(this, [this] { return Race(); });
    ExCustomTrigger::OnClick(RecoveryButton).Subscribe(this, [] {
        GameDataManager::Instance()->_selectExhaustionRecovery = ExhaustionRecoveryEnum::Spa;
        CommonView::CreateExhaustionHotSpring();
    });
}

void RacerZoomPresenter::OnDestroy() { GlobalValue::_ignoreQuit = false; }

void RacerZoomPresenter::ShowWhatItHasDone()
{
    // A resting slug also counts as raced and trained, but neither is shown.
    Watch(this, [this] { return _userRacer->IsRaced() && !IsResting(); }).Subscribe(this, [this](bool isRaced) {
        RacingCooldown->SetActive(isRaced);
    });
    Watch(this, [this] { return _userRacer->IsTrained() && !IsResting(); }).Subscribe(this, [this](bool isTrained) {
        TrainingCooldown->SetActive(isTrained);
    });
    Watch(this, UserModel::ElapsedGameTime).Subscribe(this, [this] { ShowRest(); });
}

void RacerZoomPresenter::ShowRest()
{
    // The return time is the first month without rest, so the month before it is named. With 12
    // months in a year, a return time of 15 gives 14 % 12 + 1 = 3: resting until the end of March.
    const int last = _userRacer->ReturnGameTime() - 1;
    if (IsResting()) RestingValue->text = Format("{0}月までお休み", {last % GameConstants::Value::MonthsInYear + 1});
    Resting->SetActive(IsResting());
    RaceButtonBlock->SetActive(IsTooYoungToRace() || IsTooOldToRace());
}

void RacerZoomPresenter::OpenTraining()
{
    // Throws if the slug has already trained this month.
    DrevaltValidation::Trained(_racerId);
    // A copy, taken before the training screen opens, so that it keeps the values from before the
    // training.
    GlobalValue::beforeUserRacer = _userRacer->Clone();
    ChooseTraining();
}

void RacerZoomPresenter::ChooseTraining() const { TrainingView::CreateTraining(); }

Routine RacerZoomPresenter::ChooseRace() const
{
    if (co_await HttpClient::GetEndedRaceApi()) RaceView::CreateRaceSelectUI();
}

bool RacerZoomPresenter::IsResting() const { return UserModel::ElapsedGameTime() < _userRacer->ReturnGameTime(); }

bool RacerZoomPresenter::IsTooYoungToRace() const
{
    // The limit itself is old enough: only an age below it is refused.
    return _userRacer->AgeMonth() < GameConstants::Value::EnableRaceAgeMonth;
}

bool RacerZoomPresenter::IsTooOldToRace() const
{
    return Rules::IsTooOldForDebut(_userRacer->RacerClassType(), _userRacer->AgeMonth());
}

Routine RacerZoomPresenter::Race()
{
    co_await ExCustomTrigger::OnClick(RaceButton);
    // The null check must come first, since both age checks below read the racer. Each of those
    // has a message of its own.
    if (!_userRacer || DrevaltValidation::Raced(_racerId)) co_return;
    if (IsTooYoungToRace()) co_return co_await TellUntilOk("01020101");
    if (IsTooOldToRace()) co_return co_await TellUntilOk("01020102");
    co_await ChooseRace();
}
