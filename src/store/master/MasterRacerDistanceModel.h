#pragma once

#include "store/master/MasterModel.h"

// Where a slug's range of distances begins, in metres. Its flexibility says how far it goes.
class MasterRacerDistanceEntity : public BaseEntity {
public:
    int Min() const { return min; }

private:
    FIELD(int, min);
};

class MasterRacerDistanceModel : public MasterModel<MasterRacerDistanceEntity, MasterRacerDistanceModel> {};
