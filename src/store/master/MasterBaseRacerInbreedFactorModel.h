#pragma once

#include "store/master/MasterModel.h"

// What a base racer passes on when its blood meets itself.
class MasterBaseRacerInbreedFactorEntity : public BaseEntity {
public:
    int BaseRacerId() const { return racerId; }
    int InbreedFactorId() const { return inbreedFactorId; }

private:
    FIELD(int, racerId, inbreedFactorId);
};

class MasterBaseRacerInbreedFactorModel
    : public MasterModel<MasterBaseRacerInbreedFactorEntity, MasterBaseRacerInbreedFactorModel> {};
