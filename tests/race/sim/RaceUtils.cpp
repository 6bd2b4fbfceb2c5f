#include "race/sim/RaceUtils.h"

#include <gtest/gtest.h>

#include <cmath>

TEST(RaceUtils, MarginTextsTurnAtTheirBounds)
{
    const struct { float margin; const char* text; } cases[] = {
        {-0.1f, "同着"}, {0, "同着"}, {0.01f, "ツノ"}, {0.8f, "クビ"}, {0.81f, "1/2"}, {2.5f, "１ 1/4"},
        {20, "10"}, {20.01f, "大差"}, {NAN, "大差"},
    };
    for (const auto& [margin, text] : cases) EXPECT_EQ(RaceUtils::CalculateMargin(margin), text) << margin;
}

TEST(RaceUtils, RunningTimesHaveMinutesSecondsAndHundredths)
{
    const struct { float time; const char* text; } cases[] = {
        {0, ""}, {95'432.6f, "01:35:43"}, {61'005, "01:01:00"}, {3'600'000, "00:00:00"}, {INFINITY, ""}, {NAN, ""},
    };
    for (const auto& [time, text] : cases) EXPECT_EQ(RaceUtils::RunningtimeText(time), text) << time;
}

TEST(RaceUtils, TwoGatesShareAFrameFromTheFifthOn)
{
    const struct { int gate, frame; } cases[] = {{-1, 1}, {0, 1}, {1, 1}, {4, 4}, {5, 5}, {6, 5}, {12, 8}, {13, 1}};
    for (const auto& [gate, frame] : cases) EXPECT_EQ(RaceUtils::GetGateFrameNumber(gate), frame) << gate;
}
