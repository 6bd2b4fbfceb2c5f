#pragma once

#include "store/master/MasterModel.h"

// A step of a slug's form, which rises and falls in turn.
class MasterRacerConditionCycleEntity : public BaseEntity {
public:
    int ConditionId() const { return conditionId; }
    int EffectId() const { return effectId; }
    bool IsInDecline() const { return isInDecline; }

private:
    FIELD(int, conditionId, effectId);
    FIELD(bool, isInDecline);
};

class MasterRacerConditionCycleModel
    : public MasterModel<MasterRacerConditionCycleEntity, MasterRacerConditionCycleModel> {};
