#pragma once

#include "store/master/MasterModel.h"

// A factor that a foal gets when this base racer is an ancestor on both sides.
class MasterBaseRacerInbreedFactorEntity : public BaseEntity {
public:
    int BaseRacerId() const { return racerId; }
    int InbreedFactorId() const { return inbreedFactorId; }

private:
    FIELD(int, racerId, inbreedFactorId);
};

class MasterBaseRacerInbreedFactorModel
    : public MasterModel<MasterBaseRacerInbreedFactorEntity, MasterBaseRacerInbreedFactorModel> {};
