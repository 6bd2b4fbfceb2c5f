#pragma once

#include "engine/DateTime.h"
#include "store/master/MasterShopItemModel.h"

// A banner in the shop that advertises one of its offers for a limited time.
class MasterShopPromotionEntity : public BaseEntity {
public:
    int ShopItemId() const { return shopItemId; }
    Row<MasterShopItemEntity> ShopItem() const;
    const std::string& PromotionText() const { return promotionText; }
    DateTime StartTime() const;  // both on the device's clock
    DateTime EndTime() const;
    std::string StartTimeText() const;
    std::string EndTimeText() const;
    Sprite BannerSpriteFromAssetBundle() const;
    Sprite SmallBannerSprite() const;  // on the shop's first screen

private:
    FIELD(int, shopItemId);
    FIELD(std::string, startTime, endTime, promotionText);
};

class MasterShopPromotionModel : public MasterModel<MasterShopPromotionEntity, MasterShopPromotionModel> {
public:
    // The promotions that run at `now`, a local time.
    std::vector<Row<MasterShopPromotionEntity>> FindAllByValidDateTime(DateTime now) const;
};
