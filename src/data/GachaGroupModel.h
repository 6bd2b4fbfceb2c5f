#pragma once

#include "data/GachaEnums.h"
#include "engine/DateTime.h"
#include "engine/draw/Sprite.h"
#include "store/BaseModel.h"

// Lotteries that are offered together.
class GachaGroupEntity : public BaseEntity {
public:
    const std::string& Name() const { return n; }
    GachaGroupEnum GroupType() const { return t; }
    DateTime StartTime() const;  // both in local time
    DateTime EndTime() const;
    const std::string& Url() const { return u; }  // of the page with its odds

    // The pictures of this group, or else those for every group. Empty if neither exists.
    Sprite BannerSpriteFromAssetBundle(bool isDailyGacha) const;  // isDailyGacha: the banner for the free daily draw
    Sprite GachaBoxTextureFromAssetBundle() const;
    Sprite GachaTicketTextureFromAssetBundle() const;

private:
    FIELD(std::string, n, st, et);
    FIELD(GachaGroupEnum, t);
    FIELD(std::string, u);
};

class GachaGroupModel : public BaseModel<GachaGroupEntity, GachaGroupModel> {
public:
    Row<GachaGroupEntity> FindByGroupType(GachaGroupEnum gachaGroupType) const;
    Row<GachaGroupEntity> FindByGroupTypeId(int gachaGroupId) const;  // a GachaGroupEnum as int
};
