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

TEST(Racing, OnceItIsKnownAFarmMayHopeForG1)
{
    constexpr int kWorldCup = 1150, kFourthNovember = 46, kHopeless = 100;
    const auto odds = [=](int month) {
        FarmFile farm(month);
        farm.player.racers.Add({.birthMonth = month - 45, .racerClass = RacerClass::HIGHEST_CLASS, .condition = 11,
                                .speed = 75, .stamina = 75, .acceleration = 75, .spirit = 75, .distance = 8});
        const auto outlooks = Racing::OfThisMonth(farm.player, farm.world.balance);
        return std::ranges::find(outlooks, kWorldCup, &Racing::Outlook::raceCardId)->oddsTimesTen;
    };
    EXPECT_GT(odds(kFourthNovember), kHopeless);
    for (const int years : {2, 5, 10}) EXPECT_LT(odds(kFourthNovember + 12 * years), kHopeless) << years;
}

TEST(Racing, AnOldFarmNeitherWinsNorLosesBeforeTheStart)
{
    const auto outlooks = [](int month, int ability) {
        FarmFile farm(month);
        farm.player.racers.Add({.birthMonth = month - 50, .racerClass = RacerClass::ENTRY_CLASS, .condition = 11,
                                .speed = ability, .stamina = ability, .acceleration = ability, .spirit = ability,
                                .flexibility = 20});
        return Racing::OfThisMonth(farm.player, farm.world.balance);
    };
    constexpr int kGrownUp = 84, kOld = 240, kWeak = 25, kStrong = 70;
    const auto hopeless = outlooks(kGrownUp, kWeak), certain = outlooks(kGrownUp, kStrong);
    const auto weak = outlooks(kOld, kWeak), strong = outlooks(kOld, kStrong);
    ASSERT_FALSE(strong.empty());
    for (std::size_t i = 0; i < strong.size(); ++i) {
        EXPECT_LT(weak[i].oddsTimesTen, hopeless[i].oddsTimesTen) << strong[i].raceCardId;
        EXPECT_GT(strong[i].oddsTimesTen, certain[i].oddsTimesTen) << strong[i].raceCardId;
        EXPECT_LT(strong[i].oddsTimesTen, weak[i].oddsTimesTen) << strong[i].raceCardId << ": breeding pays";
    }
}
