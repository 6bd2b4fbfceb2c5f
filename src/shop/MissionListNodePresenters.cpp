/*
 * Fills the rows of the mission lists. The row of a received mission shows reward, name and
 * condition; that of an open one starts with the same and adds the state of its reward button and
 * a tap that opens the description. Progress and the weekly race come from the player's data, the
 * rest from the master tables.
 */
#include "shop/MissionListNodePresenters.h"

#include "data/GameUserMissionModel.h"
#include "data/UserWeeklyMissionModel.h"
#include "framework/text/Format.h"
#include "framework/touch/ExCustomTrigger.h"
#include "store/master/BaseCalculation.h"
#include "store/master/MasterItemModel.h"
#include "store/master/MasterRaceCardModel.h"
#include "ui/Ask.h"

namespace {
const ComponentType<MissionCompleteListNodePresenter> kCompleteType;
const ComponentType<MissionReceiveListNodePresenter> kReceiveType;

std::string AmountOf(const MasterMissionEntity& mission)
{
    const bool isGold = static_cast<ItemEnum>(mission.RewardItemId()) == ItemEnum::Gold;
    // Only gold is written as money; other rewards are plain numbers.
    return isGold ? BaseCalculation::MoneyText(mission.RewardQty(), false, true) : std::to_string(mission.RewardQty());
}

// The text of the weekly mission names this week's race.
std::string ConditionOf(const MasterMissionEntity& mission)
{
    const auto week = UserWeeklyMissionModel::Get()->First();
    const auto race = week ? MasterRaceCardModel::Get()->FindById(week->RaceCardId()) : nullptr;
    const bool isWeekly = mission.MissionGroupType() == MissionGroupTypeEnum::ThisWeek;
    // Without a week or its race, the mission's own description is used.
    return isWeekly && race ? Format("{0}に勝利しよう。", {race->NameSingleLine()}) : mission.Description();
}
}

void MissionCompleteListNodePresenter::Show(const Row<MasterMissionEntity>& mission)
{
    const auto reward = MasterItemModel::Get()->FindById(mission->RewardItemId());
    if (const Sprite icon = reward->IconSpriteFromAssetBundle()) ItemIcon->sprite = icon;
    RewardQuantity->text = "×" + AmountOf(*mission);
    DescriptionValue->text = mission->Name();
    ConditionText->text = ConditionOf(*mission);
}

void MissionReceiveListNodePresenter::Show(const Row<MasterMissionEntity>& mission)
{
    // Has to run first: it sets ConditionText anew, and the note below is appended to it.
    MissionCompleteListNodePresenter::Show(mission);
    if (mission->MissionGroupType() == MissionGroupTypeEnum::ThisWeek)
        ConditionText->text += "\n※報酬受け取りは今週中までです。";
    const auto progress = GameUserMissionModel::Get()->FindById(mission->Id());
    // A mission without a progress entry counts as not cleared, so its button is blocked.
    const bool isCleared = progress && progress->MissionStatusType() == MissionStatusEnum::Cleared;
    ReceiveButtonBlock->SetActive(!isCleared);
    Complete->SetActive(isCleared);
    // The mission is copied into the handler, as the tap comes after this call has ended.
    ExCustomTrigger::OnClick(ConditionButton).Subscribe(this, [this, mission] { Start(TellInDialog(mission->Description())); });
}
