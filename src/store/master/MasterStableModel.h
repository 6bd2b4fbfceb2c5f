#pragma once

#include "store/master/MasterModel.h"

// A training camp that the owner can rent.
class MasterStableEntity : public BaseEntity {
public:
    const std::string& Name() const { return name; }
    int RacerLimit() const { return racerLimit; }  // how many slugs it holds
    int CostType() const { return costType; }
    int Cost() const { return cost; }

private:
    FIELD(std::string, name);
    FIELD(int, racerLimit, costType, cost);
};

class MasterStableModel : public MasterModel<MasterStableEntity, MasterStableModel> {
public:
    // All but the one that the owner rents: see data/OpenToPlayer.cpp.
    std::vector<Row<MasterStableEntity>> FindAllNotContract() const;
};
