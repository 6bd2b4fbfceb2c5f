#pragma once

#include "framework/enums/RarityEnum.h"

// Converts numbers to the ranks that players see. Outside the scale the rank is None.
namespace RankCalculation {
RarityEnum GetParameterRank(int value);      // speed, stamina, acceleration, spirit: 0 to 255
RarityEnum GetMaskParameterRank(int value);  // dexterity, power, temper, instability: 0 to 15
RarityEnum GetSumParameterRank(int value);

// The lowest and the highest parameter of the same rank; both 0 outside the scale.
struct Band { int low, high; };
Band GetParameterRankRange(int value);
}
