#pragma once

#include "data/UserItemEntity.h"
#include "store/BaseModel.h"

// What the player owns, as the server last told it: money, feed, tickets, contracts with jockeys. Of several stacks
// that fit, the first counts.
class UserItemModel : public BaseModel<UserItemEntity, UserItemModel> {
public:
    using Items = std::vector<Row<UserItemEntity>>;

    std::string TableName() const override { return "user_items"; }

    Row<UserItemEntity> FindGoldQuantity() const;
    Row<UserItemEntity> FindFriendPoint() const;
    Row<UserItemEntity> FindByItemId(int itemId) const;
    int FindAmountByItemId(int itemId) const;
    bool IsOwned(const MasterItemEntity& item) const;  // bought, or for a while one of its group
    Row<UserItemEntity> FindbyJockeyId(int jockeyId) const;  // the jockey's contract
    int FindAmountByJockeyId(int jockeyId) const;

    Items FindAllByGroupId(ItemGroupEnum group) const;
    Items FindAllExpireItem(ItemGroupEnum group) const;  // which are left of what is had for a while only
    Items FindAllExpireJockeyItem(int jockeyId) const;

    // As the player's list shows them: what ends soon comes first.
    Items FindAllItem() const;
    Items FindAllJockey() const;
    bool IsEmpty() const;

    static std::vector<std::int64_t> GetItemIdList(const Value& rows);
};
extern template std::shared_ptr<UserItemModel> CacheManager::GetClass();

namespace ExUserItemModel {
std::int64_t GetTotalAmount(const UserItemModel::Items& list);
}
