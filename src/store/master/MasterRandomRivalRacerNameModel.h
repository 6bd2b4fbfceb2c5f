#pragma once

#include "store/master/MasterModel.h"

// A part of the names that the game proposes.
class MasterRandomRivalRacerNameEntity : public BaseEntity {
public:
    const std::string& Name() const { return name; }

private:
    FIELD(std::string, name);
};

class MasterRandomRivalRacerNameModel
    : public MasterModel<MasterRandomRivalRacerNameEntity, MasterRandomRivalRacerNameModel> {};
