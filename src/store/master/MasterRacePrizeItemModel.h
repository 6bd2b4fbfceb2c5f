#pragma once

#include "store/master/MasterModel.h"

// An item for who comes in at some place of a race.
class MasterRacePrizeItemEntity : public BaseEntity {
public:
    int RaceCardId() const { return raceCardId; }
    int Rank() const { return rank; }
    int CostId() const { return costId; }

private:
    FIELD(int, raceCardId, rank, costId);
};

class MasterRacePrizeItemModel : public MasterModel<MasterRacePrizeItemEntity, MasterRacePrizeItemModel> {};
