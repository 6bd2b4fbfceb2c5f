#pragma once

#include "store/master/MasterModel.h"

// A point of a growth curve: how much a slug of that age grows.
class MasterRacerGrowthSpeedsEntity : public BaseEntity {
public:
    int GrowthSpeedId() const { return growthSpeedId; }
    int Month() const { return month; }
    int Increase() const { return increase; }

private:
    FIELD(int, growthSpeedId, month, increase);
};

class MasterRacerGrowthSpeedsModel : public MasterModel<MasterRacerGrowthSpeedsEntity, MasterRacerGrowthSpeedsModel> {
public:
    int GetTimeFollowGrowSpeedId(int growthSpeedId) const;  // the month in which such slugs begin to grow
    int GetMaxIncreaseGrowthSpeed(int growthSpeedId) const;
    Row<MasterRacerGrowthSpeedsEntity> GetPeakGrowthSpeed(int growthSpeedId) const;  // the first month of most growth
};
