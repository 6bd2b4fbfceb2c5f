/*
 * Keeps distance ranges as rows of a master table, each with a lower and an upper bound to read.
 */
#pragma once

#include "store/master/MasterModel.h"

class MasterRacerCoverDistanceEntity : public BaseEntity {
public:
    int MinDistance() const { return minDistance; }
    int MaxDistance() const { return maxDistance; }

private:
    FIELD(int, minDistance, maxDistance);
};

class MasterRacerCoverDistanceModel
    : public MasterModel<MasterRacerCoverDistanceEntity, MasterRacerCoverDistanceModel> {};
