/*
 * Gives the price at which a sire sells, found by its rank.
 */
#pragma once

#include "store/master/MasterModel.h"

// What a sire of some rank is sold for.
class MasterSireSellPriceEntity : public BaseEntity {
public:
    int RarityId() const { return rarityId; }
    int SellPrice() const { return sellPrice; }

private:
    FIELD(int, rarityId, sellPrice);
};

class MasterSireSellPriceModel : public MasterModel<MasterSireSellPriceEntity, MasterSireSellPriceModel> {
public:
    // Compares the rarityId field, not the row's own id, so FindById cannot stand in for it.
    Row<MasterSireSellPriceEntity> FindByRarityId(int rarityId) const
    {
        return FindWhere([=](const auto& price) { return price.RarityId() == rarityId; });
    }
};
