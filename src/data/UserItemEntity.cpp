/*
 * Completes an owned item with its master data, found by item id; without a master row the
 * category is None.
 */
#include "data/UserItemEntity.h"

#include "data/LocalTimeText.h"
#include "store/master/MasterItemModel.h"

Row<MasterItemEntity> UserItemEntity::ItemEntity() const { return MasterItemModel::Get()->FindById(ii); }

ItemCategoryEnum UserItemEntity::ItemCategoryType() const
{
    // Looked up again at each call, so filters by category repeat this for the rows they test.
    const auto item = ItemEntity();
    return item ? item->ItemCategory() : ItemCategoryEnum::None;
}

std::string UserItemEntity::EndTimeText() const { return ::EndTimeText(et, "MM/dd(ddd) HH:mm"); }
