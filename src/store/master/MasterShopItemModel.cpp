/*
 * Finds the item sets that a shop item contains, and loads its icon.
 */
#include "store/master/MasterShopItemModel.h"

#include "store/master/MasterDownloadModel.h"

std::vector<Row<MasterItemGroupSetsEntity>> MasterShopItemEntity::ItemGroupsSetsEntity() const
{
    return MasterItemGroupSetsModel::Get()->FindAllByGroupId(groupId);
}

Sprite MasterShopItemEntity::IconSpriteFromAssetBundle() const
{
    // Without a file name no load is tried, and the sprite is a default one.
    return iconFile.empty() ? Sprite() : MasterDownloadModel::Get()->LoadSprite("item_icon", iconFile);
}
