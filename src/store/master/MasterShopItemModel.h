/*
 * Describes what the shop sells and for how much. An item does not store its contents, only the id
 * of a group through which the item sets are found.
 */
#pragma once

#include "engine/draw/Sprite.h"
#include "shared/ItemEnums.h"
#include "store/master/MasterItemGroupSetsModel.h"

// A set of items at a price.
class MasterShopItemEntity : public BaseEntity {
public:
    int GroupId() const { return groupId; }
    // Looked up anew on each call, so keep the result when it is needed more than once.
    std::vector<Row<MasterItemGroupSetsEntity>> ItemGroupsSetsEntity() const;
    const std::string& Name() const { return name; }
    const std::string& Description() const { return description; }
    int SortNo() const { return sortNo; }  // the place in the shop
    // The kind of payment, though the field is called costId; Price() is the amount.
    CostTypeEnum CostType() const { return costId; }
    int Price() const { return price; }
    Sprite IconSpriteFromAssetBundle() const;

private:
    FIELD(int, groupId);
    FIELD(std::string, name, description);
    FIELD(int, sortNo);
    FIELD(CostTypeEnum, costId);
    FIELD(int, price);
    FIELD(std::string, iconFile, startTime, endTime);
};

class MasterShopItemModel : public MasterModel<MasterShopItemEntity, MasterShopItemModel> {};
