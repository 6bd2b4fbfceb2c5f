#pragma once

#include "framework/enums/RarityEnum.h"

enum class GachaEnum {
    None,
    Tutorial1,
    DailyNormal,
    FriendPointNormal1,
    FriendPointNormal10,
    GoldNormal1,
    GoldNormal10,
    Rare1,
    Rare10,
    Event1,
    Event10,
    FixedA,
    FixedS,
    FixedSS,
};

enum class GachaGroupEnum { None, Tutorial, Normal, Rare, Event, ATicket, STicket, SSTicket };

// The animations of a draw.
enum class GachaAnimationEnum { None, Kuji_1, Kuji_2, Kuji_3, Kuji_4, Kuji_5, Kuji_6, Kuji_7, Kuji_8 };

namespace ExGachaGroupEnum {
int GetGachaBoxId(GachaGroupEnum group);  // the box from which the lots are drawn
}

namespace ExGachaAnimationEnum {
GachaAnimationEnum GetRarityEffectId(RarityEnum rarity);  // drawn at random
}
