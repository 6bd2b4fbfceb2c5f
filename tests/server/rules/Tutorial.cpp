/*
 * Tests how the tutorial treats farms found half-way through it, and which parents it offers.
 * FindNewcomer goes by the owner's state, the month and the classes of the slugs; it keeps or
 * corrects the state, or ends the tutorial and sends letters.
 */
#include "rules/Tutorial.h"

#include <gmock/gmock.h>

#include "FarmFile.h"
#include "rules/Bloodline.h"
#include "rules/Lotteries.h"

namespace server {
using namespace GameState;
using enum RacerClass;

// Earlier versions of the game could leave farms in these states.
TEST(Tutorial, FindsPlayersWhoHaveLeftTheTutorialEarly)
{
    constexpr int kMarch = 2;
    // The last two columns are what must come out. With the state Named, a CHILD changes nothing,
    // while BEFORE_DEBUT leads to InStable. Only farms moved to Normal get letters: 4, 3 or 2.
    const struct { const char* farm; GameStateEnum state; int month; std::vector<RacerClass> slugs; GameStateEnum found; int letters; } cases[] = {
        {"the first slug has its name", Named, kMarch, {CHILD}, Named, 0},
        {"it stands in the stable already", Named, kMarch, {BEFORE_DEBUT}, InStable, 0},
        {"it was sold", Named, kMarch, {}, Normal, 4},
        {"two months have passed", Named, kMarch + 2, {CHILD}, Normal, 3},
        {"the first race is entered", RaceEntered, kMarch, {BEFORE_DEBUT}, RaceEntered, 0},
        {"the season for mating is over", SireDrawn, kMarch + 3, {NO_VICTORY, SALE_BROODMARE, SALE_SIRE}, Normal, 2},
        {"it is on", SireDrawn, kMarch + 1, {NO_VICTORY, SALE_BROODMARE, SALE_SIRE}, SireDrawn, 0},
        {"all is over", Normal, kMarch + 40, {HIGH_CLASS}, Normal, 0},
    };
    for (const auto& [farm, state, month, slugs, found, letters] : cases) {
        FarmFile file(month);
        file.player.TheOwner().state = state;
        // In March this gives 2 - 30 = -28: births before the farm's first month are negative.
        for (const RacerClass slug : slugs) file.player.racers.Add({.birthMonth = month - 30, .racerClass = slug});
        Tutorial::FindNewcomer(file.player);
        EXPECT_EQ(file.player.TheOwner().state, found) << farm;
        EXPECT_EQ(std::ranges::distance(file.player.inbox.All()), letters) << farm;
    }
}

// Otherwise the farmer would warn of the pair that the tutorial demands.
TEST(Tutorial, TheFirstParentsAreStrangers)
{
    const FarmFile farm(0);
    const Master& master = farm.world.master;
    const auto parent = [&](const BaseRacer& racer) {
        return Bloodline::Parent{.name = racer.name, .pedigree = Bloodline::OfBaseRacer(master, racer)};
    };
    const BaseRacer& broodmare = master.racers.Get(Tutorial::kFirstBroodmare);
    const auto& odds = Lotteries::Find(farm.world, Lotteries::kTutorial).odds;
    for (const BaseRacer& racer : master.racers) {
        // Rarities count from 1, so rarity 3 looks at odds.at(2). A sire with odds of 0 cannot be
        // drawn and may be a relative.
        if (racer.racerClass != RacerClass::SALE_SIRE || odds.at(static_cast<std::size_t>(racer.rarity) - 1) == 0) continue;
        EXPECT_TRUE(Bloodline::CommonAncestors(Bloodline::Join(parent(racer), parent(broodmare))).empty()) << racer.name;
    }
}
}
