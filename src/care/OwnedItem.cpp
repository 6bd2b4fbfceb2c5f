/*
 * A timed item counts for its whole group, a bought one only by its own id.
 */
#include "care/OwnedItem.h"

#include "data/UserItemModel.h"
#include "store/master/MasterItemEntity.h"

bool IsOwned(const MasterItemEntity& item)
{
    const auto owned = UserItemModel::Get();
    return !owned->FindAllExpireItem(item.ItemGroupEnum()).empty() || owned->FindAmountByItemId(item.Id()) > 0;
}
