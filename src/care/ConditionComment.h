#pragma once

#include <string>

// What the trainer says after a training, by the slug's form (1 to 20) and how far its weight is from the ideal.
std::string ConditionComment(int conditionId, int weightDifference);
