/*
 * Answers questions about the player's items by filtering the table with small predicates, which
 * are combined where a query has several conditions. Category, jockey and expiry come from the
 * master row of an item, while group and amount are in the item's own row. An item without a
 * master row therefore fails the tests for expiry and contracts but can still be found by its id
 * or group.
 */
#include "data/UserItemModel.h"

#include "framework/ExCollection.h"
#include "store/master/MasterItemModel.h"

// The header declares this instantiation extern, so it has to be defined in one source file;
// otherwise linking fails.
template std::shared_ptr<UserItemModel> CacheManager::GetClass();

using Items = UserItemModel::Items;

namespace {
auto IsOf(ItemCategoryEnum category)
{
    return [=](const UserItemEntity& item) { return item.ItemCategoryType() == category; };
}

auto IsContractOf(int jockeyId)
{
    return [=](const UserItemEntity& item) {
        const auto master = item.ItemEntity();
        // Relation ids may belong to other kinds of things, so the relation has to be Jockey
        // before the id is compared.
        return master && master->Relation() == ItemRelationEnum::Jockey && master->RelationId() == jockeyId;
    };
}

bool IsExpiring(const UserItemEntity& item)
{
    const auto master = item.ItemEntity();
    return master && master->LimitType() == ItemLimitTypeEnum::Expire && item.amount() > 0;
}

// No row counts as 0. The stored quantity is an int, so the cast back from 64 bits loses nothing.
int AmountOf(const Row<UserItemEntity>& item) { return item ? static_cast<int>(item->amount()) : 0; }

// All `items` must be in the master data.
Items InOrder(const Items& items)
{
    return ExCollection::OrderBy(items, [](const auto& item) {
        // The negated limit type puts higher type ids first, and item ids ascend within a type:
        // type 2 with item 30 gives (-2, 30) and precedes type 1 with item 10, (-1, 10).
        return std::pair(-item->ItemEntity()->LimitTypeId(), item->itemId());
    });
}
}

Row<UserItemEntity> UserItemModel::FindGoldQuantity() const { return FindWhere(IsOf(ItemCategoryEnum::Gold)); }
Row<UserItemEntity> UserItemModel::FindFriendPoint() const { return FindWhere(IsOf(ItemCategoryEnum::Point)); }

Row<UserItemEntity> UserItemModel::FindByItemId(int itemId) const
{
    return FindWhere([=](const UserItemEntity& item) { return item.itemId() == itemId; });
}

int UserItemModel::FindAmountByItemId(int itemId) const { return AmountOf(FindByItemId(itemId)); }

bool UserItemModel::IsOwned(const MasterItemEntity& item) const
{
    // A variant that expires has another item id, so it is sought by group; the item itself is
    // sought by id.
    return !FindAllExpireItem(item.ItemGroupEnum()).empty() || FindAmountByItemId(item.Id()) > 0;
}

Row<UserItemEntity> UserItemModel::FindbyJockeyId(int jockeyId) const { return FindWhere(IsContractOf(jockeyId)); }
int UserItemModel::FindAmountByJockeyId(int jockeyId) const { return AmountOf(FindbyJockeyId(jockeyId)); }

Items UserItemModel::FindAllByGroupId(ItemGroupEnum group) const
{
    return FindAllWhere([=](const UserItemEntity& item) { return item.ItemGroupType() == group; });
}

Items UserItemModel::FindAllExpireItem(ItemGroupEnum group) const
{
    return FindAllWhere([=](const UserItemEntity& item) { return item.ItemGroupType() == group && IsExpiring(item); });
}

Items UserItemModel::FindAllExpireJockeyItem(int jockeyId) const
{
    return FindAllWhere([isContract = IsContractOf(jockeyId)](const UserItemEntity& item) {
        return isContract(item) && IsExpiring(item);
    });
}

Items UserItemModel::FindAllItem() const
{
    // Rows without master data have category None and are dropped here, which meets the
    // precondition of InOrder.
    return InOrder(FindAllWhere([](const UserItemEntity& item) {
        switch (item.ItemCategoryType()) {
        case ItemCategoryEnum::Ticket:
        case ItemCategoryEnum::Food:
        case ItemCategoryEnum::Rest:
        case ItemCategoryEnum::Spa:
        case ItemCategoryEnum::Essence: return true;
        default: return false;
        }
    }));
}

Items UserItemModel::FindAllJockey() const { return InOrder(FindAllWhere(IsOf(ItemCategoryEnum::Jockey))); }

bool UserItemModel::IsEmpty() const
{
    // Rows with amount 0 do not count, so a table that has rows can still be empty in this sense.
    return !FindWhere([](const UserItemEntity& item) { return item.amount() != 0; });
}

std::vector<std::int64_t> UserItemModel::GetItemIdList(const Value& rows)
{
    std::vector<std::int64_t> ids;
    const auto list = rows.List();
    if (!list) return ids;
    for (const Value& row : *list) {
        const auto values = row.Map();
        // Rows that are not maps or have a null id are skipped, so the result can be shorter than
        // the list and positions need not match.
        if (values && !(*values)["id"].IsNull()) ids.push_back(StoredRow::IdOf(*values));
    }
    return ids;
}

std::int64_t ExUserItemModel::GetTotalAmount(const Items& list)
{
    std::int64_t total = 0;
    for (const auto& item : list) total += item->amount();
    return total;
}
