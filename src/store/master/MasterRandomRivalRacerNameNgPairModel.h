#pragma once

#include "store/master/MasterModel.h"

// What a proposed name must not contain, not even where two parts meet.
class MasterRandomRivalRacerNameNgPairEntity : public BaseEntity {
public:
    const std::string& NgName() const { return ngName; }

private:
    FIELD(std::string, ngName);
};

class MasterRandomRivalRacerNameNgPairModel
    : public MasterModel<MasterRandomRivalRacerNameNgPairEntity, MasterRandomRivalRacerNameNgPairModel> {};
