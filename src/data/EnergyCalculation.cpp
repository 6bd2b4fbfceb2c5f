/*
 * Sums the energy and gold that the fed sires bring, skipping a sire that is not found or has no
 * recovery row for the two rarities. Energy stays in hundredths until the total is complete, so
 * the fractions of several sires add up before they are rounded.
 */
#include "data/EnergyCalculation.h"

#include <algorithm>

#include "data/UserRacerModel.h"
#include "store/master/MasterEnergyRecoveryModel.h"

bool EnergyCalculation::IsSameHometown(int sireId, int elementId)
{
    const auto sire = UserRacerModel::Get()->FindById(sireId), element = UserRacerModel::Get()->FindById(elementId);
    return sire && element && sire->HometownId() == element->HometownId();
}

int EnergyCalculation::GetAdditionX100(int energy, int sireId, int elementId)
{
    return Rules::EnergyX100(energy, IsSameHometown(sireId, elementId));
}

EnergyCalculation::Recovery EnergyCalculation::GetEnergyRecoveryAndGold(int sireId, const std::vector<int>& elementIds)
{
    int energyX100 = 0, gold = 0;
    const auto sire = UserRacerModel::Get()->FindById(sireId);
    for (const int id : elementIds) {
        const auto element = UserRacerModel::Get()->FindById(id);
        if (!sire || !element) continue;
        const auto recovery = MasterEnergyRecoveryModel::Get()->FindByRarityId(sire->RarityId(), element->RarityId());
        if (!recovery) continue;
        // A SeedCount of 0 still counts as one breeding.
        const int breedings = std::max(element->SeedCount(), 1);
        energyX100 += GetAdditionX100(recovery->Energy(), sireId, id) * breedings;
        gold += recovery->GoldFee() * breedings;
    }
    // Rounds half up: 249 becomes 2, and 250 becomes 3.
    return {(energyX100 + 50) / 100, gold};
}
