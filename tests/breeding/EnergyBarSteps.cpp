/*
 * Checks how a gain in energy is split into gauge movements, where 100 energy fill the gauge once
 * and a full sweep takes half a second.
 */
#include "breeding/EnergyBarSteps.h"

#include <gtest/gtest.h>

TEST(EnergyBarSteps, FillTheGaugeOnceForEachMating)
{
    // 350 to 420 runs from 0.5 to 1, then from 0 to 0.2. Ending exactly on a full gauge, as 300
    // does, adds an empty step that resets it.
    const struct { int before, after; std::vector<EnergyBarStep> steps; } cases[] = {
        {350, 420, {{0.5f, 1, 0.25f}, {0, 0.2f, 0.1f}}},
        {300, 380, {{0, 0.8f, 0.4f}}},
        {980, 1230, {{0.8f, 1, 0.4f}, {0, 1, 0.5f}, {0, 1, 0.5f}, {0, 0.3f, 0.15f}}},
        {200, 300, {{0, 1, 0.5f}, {0, 0, 0}}},
    };
    for (const auto& [before, after, expected] : cases) {
        const auto steps = EnergyBarSteps(before, after);
        ASSERT_EQ(steps.size(), expected.size()) << before;
        for (std::size_t i = 0; i < steps.size(); ++i) {
            EXPECT_FLOAT_EQ(steps[i].from, expected[i].from) << before << ", " << i;
            EXPECT_FLOAT_EQ(steps[i].to, expected[i].to) << before << ", " << i;
            EXPECT_FLOAT_EQ(steps[i].seconds, expected[i].seconds) << before << ", " << i;
        }
    }
}
