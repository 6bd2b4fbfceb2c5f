#pragma once

#include <string>

#include "shared/SlugEnums.h"

namespace ExStrategyEnum {
std::string Name(StrategyEnum strategy);
std::string RunningStyleName(StrategyEnum strategy);  // a gauge with the slug's place filled
float CorrectionMiddleAccel(StrategyEnum strategy);   // added to its acceleration in the middle of a race
}
