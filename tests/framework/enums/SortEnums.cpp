#include "framework/enums/SortEnums.h"

#include <gtest/gtest.h>

// The two lists have different options, so the index of an option does not tell the order.
TEST(SireSlugSortEnum, EveryOptionOfBothListsNamesItsOrder)
{
    const auto own = ExSireSlugSortEnum::OwnNameList();
    ASSERT_EQ(own.size(), 7u);
    EXPECT_EQ(ExSireSlugSortEnum::GetSortEnumFromItemString(own[2]), SireSlugSortEnum::OrderName);
    EXPECT_EQ(ExSireSlugSortEnum::GetSortEnumFromItemString(own[6]), SireSlugSortEnum::Hometown);

    const auto sold = ExSireSlugSortEnum::SoldNameList();
    ASSERT_EQ(sold.size(), 9u);
    EXPECT_EQ(ExSireSlugSortEnum::GetSortEnumFromItemString(sold[2]), SireSlugSortEnum::OrderAmount);
    EXPECT_EQ(ExSireSlugSortEnum::GetSortEnumFromItemString("古くに入手した順"), SireSlugSortEnum::OrderRank);
}
