#pragma once

#include "store/master/MasterModel.h"

// A farm that the owner can rent.
class MasterGrasslandEntity : public BaseEntity {
public:
    const std::string& Name() const { return name; }
    int BroodmareLimit() const { return broodmareLimit; }  // how many it holds
    int RacerLimit() const { return racerLimit; }
    int CostType() const { return costType; }
    int Cost() const { return cost; }

private:
    FIELD(std::string, name);
    FIELD(int, broodmareLimit, racerLimit, costType, cost);
};

class MasterGrasslandModel : public MasterModel<MasterGrasslandEntity, MasterGrasslandModel> {
public:
    // All but the one that the owner rents: see data/OpenToPlayer.cpp.
    std::vector<Row<MasterGrasslandEntity>> FindAllNotContract() const;
};
