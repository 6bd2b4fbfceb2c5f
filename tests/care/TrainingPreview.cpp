/*
 * Checks the rank and both ends of the bar that announce what a training would bring.
 */
#include "care/TrainingPreview.h"

#include <gtest/gtest.h>

TEST(TrainingPreview, ANewRankBeginsAtTheStartOfItsScale)
{
    // 25 + 10 = 35 enters D+, which begins at 30, so the bar starts at 0 and ends at 5 / 19. 100 +
    // 20 stops at the limit of 105, which is 15 above the start of B.
    const struct { int value, limit, step; TrainingPreview preview; } cases[] = {
        {25, 255, 10, {RarityEnum::DPlus, 0, 5 / 19.0f}},
        {100, 105, 20, {RarityEnum::B, 10 / 19.0f, 15 / 19.0f}},
        {100, 105, 0, {RarityEnum::B, 10 / 19.0f, 10 / 19.0f}},
    };
    for (const auto& [value, limit, step, preview] : cases) {
        const auto now = TrainingPreview::Of(value, limit, step);
        // The fractions below are compared exactly, without a tolerance.
        EXPECT_EQ(now.rank, preview.rank);
        EXPECT_EQ(now.before, preview.before);
        EXPECT_EQ(now.after, preview.after);
    }
}
