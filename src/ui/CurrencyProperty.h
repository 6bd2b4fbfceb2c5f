#pragma once

#include "engine/Field.h"
#include "engine/draw/Sprite.h"
#include "shared/ItemEnums.h"

// The icons of what a price is paid in.
class CurrencyProperty {
public:
    using IsFieldGroup = void;

    const Sprite& GetSprite(ItemEnum item) const
    {
        switch (item) {
        case ItemEnum::None: return icon_currency_free;
        case ItemEnum::Gold: return icon_gold;
        case ItemEnum::Gem: return icon_gem;
        case ItemEnum::FriendPoint: return icon_friend_point;
        default: return icon_possession;  // something of the player's own
        }
    }

private:
    FIELD(Sprite, icon_currency_free, icon_gold, icon_gem, icon_friend_point, icon_possession);
};
