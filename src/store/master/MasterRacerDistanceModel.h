#pragma once

#include "store/master/MasterModel.h"

// The shortest race that suits a slug, in metres. Its flexibility adds the length of the range.
class MasterRacerDistanceEntity : public BaseEntity {
public:
    int Min() const { return min; }

private:
    FIELD(int, min);
};

class MasterRacerDistanceModel : public MasterModel<MasterRacerDistanceEntity, MasterRacerDistanceModel> {};
