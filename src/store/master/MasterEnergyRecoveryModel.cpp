/*
 * Looks up what feeding one sire to another yields, either for one pair of ranks or for each
 * material rank that a sire can take.
 */
#include "store/master/MasterEnergyRecoveryModel.h"

Row<MasterEnergyRecoveryEntity> MasterEnergyRecoveryModel::FindByRarityId(int baseSireRarityId,
                                                                          int elementSireRarityId) const
{
    return FindWhere([=](const auto& recovery) {
        // The order of the pair matters: the first rank is that of the sire that gains energy, the
        // second that of the one fed to it.
        return recovery.SireRarityId() == baseSireRarityId && recovery.MaterialRarityId() == elementSireRarityId;
    });
}

std::vector<Row<MasterEnergyRecoveryEntity>> MasterEnergyRecoveryModel::FindBySireRarityId(int sireRarityId) const
{
    return FindAllWhere([=](const auto& recovery) { return recovery.SireRarityId() == sireRarityId; });
}
