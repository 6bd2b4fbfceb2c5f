/*
 * Checks a weighted draw from a dictionary with a fixed seed.
 */
#include "data/ProbabilityCalclator.h"

#include <gtest/gtest.h>

TEST(ProbabilityCalclator, EachKeyHasTheChanceOfItsWeight)
{
    Random::Seed(1);
    int often = 0;
    for (int i = 0; i < 10000; ++i)
        often += ProbabilityCalclator::DetermineFromDict<int>({{1, 0}, {2, 10}, {3, 90}}) == 3;
    // The spread is about 30 draws, so 150 leaves ample room.
    EXPECT_NEAR(often, 9000, 150);
    // Without any weight the first key is taken.
    EXPECT_EQ(ProbabilityCalclator::DetermineFromDict<int>({{5, 0}, {6, 0}}), 5);
}
