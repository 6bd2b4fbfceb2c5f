/*
 * Lists how far an item or a training moves each value of a slug. The rows hold steps rather than
 * final amounts, so the code that applies an effect has to translate them.
 */
#pragma once

#include "store/master/MasterModel.h"

// What an item or a training does to a slug, in steps.
class MasterEffectEntity : public BaseEntity {
public:
    const std::string& Name() const { return name; }
    int SpeedStep() const { return speedStep; }
    int StaminaStep() const { return staminaStep; }
    int SpiritStep() const { return spiritStep; }
    int AccelerationStep() const { return accelerationStep; }
    int ExhaustionStep() const { return exhaustionStep; }
    int WeightStep() const { return weightStep; }
    int ConditionStep() const { return conditionStep; }

private:
    FIELD(std::string, name);
    FIELD(int, speedStep, staminaStep, spiritStep, accelerationStep, exhaustionStep, weightStep, conditionStep);
};

class MasterEffectModel : public MasterModel<MasterEffectEntity, MasterEffectModel> {
public:
    // Despite the name, the argument is taken as the id of the effect row itself; no item is
    // looked up.
    Row<MasterEffectEntity> FindByItemId(int effectId) const { return FindById(effectId); }
};
