/*
 * Checks the percentage and training speed that belong to each condition number, including numbers
 * beyond the scale.
 */
#include "framework/enums/ConditionEnum.h"

#include <gtest/gtest.h>

TEST(ConditionEnum, ASlugNearItsPeakTrainsFast)
{
    // Speed does not follow from the percentage: 20 and 25 both give 55, but speeds of 0.7 and 1.
    const struct { int condition, percent; float speed; } cases[] = {
        {0, 50, 1},     {1, 50, 0.7f},  {4, 65, 0.7f}, {5, 70, 1},     {9, 90, 1.3f},  {11, 100, 1.3f},
        {13, 90, 1.3f}, {14, 85, 1},    {18, 65, 0.7f}, {20, 55, 0.7f}, {25, 55, 1},    {-1, 50, 1},
    };
    for (const auto& [number, percent, speed] : cases) {
        const auto condition = static_cast<ConditionEnum>(number);
        EXPECT_EQ(ExConditionEnum::GetValue(condition), percent) << number;
        EXPECT_EQ(ExTrainingMoveSpeedEnum::GetTrainingSpeed(condition), speed) << number;
    }
}
