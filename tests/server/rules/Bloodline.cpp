/*
 * Checks how Join builds a foal's pedigree from two parents and how shared ancestors are found in
 * it. The parents come first, then their own parents, sire before broodmare. An ancestor on both
 * sides is listed once, and so are his factors.
 */
#include "rules/Bloodline.h"

#include <gmock/gmock.h>

namespace server {
using testing::ElementsAre;

// The same grandfather on both sides.
TEST(Bloodline, FindsCommonAncestors)
{
    const Bloodline::Parent old{"オオジイ", 1, {3, 7}, {}}, one{"ハハ", 2, {}, {}}, other{"ベツノハハ", 3, {}, {}};
    const Bloodline::Parent sire{"チチ", 1, {}, Bloodline::Join(old, one)};
    const Bloodline::Parent broodmare{"ハハウエ", 1, {}, Bloodline::Join(old, other)};
    const Pedigree foal = Bloodline::Join(sire, broodmare);

    // Three generations make 2 + 4 + 8 names.
    ASSERT_EQ(foal.names.size(), 14u);
    EXPECT_THAT(std::vector(foal.names.begin(), foal.names.begin() + 6),
                ElementsAre("チチ", "ハハウエ", "オオジイ", "ハハ", "オオジイ", "ベツノハハ"));
    EXPECT_THAT(Bloodline::CommonAncestors(foal), ElementsAre("オオジイ"));
    EXPECT_THAT(Bloodline::FactorsOf(foal, {"オオジイ"}), ElementsAre(3, 7));
    EXPECT_THAT(Bloodline::CommonAncestors(Bloodline::Join(sire, {"ヨソモノ", 1, {}, {}})), ElementsAre());
}
}
