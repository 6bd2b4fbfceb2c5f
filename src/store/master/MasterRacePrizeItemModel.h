#pragma once

#include "store/master/MasterModel.h"

// An item that is won with a certain place in a race.
class MasterRacePrizeItemEntity : public BaseEntity {
public:
    int RaceCardId() const { return raceCardId; }
    int Rank() const { return rank; }
    int CostId() const { return costId; }

private:
    FIELD(int, raceCardId, rank, costId);
};

class MasterRacePrizeItemModel : public MasterModel<MasterRacePrizeItemEntity, MasterRacePrizeItemModel> {};
