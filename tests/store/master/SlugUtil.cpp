/*
 * Checks a slug's body size for each growth speed, and the text that shows its weight.
 */
#include "store/master/SlugUtil.h"

#include <gtest/gtest.h>

TEST(SlugUtil, TheSizeFollowsTheGrowthSpeed)
{
    const int sizes[] = {3, 1, 3, 3, 3, 2, 2, 2, 1, 3};
    for (int growthSpeedId = 0; growthSpeedId < 10; ++growthSpeedId)
        EXPECT_EQ(SlugUtil::GetBodySizeId(growthSpeedId), sizes[growthSpeedId]) << growthSpeedId;
}

TEST(SlugUtil, WeightIsToldWithItsDistanceFromTheBest)
{
    // The best weight is weight minus difference, and the step moves the weight: 400 + 5 = 405,
    // which is 15 above 390. The last two cases meet a limit: 570 is shown as 550, 10 above 540,
    // and 340 is shown as 350, 10 above 340.
    const struct { int weight, difference; bool isToRed; int step; std::string text; } cases[] = {
        {400, 0, false, 0, "400kg(±0)"},
        {400, 10, false, 5, "405kg(+15)"},
        {400, 10, false, -17, "383kg(-7)"},
        {560, 20, false, 10, "550kg(+10)"},
        {340, 0, true, 0, "350kg(<color=#d03f3d>+10</color>)"},
    };
    for (const auto& [weight, difference, isToRed, step, text] : cases)
        EXPECT_EQ(SlugUtil::GetWeightText(weight, difference, isToRed, step), text);
}
