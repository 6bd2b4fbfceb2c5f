#include "care/TrainingAdvice.h"

#include <gtest/gtest.h>

TEST(TrainingAdvice, TrainsWhatIsWorstAsHardAsTheWeightAllows)
{
    using Course = TrainingCourseMaterialEnum;
    using Partner = TrainingTreatmentEnum;
    using Effort = TrainingTypeEnum;
    constexpr Rules::Abilities kFar{255, 255, 255, 255};
    const struct { TrainingAdvice::Slug slug; TrainingAdvice advice; } cases[] = {
        {{{50, 40, 60, 30}, kFar, 0, 60}, {Course::Soil, Partner::Rival, Effort::Hard}},  // spirit grows beside a rival, on the course of the second worst
        {{{30, 40, 60, 50}, kFar, -2, 0}, {Course::Concrete, Partner::Solo, Effort::Easy}},
        {{{30, 40, 60, 50}, kFar, 3, 0}, {Course::Concrete, Partner::Solo, Effort::Hard}},
        {{{30, 40, 60, 50}, kFar, 3, 61}, {Course::Concrete, Partner::Solo, Effort::Easy}},
        {{{30, 40, 60, 50}, kFar, 4, 0}, {Course::Groove, Partner::Solo, Effort::Easy}},
        {{{30, 40, 60, 50}, {30, 99, 99, 99}, 0, 0}, {Course::Soil, Partner::Solo, Effort::Hard}},  // it learns no more speed
        {{{50, 40, 60, 30}, {99, 40, 99, 99}, 0, 0}, {Course::Concrete, Partner::Rival, Effort::Hard}},
        {{{30, 40, 60, 50}, {30, 40, 60, 50}, 0, 0}, {Course::Concrete, Partner::Solo, Effort::Hard}},
    };
    for (const auto& [slug, advice] : cases) EXPECT_EQ(TrainingAdvice::For(slug), advice) << slug.overweight;
}
