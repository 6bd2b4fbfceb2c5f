#include "rules/Racing.h"

#include <gtest/gtest.h>

#include "FarmFile.h"

TEST(Racing, FameComesFromGradedWinsAndFades)
{
    constexpr int kNow = 300, kWorldCup = 1150, kDebut = 101;
    FarmFile farm(kNow);
    const RaceRecord races[] = {{.month = kNow - 119, .raceCardId = kWorldCup, .order = 1},
                                {.month = kNow - 120, .raceCardId = kWorldCup, .order = 1},
                                {.month = kNow - 1, .raceCardId = kWorldCup, .order = 2},
                                {.month = kNow - 1, .raceCardId = kDebut, .order = 1}};
    for (const RaceRecord& race : races) farm.player.records.Add(race);
    EXPECT_EQ(Racing::Fame(farm.player), 1);
}
