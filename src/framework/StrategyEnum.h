#pragma once

#include <string>

// Where in the field a slug likes to run, from the front runner to the closer.
enum class StrategyEnum { None, Nige, Senkou, Sashi, Oikomi };

namespace ExStrategyEnum {
std::string Name(StrategyEnum strategy);
std::string RunningStyleName(StrategyEnum strategy);  // a gauge with the slug's place filled
float CorrectionMiddleAccel(StrategyEnum strategy);   // added to its acceleration in the middle of a race
}
