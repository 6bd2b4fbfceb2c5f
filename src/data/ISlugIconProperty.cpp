/*
 * Finds the rarity row for whatever RarityId the implementing class returns.
 */
#include "data/ISlugIconProperty.h"

#include "store/master/MasterRacerRarityModel.h"

Row<MasterRacerRarityEntity> ISlugIconProperty::MasterRarity() const
{
    return MasterRacerRarityModel::Get()->FindById(RarityId());
}
