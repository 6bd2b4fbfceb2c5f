/*
 * Checks which course, partner and effort are advised for four abilities and the overweight.
 */
#include "care/TrainingAdvice.h"

#include <gtest/gtest.h>

TEST(TrainingAdvice, TrainsWhatIsWorstAsHardAsTheWeightAllows)
{
    using Course = TrainingCourseMaterialEnum;
    using Partner = TrainingTreatmentEnum;
    using Effort = TrainingTypeEnum;
    // In the last three cases the first ability is the worst, so the weight alone makes the
    // difference: easy at -2, hard at 3, and at 4 the groove takes the place of the concrete.
    const struct { TrainingAdvice::Slug slug; TrainingAdvice advice; } cases[] = {
        {{50, 40, 60, 30, 0}, {Course::Soil, Partner::Rival, Effort::Hard}},  // spirit grows beside a rival, on the course of the second worst
        {{30, 40, 60, 50, -2}, {Course::Concrete, Partner::Solo, Effort::Easy}},
        {{30, 40, 60, 50, 3}, {Course::Concrete, Partner::Solo, Effort::Hard}},
        {{30, 40, 60, 50, 4}, {Course::Groove, Partner::Solo, Effort::Easy}},
    };
    for (const auto& [slug, advice] : cases) EXPECT_EQ(TrainingAdvice::For(slug), advice) << slug.overweight;
}
