/*
 * Checks what training and time do to a slug. Apply adds an effect within the limits, Train tires
 * the slug and marks it as trained, and PassMonth moves its form, its growth and that mark on by a
 * month. NaturalPercent and StableAge read the growth curve by itself, from a small table made for
 * the test.
 */
#include "rules/Care.h"

#include <gtest/gtest.h>

#include "FarmFile.h"

namespace server {
TEST(Care, AnEffectStopsAtTheLimits)
{
    Racer racer{.weight = 540, .condition = 19, .exhaustion = 5, .speed = 45, .stamina = 50, .speedLimit = 50,
                .staminaLimit = 40};
    // 45 + 10 is cut to 50, 5 - 20 to 0 and 540 + 20 to 550, while 19 + 2 goes past 20 and comes
    // round to 1.
    Care::Apply({.speed = 10, .stamina = 4, .exhaustion = -20, .weight = 20, .condition = 2}, racer);
    EXPECT_EQ(racer.speed, 50);
    EXPECT_EQ(racer.stamina, 50);  // a value that is above its limit stays
    EXPECT_EQ(racer.exhaustion, 0);
    EXPECT_EQ(racer.weight, 550);
    EXPECT_EQ(racer.condition, 1);  // the form is a cycle of 20 steps
}

TEST(Care, AWeakSlugTiresMore)
{
    // Constitution is a code and not a scale: 2 takes one off the 11, and 3 adds one.
    for (const auto& [constitution, exhaustion] : {std::pair(1, 11), {2, 10}, {3, 12}}) {
        Racer racer{.constitution = constitution};
        Care::Train({.exhaustion = 11}, 1, 0, racer);
        EXPECT_EQ(racer.exhaustion, exhaustion) << constitution;
    }
}

TEST(Care, WhoHasTrainedForTwoMonthsOnlyRacesInTheNext)
{
    constexpr int kNow = 20;
    const FarmFile farm(kNow);
    Racer racer{.racerClass = RacerClass::ENTRY_CLASS};
    Care::Train({}, 2, kNow, racer);
    // Training for two months in month 20 also fills month 21, so the mark falls in month 22. The
    // same racer passes through both.
    for (const auto& [month, isTrained] : {std::pair(kNow + 1, true), {kNow + 2, false}}) {
        Care::PassMonth(farm.world, month, racer);
        EXPECT_EQ(racer.isTrained, isTrained) << month;
        EXPECT_FALSE(racer.isRaced) << month;
    }
}

TEST(Care, LowFormPassesTwiceAsFast)
{
    const FarmFile farm(20);
    // Form 20 also takes two steps and goes round the end of the cycle: 20, 1, 2.
    for (const auto& [before, after] : {std::pair(3, 5), {7, 8}, {20, 2}}) {
        Racer racer{.racerClass = RacerClass::ENTRY_CLASS, .condition = before};
        Care::PassMonth(farm.world, 20, racer);
        EXPECT_EQ(racer.condition, after) << before;
    }
}

TEST(Care, GrowthFollowsItsCurve)
{
    MasterTable<GrowthPoint> growth;
    // A point holds id, curve, age and percent. Age 10 lies halfway between 10 and 50 percent and
    // gives 30; after the last point the value stays. The fourth point is of another curve and
    // must not count.
    for (const GrowthPoint& point : {GrowthPoint{1, 1, 0, 10}, {2, 1, 20, 50}, {3, 1, 40, 30}, {4, 2, 10, 99}})
        growth.push_back(point);
    const struct { int age, percent; } cases[] = {{0, 10}, {10, 30}, {20, 50}, {30, 40}, {40, 30}, {99, 30}};
    for (const auto& [age, percent] : cases) EXPECT_EQ(Care::NaturalPercent(growth, 1, age), percent) << age;
    EXPECT_EQ(Care::StableAge(growth, 1), 20);
}

TEST(Care, WhatAFoalLearnsInItsFirstYearComesOnTopOfItsGrowth)
{
    constexpr int kLearnt = 10, kTraining = 3;
    const FarmFile farm(0);
    Racer idle{.racerClass = RacerClass::CHILD, .speed = 10, .speedLimit = 200}, eager = idle;
    for (int month = 1; month < kYear; ++month) {
        // If growth set the speed from the age alone, these 10 would be lost in a later month.
        if (month == kTraining) eager.speed += kLearnt;
        for (Racer* const foal : {&idle, &eager}) Care::PassMonth(farm.world, month, *foal);
    }
    EXPECT_EQ(eager.speed, idle.speed + kLearnt);
}
}
