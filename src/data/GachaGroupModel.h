#pragma once

#include "engine/DateTime.h"
#include "engine/draw/Sprite.h"
#include "framework/GachaEnums.h"
#include "store/BaseModel.h"

// Lotteries that are offered together.
class GachaGroupEntity : public BaseEntity {
public:
    const std::string& Name() const { return n; }
    GachaGroupEnum GroupType() const { return t; }
    DateTime StartTime() const;  // both on the device's clock
    DateTime EndTime() const;
    const std::string& Url() const { return u; }  // of the page with its odds

    // Its own pictures, or those that fit every group. Empty when nothing was downloaded.
    Sprite BannerSpriteFromAssetBundle(bool isDailyGacha) const;  // while the free draw of the day is open, another one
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
    Row<GachaGroupEntity> FindByGroupTypeId(int gachaGroupId) const;  // by the number of its type as well
};
