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

// A group is an item and its variants with a time limit. It has the number of that item.
using ItemGroupEnum = ItemEnum;

enum class ItemCategoryEnum { None, Gem, Gold, Point, Ticket, Food, Rest, Spa, Essence, Encourage, Jockey };
enum class ItemLimitTypeEnum { NoLimit, LifeTime, Expire };
enum class ItemRelationEnum { Item = 1, Jockey };

// The currency of a price.
enum class CostTypeEnum { Free, Gem, Gold, FriendPoint };
