/*
 * Turns two stored references of an item into usable objects: the effect id into its row, the icon
 * file into a picture.
 */
#include "store/master/MasterItemEntity.h"

#include "store/master/MasterDownloadModel.h"
#include "store/master/MasterEffectModel.h"

Row<MasterEffectEntity> MasterItemEntity::MasterEffect() const { return MasterEffectModel::Get()->FindById(effectId); }

Sprite MasterItemEntity::IconSpriteFromAssetBundle() const
{
    // An item that names no icon file still gets a picture: the shared "item_default".
    return MasterDownloadModel::Get()->LoadSprite("item_icon", iconFile.empty() ? "item_default" : iconFile);
}
