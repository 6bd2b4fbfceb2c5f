/*
 * Checks the farmer's advice on matings and the colours of a foal. Foresee turns the limits and
 * distances of two parents into the id of a message, Recommend picks a sire or throws a Refusal
 * with the reason, and Mate makes the foal. Recommend finds sires among the player's racers and
 * kinship in his pedigrees, so the tests add those rows first.
 */
#include "rules/Breeding.h"

#include <gtest/gtest.h>

#include <fstream>

#include "FarmFile.h"

namespace server {
TEST(Breeding, TheFarmerSaysHowGoodAFoalWillBeAndHowFarItWillRun)
{
    FarmFile farm(39);
    std::ifstream file(ASSETS "/Words/CommentaryMessage.csv");
    const std::string words(std::istreambuf_iterator<char>(file), {});

    constexpr int kSprinter = 1, kMiler = 4, kStayer = 8;
    // The broodmare's limits stay at 100, so the sire's limit decides the last digit but one: 200
    // gives 1, 120 gives 2 and 80 gives 3. The distances decide the last digit. Sprinter and
    // stayer, 1 and 8, have a mean of 4.5 and end in 3, like two milers.
    const struct { int limit, sire, broodmare; const char* verdict; } cases[] = {
        {200, kSprinter, kSprinter, "040201011"}, {200, kSprinter, kMiler, "040201012"},
        {120, kMiler, kMiler, "040201023"},       {120, kStayer, kMiler, "040201024"},
        {80, kSprinter, kStayer, "040201033"},    {80, kStayer, kStayer, "040201034"},
    };
    for (const auto& [limit, sireDistance, broodmareDistance, verdict] : cases) {
        const Racer sire{.speedLimit = limit, .staminaLimit = limit, .accelerationLimit = limit, .spiritLimit = limit,
                         .distance = sireDistance};
        const Racer broodmare{.birthMonth = -20, .speedLimit = 100, .staminaLimit = 100, .accelerationLimit = 100,
                              .spiritLimit = 100, .distance = broodmareDistance};
        EXPECT_EQ(Breeding::Foresee(farm.player, sire, broodmare).messageId, verdict);
        // The line break and the comma make sure that the id is the whole first column of a row.
        EXPECT_NE(words.find(std::string("\n") + verdict + ','), words.npos) << verdict;
    }
}

TEST(Breeding, TheFarmerProposesRelatedBloodOnlyWhenThereIsNoOther)
{
    FarmFile farm(39);
    const Racer broodmare{.id = 1, .name = "ハハ", .birthMonth = -20};
    farm.player.pedigrees.Add({.id = broodmare.id, .names = {"チチ", "ソボ"}, .hometowns = {1, 1},
                               .factors = {0, 0, 0, 0}});

    const auto add = [&](int id, const char* name, int limit) {
        farm.player.racers.Add({.id = id, .name = name, .racerClass = RacerClass::SIRE,
                                .energy = farm.world.balance.matingEnergy, .speedLimit = limit});
    };
    // Her own father has twice the stranger's limit, so a choice by ability alone would take him.
    add(2, "チチ", 200);
    add(3, "ヨソモノ", 100);
    EXPECT_EQ(Breeding::Recommend(farm.player, broodmare).id, 3);

    farm.player.racers.Get(3, Why::NoSire).energy = 0;
    EXPECT_EQ(Breeding::Recommend(farm.player, broodmare).id, 2);
}

// He asks for energy only if it helps: her brother may not be the father, however rested he is.
TEST(Breeding, TheFarmerSaysWhyHeProposesNobody)
{
    FarmFile farm(39);
    const Racer broodmare{.id = 1, .name = "アネ", .birthMonth = -20};
    for (const int id : {1, 2})
        farm.player.pedigrees.Add({.id = id, .names = {"チチ", "ハハ", "ソフ"}, .hometowns = {1, 1, 1},
                                   .factors = {0, 0, 0, 0, 0, 0}});
    // A proposal comes back as text too, so a failure shows whom he chose. A Refusal other than
    // SireIsTired counts as related.
    const auto whyNone = [&] {
        try {
            return "proposes " + Breeding::Recommend(farm.player, broodmare).name;
        } catch (const Refusal& refusal) {
            return std::string(refusal.why == Why::SireIsTired ? "tired" : "related");
        }
    };
    farm.player.racers.Add({.id = 2, .name = "オトウト", .racerClass = RacerClass::SIRE, .energy = 1000});
    EXPECT_EQ(whyNone(), "related");
    // Rest would help now, since the stranger is no relative, so the reason changes although the
    // brother is still there.
    farm.player.racers.Add({.id = 3, .name = "ヨソモノ", .racerClass = RacerClass::SIRE, .energy = 0});
    EXPECT_EQ(whyNone(), "tired");
}

TEST(Breeding, AFoalHasAColorOfEach)
{
    FarmFile farm(39);
    // Each parent has the same colour twice, so it makes no difference which of the two is passed
    // on.
    farm.player.racers.Add({.id = 1, .racerClass = RacerClass::SIRE, .energy = 100, .looks = {.color1 = 2, .color2 = 2}});
    farm.player.racers.Add({.id = 2, .birthMonth = -20, .racerClass = RacerClass::BROODMARE, .looks = {.color1 = 3, .color2 = 3}});
    const Looks foal = Breeding::Mate(farm.player, 1, 2, 0).looks;
    EXPECT_EQ(foal.color1, 2);
    EXPECT_EQ(foal.color2, 3);
}
}
