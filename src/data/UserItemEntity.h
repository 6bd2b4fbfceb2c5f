#pragma once

#include <cstdint>

#include "shared/ItemEnums.h"
#include "store/BaseEntity.h"

class MasterItemEntity;

// An amount of one item that the player owns. Variants that expire are separate items of the same group.
class UserItemEntity : public BaseEntity {
public:
    int itemId() const { return ii; }
    Row<MasterItemEntity> ItemEntity() const;
    std::int64_t amount() const { return qty; }
    ItemGroupEnum ItemGroupType() const { return igi; }
    ItemCategoryEnum ItemCategoryType() const;
    ItemLimitTypeEnum LimitType() const { return lt; }
    int relationId() const { return ri; }
    std::string EndTimeText() const;

private:
    FIELD(int, ii, qty);
    FIELD(ItemGroupEnum, igi);
    FIELD(ItemLimitTypeEnum, lt);
    FIELD(std::string, et);
    FIELD(int, ri);
};
