/*
 * Looks up the Japanese label of a slug's colour in a constant table keyed by the enum; a new
 * colour needs its own row here.
 */
#include "framework/enums/ColorEnum.h"

#include "engine/TableOf.h"

namespace {
constexpr auto kNames = LabelsOf<ColorEnum>({
    {ColorEnum::white, "白色"},
    {ColorEnum::yellow, "黄色"},
    {ColorEnum::orange, "橙色"},
    {ColorEnum::red, "赤色"},
    {ColorEnum::purple, "紫色"},
    {ColorEnum::blue, "青色"},
    {ColorEnum::green, "緑色"},
    {ColorEnum::gold, "金色"},
});
}

std::string ExColorEnum::Name(ColorEnum color) { return kNames[color].label; }
