/*
 * Describes a slug's form as a label, a percentage and an animation speed. Label and speed class
 * share one table, while the percentage comes from the shared racing rules, so a change to a step
 * of the form has to be made in both places.
 */
#include "framework/enums/ConditionEnum.h"

#include "engine/TableOf.h"
#include "shared/Racing.h"

namespace {
using enum TrainingMoveSpeedEnum;
struct Form { ConditionEnum key; const char* label; TrainingMoveSpeedEnum speed; };
// The speed depends on the percentage alone, not on the direction: Slow below 70, Normal from 70
// to 85, Fast from 90. The unqualified None in the last column is the speed's, not the
// condition's.
constexpr auto kForms = TableOf<Form>({
    {ConditionEnum::None, "", None},
    {ConditionEnum::Form50, "50%", Slow},
    {ConditionEnum::Form55Up, "55%↑", Slow},
    {ConditionEnum::Form60Up, "60%↑", Slow},
    {ConditionEnum::Form65Up, "65%↑", Slow},
    {ConditionEnum::Form70Up, "70%↑", Normal},
    {ConditionEnum::Form75Up, "75%↑", Normal},
    {ConditionEnum::Form80Up, "80%↑", Normal},
    {ConditionEnum::Form85Up, "85%↑", Normal},
    {ConditionEnum::Form90Up, "90%↑", Fast},
    {ConditionEnum::Form95Up, "95%↑", Fast},
    {ConditionEnum::Form100, "100%", Fast},
    {ConditionEnum::Form95Down, "95%↓", Fast},
    {ConditionEnum::Form90Down, "90%↓", Fast},
    {ConditionEnum::Form85Down, "85%↓", Normal},
    {ConditionEnum::Form80Down, "80%↓", Normal},
    {ConditionEnum::Form75Down, "75%↓", Normal},
    {ConditionEnum::Form70Down, "70%↓", Normal},
    {ConditionEnum::Form65Down, "65%↓", Slow},
    {ConditionEnum::Form60Down, "60%↓", Slow},
    {ConditionEnum::Form55Down, "55%↓", Slow},
});
}

std::string ExConditionEnum::Name(ConditionEnum condition) { return kForms[condition].label; }

// Passes the enum's number, so the order of ConditionEnum matters to the rule: Form100 goes in as
// 11.
int ExConditionEnum::GetValue(ConditionEnum condition) { return Rules::FormPercent(static_cast<int>(condition)); }

float ExTrainingMoveSpeedEnum::GetTrainingSpeed(ConditionEnum condition)
{
    // Form65Up is Slow and gives 0.7, Form90Down is Fast and gives 1.3. Normal and None both end
    // in the default.
    switch (kForms[condition].speed) {
    case Slow: return 0.7f;
    case Fast: return 1.3f;
    default: return 1;
    }
}
