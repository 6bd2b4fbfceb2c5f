#include "framework/ResourcePath.h"

std::string ResourcePath::GetGrowthGaugePath(GrowSpeedEnum growSpeed)
{
    const int gauge = growSpeed < GrowSpeedEnum::Early1  ? 1
                      : growSpeed < GrowSpeedEnum::Late1 ? 2
                      : growSpeed < GrowSpeedEnum::Keep  ? 3
                                                         : 4;
    return "GrowthGaugeTexture/seicho_gauge_" + std::to_string(gauge);
}
