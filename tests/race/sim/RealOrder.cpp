/*
 * Checks that a margin of 0 to the one in front shares its place, and that the next place counts
 * everyone before: 1, 1, 1, 4.
 */
#include "race/sim/RealOrder.h"

#include <gmock/gmock.h>

TEST(RealOrder, WhoArrivesTogetherSharesAPlace)
{
    const struct { std::vector<float> margins; std::vector<int> realOrder; } cases[] = {
        {{0, 1, 0.5f, 0, 0, 2}, {1, 2, 3, 3, 3, 6}},
        {{0, 0, 0, 0.1f}, {1, 1, 1, 4}},
        {{0}, {1}},
        {{}, {}},
    };
    for (const auto& [margins, realOrder] : cases) EXPECT_EQ(CalculateRealOrder(margins), realOrder);
}
