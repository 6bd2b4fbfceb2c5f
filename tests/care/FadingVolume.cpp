/*
 * Checks that the volume holds for a while, then fades evenly to silence.
 */
#include "care/FadingVolume.h"

#include <gtest/gtest.h>

TEST(FadingVolume, FallsSilentAfterAWhile)
{
    // Count 27 is 12 past the 15, so 1 - 12 * 0.08 = 0.04; at 28 the result would be negative and
    // stays 0.
    const struct { int count; float volume; } cases[] = {{0, 1}, {15, 1}, {16, 0.92f}, {27, 0.04f}, {28, 0}, {500, 0}};
    for (const auto& [count, volume] : cases) EXPECT_NEAR(FadingVolume(count, 15, 0.08f), volume, 1e-5) << count;
}
