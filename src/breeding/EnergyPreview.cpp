/*
 * Recalculates and redraws the preview whenever the list of chosen sires changes.
 * CalculateEnergyRecoveryAndGold puts energy and price into GlobalValue, and Show reads them from
 * there, so the two must run in this order.
 */
#include "breeding/EnergyPreview.h"

#include <algorithm>

#include "data/EnergyCalculation.h"
#include "data/UserRacerModel.h"
#include "framework/GameConstants.h"
#include "framework/state/GlobalValue.h"
#include "framework/text/Format.h"
#include "framework/text/StringUtil.h"
#include "store/master/BaseCalculation.h"

namespace {
const ComponentType<EnergyPreview> kType;
}

void EnergyPreview::OnStart()
{
    Watch(this, [] { return GlobalValue::_energyRecoveryElementOrderHolderList; }).Subscribe(this, [this] {
        CalculateEnergyRecoveryAndGold();
        Show();
    });
}

void EnergyPreview::CalculateEnergyRecoveryAndGold()
{
    const auto recovery = EnergyCalculation::GetEnergyRecoveryAndGold(
        GlobalValue::_selectEnergyRecoveryBaseSireId, GlobalValue::_energyRecoveryElementOrderHolderList);
    GlobalValue::_energyRecoveryRecoveryAmount = recovery.energy;
    GlobalValue::_energyRecoveryNeedGold = recovery.gold;
}

void EnergyPreview::Show() const
{
    const auto sire = UserRacerModel::Get()->FindById(GlobalValue::_selectEnergyRecoveryBaseSireId);
    // Without a receiving sire, the texts and gauges keep their last state.
    if (!sire) return;
    const int percent = sire->SeedPercent();
    // Energy beyond MaxEnergy is not shown. Below that limit, 40 percent and a recovery of 30 give
    // 70.
    const int after = std::min(percent + GlobalValue::_energyRecoveryRecoveryAmount, GameConstants::Value::MaxEnergy);
    const std::string gold = BaseCalculation::MoneyText(GlobalValue::_energyRecoveryNeedGold, true, true);

    const std::string more = StringUtil::Emphasize(Format("+{0}", {EnergyCalculation::GetCount(after)})) + "回";
    const std::string reached = StringUtil::Emphasize(std::to_string(after)) + "%";
    ResultSireEnergyValue->text = isBrief ? more : "増える回数：" + more;
    // For 40 and 70 this reads "70%" when brief, else "40% ⇨ 70%".
    ChangeEnergyValue->text = isBrief ? reached : Format("{0}% ⇨ ", {percent}) + reached;
    NeedGoldValue->text = "回復に必要なG：" + StringUtil::Emphasize(gold);
    EnergySlider->value = static_cast<float>(percent) / 100;
    // The gauge ends at 1, so 250 percent fills it just as 100 does; only the texts tell them
    // apart.
    EnergyAddSlider->value = static_cast<float>(std::min(after, 100)) / 100;
}
