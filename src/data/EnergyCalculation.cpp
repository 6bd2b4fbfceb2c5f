#include "data/EnergyCalculation.h"

#include <algorithm>

#include "data/UserRacerModel.h"
#include "framework/GlobalValue.h"
#include "store/master/MasterEnergyRecoveryModel.h"

bool EnergyCalculation::IsSameHometown(int sireId, int elementId)
{
    const auto sire = UserRacerModel::Get()->FindById(sireId), element = UserRacerModel::Get()->FindById(elementId);
    return sire && element && sire->HometownId() == element->HometownId();
}

int EnergyCalculation::GetAdditionX100(int energy, int sireId, int elementId)
{
    return energy * (IsSameHometown(sireId, elementId) ? 12 : 10) * 10;
}

EnergyCalculation::EnergyAndGold EnergyCalculation::GetEnergyRecoveryAndGold()
{
    GlobalValue::_energyRecoveryRecoveryAmount = 0;
    GlobalValue::_energyRecoveryNeedGold = 0;

    EnergyAndGold sum;
    const auto sire = UserRacerModel::Get()->FindById(GlobalValue::_selectEnergyRecoveryBaseSireId);
    for (const int id : GlobalValue::_energyRecoveryElementOrderHolderList) {
        const auto element = UserRacerModel::Get()->FindById(id);
        if (!sire || !element) continue;
        const auto recovery = MasterEnergyRecoveryModel::Get()->FindByRarityId(sire->RarityId(), element->RarityId());
        if (!recovery) continue;
        const int breedings = std::max(element->SeedCount(), 1);
        sum.energyX100 += GetAdditionX100(recovery->Energy(), sire->Id(), id) * breedings;
        sum.gold += recovery->GoldFee() * breedings;
    }
    return sum;
}
