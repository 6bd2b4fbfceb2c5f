/*
 * Translates a slug's condition into a label, a percentage and a training speed. All three come
 * from one table with a row for each condition, so a change there reaches every function below.
 */
#include "framework/ConditionEnum.h"

#include <algorithm>

#include "engine/TableOf.h"

namespace {
using enum TrainingMoveSpeedEnum;
// The speed follows the percentage, whichever way the arrow points: Slow below 70, Fast from 90,
// Normal between. Only the row for no condition differs, with 50 percent and no speed.
struct Form { ConditionEnum key; const char* label; int percent; TrainingMoveSpeedEnum speed; };
constexpr auto kForms = TableOf<Form>({
    {ConditionEnum::None, "", 50, None},
    {ConditionEnum::Form50, "50%", 50, Slow},
    {ConditionEnum::Form55Up, "55%↑", 55, Slow},
    {ConditionEnum::Form60Up, "60%↑", 60, Slow},
    {ConditionEnum::Form65Up, "65%↑", 65, Slow},
    {ConditionEnum::Form70Up, "70%↑", 70, Normal},
    {ConditionEnum::Form75Up, "75%↑", 75, Normal},
    {ConditionEnum::Form80Up, "80%↑", 80, Normal},
    {ConditionEnum::Form85Up, "85%↑", 85, Normal},
    {ConditionEnum::Form90Up, "90%↑", 90, Fast},
    {ConditionEnum::Form95Up, "95%↑", 95, Fast},
    {ConditionEnum::Form100, "100%", 100, Fast},
    {ConditionEnum::Form95Down, "95%↓", 95, Fast},
    {ConditionEnum::Form90Down, "90%↓", 90, Fast},
    {ConditionEnum::Form85Down, "85%↓", 85, Normal},
    {ConditionEnum::Form80Down, "80%↓", 80, Normal},
    {ConditionEnum::Form75Down, "75%↓", 75, Normal},
    {ConditionEnum::Form70Down, "70%↓", 70, Normal},
    {ConditionEnum::Form65Down, "65%↓", 65, Slow},
    {ConditionEnum::Form60Down, "60%↓", 60, Slow},
    {ConditionEnum::Form55Down, "55%↓", 55, Slow},
});
}

std::string ExConditionEnum::Name(ConditionEnum condition) { return kForms[condition].label; }

int ExConditionEnum::GetValue(ConditionEnum condition)
{
    // Values beyond Form55Down are read as that last row and give 55. The other two functions have
    // no such limit and need a condition from the table.
    return kForms[std::min(condition, ConditionEnum::Form55Down)].percent;
}

float ExTrainingMoveSpeedEnum::GetTrainingSpeed(ConditionEnum condition)
{
    switch (kForms[condition].speed) {
    case Slow: return 0.7f;
    case Fast: return 1.3f;
    // Covers Normal and also None, so a slug without a condition trains at normal speed despite
    // its 50 percent.
    default: return 1;
    }
}
