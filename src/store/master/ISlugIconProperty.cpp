/*
 * Resolves the ids of a face icon: the rarity id to its master row, and the two color ids to one
 * combined body color.
 */
#include "store/master/ISlugIconProperty.h"

#include "framework/enums/GameColor.h"
#include "store/master/MasterRacerRarityModel.h"

Row<MasterRacerRarityEntity> ISlugIconProperty::MasterRarity() const
{
    return MasterRacerRarityModel::Get()->FindById(RarityId());
}

ColorEnum ISlugIconProperty::BodyColorType() const
{
    // Both ids are cast unchecked, so they need to be valid ColorEnum values.
    return GameColor::ColorEnumCombination(static_cast<ColorEnum>(ColorId_1()), static_cast<ColorEnum>(ColorId_2()));
}

Color ISlugIconProperty::BodyColor() const { return GameColor::ColorCombination(ColorId_1(), ColorId_2()); }
