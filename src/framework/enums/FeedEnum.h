#pragma once

#include "shared/ItemEnums.h"

// The feeds that are called by name. All others are known by their category.
enum class FeedEnum { None, Water = 3, Swill, BetterSwill, BestSwill };

namespace ExFeedEnum {
ItemEnum GetItemEnum(FeedEnum feed);
}
