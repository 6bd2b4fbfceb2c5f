/*
 * Labels the growth types for the player. The three Early steps share one label, as do the three
 * Late ones, so a label can't be turned back into its value.
 */
#include "framework/enums/GrowSpeedEnum.h"

#include "engine/TableOf.h"

namespace {
constexpr auto kNames = LabelsOf<GrowSpeedEnum>({
    {GrowSpeedEnum::None, ""},
    {GrowSpeedEnum::Normal, "普通"},
    {GrowSpeedEnum::Early1, "早熟"},
    {GrowSpeedEnum::Early2, "早熟"},
    {GrowSpeedEnum::Early3, "早熟"},
    {GrowSpeedEnum::Late1, "晩成"},
    {GrowSpeedEnum::Late2, "晩成"},
    {GrowSpeedEnum::Late3, "晩成"},
    {GrowSpeedEnum::Keep, "持続"},
});
}

std::string ExGrowSpeedEnum::Name(GrowSpeedEnum growSpeed) { return kNames[growSpeed].label; }
