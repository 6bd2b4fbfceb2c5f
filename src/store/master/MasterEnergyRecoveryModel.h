#pragma once

#include "store/master/MasterModel.h"

// The energy that a sire gains when another sire is fed to it, by the ranks of both, and the price.
class MasterEnergyRecoveryEntity : public BaseEntity {
public:
    int SireRarityId() const { return sireRarityId; }
    int MaterialRarityId() const { return materialRarityId; }
    int Energy() const { return energy; }
    int GoldFee() const { return goldFee; }

private:
    FIELD(int, sireRarityId, materialRarityId, energy, goldFee);
};

class MasterEnergyRecoveryModel : public MasterModel<MasterEnergyRecoveryEntity, MasterEnergyRecoveryModel> {
public:
    Row<MasterEnergyRecoveryEntity> FindByRarityId(int baseSireRarityId, int elementSireRarityId) const;
    std::vector<Row<MasterEnergyRecoveryEntity>> FindBySireRarityId(int sireRarityId) const;
};
