/*
 * Numbers the feeds and declares the lookup of a feed's item.
 */
#pragma once

#include "shared/ItemEnums.h"

/* The swills count on from Water as 4, 5 and 6; 1 and 2 have no name. */
enum class FeedEnum { None, Water = 3, Swill, BetterSwill, BestSwill };

namespace ExFeedEnum {
ItemEnum GetItemEnum(FeedEnum feed);
}
