/*
 * Keeps a label, a gauge and an acceleration for each strategy, and looks them up by the enum.
 */
#include "framework/enums/StrategyEnum.h"

#include "engine/TableOf.h"

namespace {
// middleAccel is signed: Nige and Senkou gain 0.1, Sashi and Oikomi lose 0.2, and None changes
// nothing.
struct Strategy { StrategyEnum key; const char* label; const char* gauge; float middleAccel; };
constexpr auto kStrategies = TableOf<Strategy>({
    {StrategyEnum::None, "", "", 0},
    {StrategyEnum::Nige, "逃げ", "◀◁◁◁", 0.1f},
    {StrategyEnum::Senkou, "先行", "◁◀◁◁", 0.1f},
    {StrategyEnum::Sashi, "差し", "◁◁◀◁", -0.2f},
    {StrategyEnum::Oikomi, "追込", "◁◁◁◀", -0.2f},
});
}

std::string ExStrategyEnum::Name(StrategyEnum strategy) { return kStrategies[strategy].label; }
std::string ExStrategyEnum::RunningStyleName(StrategyEnum strategy) { return kStrategies[strategy].gauge; }
float ExStrategyEnum::CorrectionMiddleAccel(StrategyEnum strategy) { return kStrategies[strategy].middleAccel; }
