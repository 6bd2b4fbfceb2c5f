#pragma once

#include "store/master/MasterModel.h"

// A rank; its id is the number of its RarityEnum.
class MasterRacerRarityEntity : public BaseEntity {
public:
    const std::string& Name() const { return name; }
    int Min() const { return min; }
    int Max() const { return max; }

private:
    FIELD(std::string, name);
    FIELD(int, min, max);
};

class MasterRacerRarityModel : public MasterModel<MasterRacerRarityEntity, MasterRacerRarityModel> {};
