#pragma once

#include <string>

// What the trainer says after a training, by the slug's form (1 to 20), how far its weight is from the ideal, and
// whether it is old enough to race.
std::string ConditionComment(int conditionId, int weightDifference, int ageMonth);
