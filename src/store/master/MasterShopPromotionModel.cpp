/*
 * Turns a promotion's stored texts into local times and its id into banners, and picks the
 * promotions that run at a given moment. The times stay text in the row and are parsed on each
 * call, also during the search.
 */
#include "store/master/MasterShopPromotionModel.h"

#include "engine/Time.h"
#include "store/master/MasterDownloadModel.h"

namespace {
constexpr const char* kPattern = "MM/dd(ddd) HH:mm";

// The server may put quotes around its times.
DateTime ToLocal(std::string_view text)
{
    while (text.starts_with('\'')) text.remove_prefix(1);
    while (text.ends_with('\'')) text.remove_suffix(1);
    // A text that cannot be parsed counts as the default DateTime instead of raising an error.
    return Time::ToLocal(DateTime::Parse(text).value_or(DateTime()));
}

Sprite Load(const char* kind, int promotionId)
{
    // One name serves for both arguments of the load: "banner_shop_" with id 7 gives
    // "banner_shop_7" twice.
    const std::string name = kind + std::to_string(promotionId);
    return MasterDownloadModel::Get()->LoadSprite(name, name);
}
}

Row<MasterShopItemEntity> MasterShopPromotionEntity::ShopItem() const
{
    return MasterShopItemModel::Get()->FindById(shopItemId);
}

DateTime MasterShopPromotionEntity::StartTime() const { return ToLocal(startTime); }
DateTime MasterShopPromotionEntity::EndTime() const { return ToLocal(endTime); }
std::string MasterShopPromotionEntity::StartTimeText() const { return StartTime().Text(kPattern); }
std::string MasterShopPromotionEntity::EndTimeText() const { return EndTime().Text(kPattern); }

Sprite MasterShopPromotionEntity::BannerSpriteFromAssetBundle() const { return Load("banner_shop_promotion_", Id()); }
Sprite MasterShopPromotionEntity::SmallBannerSprite() const { return Load("banner_shop_", Id()); }

std::vector<Row<MasterShopPromotionEntity>> MasterShopPromotionModel::FindAllByValidDateTime(DateTime now) const
{
    // Both ends are included, so a promotion still runs at exactly its EndTime.
    return FindAllWhere(
        [=](const auto& promotion) { return promotion.StartTime() <= now && now <= promotion.EndTime(); });
}
