#pragma once

#include <string>

namespace SlugUtil {
int GetBodySizeId(int growthSpeedId);  // a BodySizeEnum as int; late growers are big

// "405kg(+15)": the weight after a change of `weightStep`, and how far it is from the best one.
std::string GetWeightText(int weight, int diffWithBestWeight, bool isToRed, int weightStep);

// "40%", after a change of `exhaustionStep`.
std::string GetExhaustionText(int exhaustion, bool isToRed, int exhaustionStep);
}
