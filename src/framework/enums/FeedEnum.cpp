/*
 * Translates a named feed into its item. FeedEnum jumps from None at 0 to Water at 3, so a row's
 * place in the table isn't its number.
 */
#include "framework/enums/FeedEnum.h"

#include "engine/TableOf.h"

namespace {
struct Feed { FeedEnum key; ItemEnum item; };
constexpr auto kFeeds = TableOf<Feed>({
    {FeedEnum::None, ItemEnum::None},
    {FeedEnum::Water, ItemEnum::Water},
    {FeedEnum::Swill, ItemEnum::Swill},
    {FeedEnum::BetterSwill, ItemEnum::BetterSwill},
    {FeedEnum::BestSwill, ItemEnum::BestSwill},
});
}

ItemEnum ExFeedEnum::GetItemEnum(FeedEnum feed) { return kFeeds[feed].item; }
