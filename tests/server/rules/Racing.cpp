/*
 * Tests what racing does to a farm: the fame that results bring, the entry that ends when its slug
 * leaves, the tutorial's favourite and the gap between a slug and its rivals. Each test has farms
 * of its own in a chosen month. The last two compare averages from Lead, which enters the same
 * slug again and again.
 */
#include "rules/Racing.h"

#include <gtest/gtest.h>

#include "FarmFile.h"
#include "rules/Slugs.h"

namespace server {
TEST(Racing, FameComesFromGradedWinsAndFades)
{
    constexpr int kNow = 300, kWorldCup = 1150, kDebut = 101;
    FarmFile farm(kNow);
    // Only the first win may count: the next is 120 months old and has faded, the third is a
    // second place, the last has no grade.
    const RaceRecord races[] = {{.month = kNow - 119, .raceCardId = kWorldCup, .order = 1},
                                {.month = kNow - 120, .raceCardId = kWorldCup, .order = 1},
                                {.month = kNow - 1, .raceCardId = kWorldCup, .order = 2},
                                {.month = kNow - 1, .raceCardId = kDebut, .order = 1}};
    for (const RaceRecord& race : races) farm.player.records.Add(race);
    EXPECT_EQ(Racing::Fame(farm.player), 1);
}

TEST(Racing, ASlugThatLeavesCancelsItsEnteredRace)
{
    FarmFile farm(300);
    Player& player = farm.player;
    const int other = player.racers.Add({}).id, entered = player.racers.Add({}).id;
    player.TheDiary().heldRacerId = entered;
    player.TheOwner().state = GameState::RaceSelect;
    player.Leave(other);
    EXPECT_EQ(player.TheOwner().state, GameState::RaceSelect);
    player.Leave(entered);
    EXPECT_EQ(player.TheOwner().state, GameState::Normal);  // otherwise no other slug could ever be entered
}

TEST(Racing, InTheTutorialEachSlugIsTheFavourite)
{
    constexpr int kMarch = 2, kDebut = 302, kUnknown = 0;  // farms of earlier versions do not tell which slug it is
    const struct { int chosen, baseRacer; } cases[] = {{1, 1}, {2, 2}, {3, 3}, {2, kUnknown}};
    for (const auto& [chosen, baseRacer] : cases) {
        FarmFile farm(kMarch);
        Player& player = farm.player;
        player.TheOwner().state = GameState::RaceEntered;
        Racer& slug = Slugs::Take(player, player.world.master.racers.Get(chosen), player.world.balance.firstRacerAge);
        slug.racerClass = RacerClass::BEFORE_DEBUT;
        // Set after Take, so that in the last case a slug made from racer 2 does not say so.
        slug.baseRacer = baseRacer;
        Racing::Enter(player, slug.id, kDebut, kApprentice);
        EXPECT_EQ(player.TheDiary().heldPopularity, 1) << chosen << ", " << baseRacer;
    }
}

// How much better a slug with these abilities is than its rivals, on a farm without a win.
double Lead(int month, int raceCardId, int ability)
{
    constexpr int kRaces = 20;
    FarmFile farm(month);
    const PlayerFile::Change all = farm.file.Begin();  // one transaction for all, for speed
    Player& player = farm.player;
    farm.world.balance.rivalSpread = 0;  // all fields are equally strong
    const RaceCard& card = player.world.master.raceCards.Get(raceCardId);
    // Born 45 months before any race, so farms of different ages are compared with slugs of the
    // same age.
    const int own = player.racers.Add({.birthMonth = month - 45, .racerClass = card.racerClass, .condition = 11,
                                       .speed = ability, .stamina = ability, .acceleration = ability,
                                       .spirit = ability, .distance = 8, .flexibility = 20}).id;
    double lead = 0;
    for (int race = 0; race < kRaces; ++race) {
        Racing::Enter(player, own, raceCardId, kApprentice);
        // Adds the own strength and takes away the mean of the rivals: in a field of 5, each of
        // the 4 rivals would count for -1/4.
        for (const Entrant& entrant : Entrants(player))
            lead += entrant.Strength(0) / (entrant.isPlayers ? 1 : 1 - static_cast<double>(Runners::kSize));
        player.rivals.Clear();  // no rival returns in the next race
    }
    return lead / kRaces;
}

TEST(Racing, OnceItIsKnownAFarmMayHopeForG1)
{
    // Months count from January as 0: 46 = 3 * 12 + 10 is the fourth November. Whole years keep
    // the season, so 2 years later is month 70.
    constexpr int kWorldCup = 1150, kFourthNovember = 46, kAbility = 75;
    const double unknown = Lead(kFourthNovember, kWorldCup, kAbility);
    for (const int years : {2, 5, 10})
        EXPECT_GT(Lead(kFourthNovember + 12 * years, kWorldCup, kAbility), unknown) << years;
}

TEST(Racing, AnOldFarmNeitherWinsNorLosesBeforeTheStart)
{
    // On the old farm the weak slug must do better against its rivals than after 7 years, the
    // strong one worse.
    constexpr int kRace = 110, kGrownUp = 84, kOld = 240, kWeak = 25, kStrong = 100;
    const double weak = Lead(kOld, kRace, kWeak), strong = Lead(kOld, kRace, kStrong);
    EXPECT_GT(weak, Lead(kGrownUp, kRace, kWeak));
    EXPECT_LT(strong, Lead(kGrownUp, kRace, kStrong));
    EXPECT_GT(strong, weak) << "breeding pays";
}
}
