#pragma once

#include <string>

// A slug's form: it rises to its peak of 100 % and falls again.
enum class ConditionEnum {
    None,
    Form50,
    Form55Up,
    Form60Up,
    Form65Up,
    Form70Up,
    Form75Up,
    Form80Up,
    Form85Up,
    Form90Up,
    Form95Up,
    Form100,
    Form95Down,
    Form90Down,
    Form85Down,
    Form80Down,
    Form75Down,
    Form70Down,
    Form65Down,
    Form60Down,
    Form55Down,
};

enum class TrainingMoveSpeedEnum { Slow, Normal, Fast, None };

namespace ExConditionEnum {
std::string Name(ConditionEnum condition);
int GetValue(ConditionEnum condition);  // in per cent
}

namespace ExTrainingMoveSpeedEnum {
float GetTrainingSpeed(ConditionEnum condition);  // speed of the training animation; 1 is normal
}
