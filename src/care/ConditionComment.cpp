/*
 * Looks up a message id by form, unless the weight decides first.
 */
#include "care/ConditionComment.h"

#include <array>

std::string ConditionComment(int conditionId, int weightDifference)
{
    // A slug 5 or more below its ideal gets this message whatever its form.
    if (weightDifference <= -5) return "02030113";
    constexpr std::array kComments{"02030101", "02030102", "02030102", "02030103", "02030103", "02030104", "02030104",
                                   "02030105", "02030105", "02030106", "02030107", "02030108", "02030109", "02030109",
                                   "02030110", "02030110", "02030111", "02030111", "02030112", "02030112"};
    // Forms outside the table, such as 0 or 21, get the message of form 10.
    if (conditionId < 1 || conditionId > static_cast<int>(kComments.size())) return "02030106";
    return kComments[static_cast<std::size_t>(conditionId) - 1];
}
