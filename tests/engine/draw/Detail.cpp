#include "engine/draw/Detail.h"

#include <gtest/gtest.h>

TEST(Detail, ASlowMachineGetsACoarserWorldUntilItHasRoomAgain)
{
    Detail detail;
    const auto after = [&](int frames, double seconds) {
        float part = 1;
        while (frames-- > 0) part = detail.After(seconds);
        return part;
    };
    EXPECT_EQ(after(10, 0.2), 1);      // a few slow frames, as at the start of a scene
    EXPECT_EQ(after(1200, 0.002), 1);
    EXPECT_LT(after(60, 0.02), 1);
    EXPECT_LT(after(3600, 0.009), 1);  // neither fast nor slow: no change
    EXPECT_GT(after(60 * 60, 0.05), 0.3f);
    EXPECT_EQ(after(180, 0.004), 1);   // fast again
    EXPECT_LT(after(180, 0.05), 0.6f);
    EXPECT_EQ(after(1, 0.0005), 1);    // a simple screen: at once
}
