/*
 * Finds the pictures of a lottery group by putting a number into an asset name, and turns the
 * group's stored texts into times. The group lookups at the end compare the type of each row, not
 * its id.
 */
#include "data/GachaGroupModel.h"

#include "framework/text/Format.h"
#include "store/master/MasterDownloadModel.h"

namespace {
constexpr const char* kBanner = "banner_gacha_{0}";

Sprite Load(const char* pattern, int groupId)
{
    constexpr int kForEveryGroup = 4;
    // The order matters: the group's own picture wins. Group 2 tries banner_gacha_2 first, then
    // banner_gacha_4.
    for (const int id : {groupId, kForEveryGroup}) {
        const std::string name = Format(pattern, {id});
        if (const Sprite picture = MasterDownloadModel::Get()->LoadSprite(name, name)) return picture;
    }
    return {};
}
}

// A text that cannot be parsed gives a default DateTime instead of an error.
DateTime GachaGroupEntity::StartTime() const { return DateTime::Parse(st).value_or(DateTime()); }
DateTime GachaGroupEntity::EndTime() const { return DateTime::Parse(et).value_or(DateTime()); }

Sprite GachaGroupEntity::BannerSpriteFromAssetBundle(bool isDailyGacha) const
{
    constexpr int kDaily = 0;
    // The daily banner is used only if the group's own banner is listed. Otherwise the id is kept,
    // and Load can still fall back to the shared picture.
    const bool hasBanner = static_cast<bool>(MasterDownloadModel::Get()->FindByFileName(Format(kBanner, {id})));
    return Load(kBanner, isDailyGacha && hasBanner ? kDaily : id);
}

Sprite GachaGroupEntity::GachaBoxTextureFromAssetBundle() const { return Load("banner_gacha_box_{0}", id); }
Sprite GachaGroupEntity::GachaTicketTextureFromAssetBundle() const { return Load("banner_gacha_ticket_{0}", id); }

Row<GachaGroupEntity> GachaGroupModel::FindByGroupType(GachaGroupEnum gachaGroupType) const
{
    return FindWhere([=](const auto& group) { return group.GroupType() == gachaGroupType; });
}

Row<GachaGroupEntity> GachaGroupModel::FindByGroupTypeId(int gachaGroupId) const
{
    return FindByGroupType(static_cast<GachaGroupEnum>(gachaGroupId));
}
