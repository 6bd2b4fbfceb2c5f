#pragma once

// All that can be owned or paid with.
enum class ItemEnum {
    None,
    Gem,
    Gold,
    FriendPoint,
    VsPoint,
    EventPoint,
    Water,
    Swill,
    BetterSwill,
    BestSwill,
    RestOneMonth,
    RestTwoMonth,
    Spa,
    ApDrink,
    MaleExtractWeak,
    FemaleExtractWeak,
    MaleExtractStrong,
    FemaleExtractStrong,
    GachaTicketRare,
    GachaTicketRankA,
    GachaTicketRankS,
    GachaTicketRankSS,
};

// An item and those that are the same for a limited time make a group; it bears the item's number.
using ItemGroupEnum = ItemEnum;

enum class ItemCategoryEnum { None, Gem, Gold, Point, Ticket, Food, Rest, Spa, Essence, Encourage, Jockey };
enum class ItemLimitTypeEnum { NoLimit, LifeTime, Expire };
enum class ItemRelationEnum { Item = 1, Jockey };

// The currency of a price.
enum class CostTypeEnum { Free, Gem, Gold, FriendPoint };
