/*
 * Blends two body colours, given by their ids, into the colour to draw.
 */
#include "store/master/MasterRacerColorModel.h"

#include "framework/enums/GameColor.h"

Color GameColor::ColorCombination(int colorId1, int colorId2)
{
    const ColorEnum mix = ColorEnumCombination(static_cast<ColorEnum>(colorId1), static_cast<ColorEnum>(colorId2));
    // White returns before the look-up, so it needs no row in the table.
    if (mix == ColorEnum::white) return White;
    return ConvertHexToRGB(MasterRacerColorModel::Get()->FindById(static_cast<int>(mix))->Value());
}
