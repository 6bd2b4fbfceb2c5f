/*
 * Shows the card of a battle and leads from it into the race. OnCreate enters the race field with
 * the joined racers of the first hold race and the course list of the first battle. OnStart finds
 * the player's own battle racer for the header and wires the two buttons.
 */
#include "raceflow/BattleRaceCardPresenter.h"

#include "data/UserBattleModel.h"
#include "data/UserBattleRacerModel.h"
#include "data/UserHoldRaceModel.h"
#include "engine/device/Recorder.h"
#include "framework/state/GlobalValue.h"
#include "framework/touch/ExCustomTrigger.h"
#include "raceflow/RaceField.h"
#include "ways/WorldLevelManager.h"

namespace {
const ComponentType<BattleRaceCardPresenter> kType;
}

// The server's reply to the start lists the entrants again, now with their gates and ages.
void BattleRaceCardPresenter::OnCreate()
{
    RaceField::Enter(UserHoldRaceModel::Get()->First()->JoinedRacerList(),
                     UserBattleModel::First()->MasterRacecourseInfoList());
}

void BattleRaceCardPresenter::OnStart()
{
    const auto racer = UserBattleRacerModel::FindById(UserBattleModel::First()->BattleUserRacerId());
    CommonView::SetRacer(Host(), "UserRacerInfoHeader", racer->Id(), RaceRacerTypeEnum::BATTLE);
    GlobalValue::_isRecordRace = false;
    RecButton->Host()->SetActive(Recorder::Get().IsSupported());
    ExCustomTrigger::OnClick(RecButton).Subscribe(this, [] { RaceView::CreateRecUI(); });
    // First() lets a single tap through, so an impatient second tap does not ask for the race to
    // be loaded again.
    ExCustomTrigger::OnClick(ExecuteRaceStartButton).First().Subscribe(this, [] {
        WorldLevelManager::Instance()->ExecuteLoadRace();
    });
}
