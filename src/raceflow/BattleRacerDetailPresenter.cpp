/*
 * Shows one racer of the battle team and takes it out of the team once the player agrees. OnStart
 * reads the racer's id from the name of the screen, and Remove handles one tap of the button at a
 * time.
 */
#include "raceflow/BattleRacerDetailPresenter.h"

#include "framework/ExNumber.h"
#include "framework/text/Format.h"
#include "framework/touch/ExCustomTrigger.h"
#include "net/HttpClient.h"
#include "raceflow/BattleWords.h"
#include "ui/Ask.h"
#include "ui/LevelManager2.h"

namespace {
const ComponentType<BattleRacerDetailPresenter> kType;
}

void BattleRacerDetailPresenter::OnStart()
{
    _racer = UserBattleRacerModel::FindById(ExNumber::ToInt(Host()->Name(), 0));
    CommonView::SetRacer(Host(), "UserSireInfo3", _racer->Id(), RaceRacerTypeEnum::BATTLE);
    // A no or a failed call ends only that pass, so the button answers the next tap too.
    Repeat(this, [this] { return Remove(); });
}

Routine BattleRacerDetailPresenter::Remove() const
{
    co_await ExCustomTrigger::OnClick(UnRegisterButton);
    const bool yes = co_await AskYesNoDialog(Format(BattleWords::Leave, {_racer->Name()}) +
                                             (_racer->StillRaces() ? "" : BattleWords::LeavesForEver));
    // The order matters: after a no, || stops before the call is made.
    if (!yes || !co_await HttpClient::UnRegisterSlugApi(_racer->Id())) co_return;
    co_await TellInDialog(BattleWords::LeaveConfirm);
    LevelManager2::Instance()->ClearLastStackObject(1);
}
