#pragma once

#include "data/UserItemEntity.h"
#include "store/BaseModel.h"

// What the player owns, as last sent by the server: money, feed, tickets, contracts with jockeys. If several rows
// match, functions that return one row or its amount use the first.
class UserItemModel : public BaseModel<UserItemEntity, UserItemModel> {
public:
    using Items = std::vector<Row<UserItemEntity>>;

    std::string TableName() const override { return "user_items"; }

    Row<UserItemEntity> FindGoldQuantity() const;
    Row<UserItemEntity> FindFriendPoint() const;
    Row<UserItemEntity> FindByItemId(int itemId) const;
    int FindAmountByItemId(int itemId) const;
    bool IsOwned(const MasterItemEntity& item) const;  // this item, or any item of its group that expires
    Row<UserItemEntity> FindbyJockeyId(int jockeyId) const;  // the jockey's contract
    int FindAmountByJockeyId(int jockeyId) const;

    Items FindAllByGroupId(ItemGroupEnum group) const;
    Items FindAllExpireItem(ItemGroupEnum group) const;  // those that expire and are not used up
    Items FindAllExpireJockeyItem(int jockeyId) const;

    // In the order of the player's list: items that expire come first.
    Items FindAllItem() const;
    Items FindAllJockey() const;
    bool IsEmpty() const;

    static std::vector<std::int64_t> GetItemIdList(const Value& rows);
};
extern template std::shared_ptr<UserItemModel> CacheManager::GetClass();

namespace ExUserItemModel {
std::int64_t GetTotalAmount(const UserItemModel::Items& list);
}
