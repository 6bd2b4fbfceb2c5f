/*
 * Tests how a field is put together and judged: what the course does to abilities, how good the
 * rivals are, who rides and which odds follow. Runners::Make takes the race and the own slug and
 * returns the whole field, in which isPlayers marks the own slug. Chance plays a part, so several
 * tests add up many fields or draws and compare the sums with a margin. Tables and rules come from
 * one shared World.
 */
#include "rules/Runners.h"

#include <gtest/gtest.h>

#include <functional>
#include <set>

#include "data/World.h"

namespace server {
namespace {
const World& TheWorld()
{
    // Loaded at the first call and kept for all tests. A test that needs another balance has to
    // change a copy.
    static const World world{ASSETS, RULES};
    return world;
}

// The field must hold a slug of the player, as the search result is used without a check for the
// end.
const Entrant& Own(const std::vector<Entrant>& field) { return *std::ranges::find(field, true, &Entrant::isPlayers); }

int MeanOfRivals(const RaceCard& card, int fame)
{
    constexpr int kFields = 20;
    int sum = 0;
    // The empty own slug counts in the sum and in kSize. It does so in each mean alike, so only
    // comparisons of means tell something.
    for (int i = 0; i < kFields; ++i)
        for (const Entrant& entrant : Runners::Make({TheWorld(), card, 1, fame}, {}))
            sum += entrant.spirit;
    return sum / (kFields * static_cast<int>(Runners::kSize));
}

bool MayRun(const Entrant& rival, const RaceCard& card)
{
    const AgeCondition& ages = TheWorld().master.ageConditions.Get(card.ageConditionId);
    // Rivals count their age in years, the conditions in months, with both ends included: an age
    // of 3 is tested as 36.
    return (card.sex == Sex::None || card.sex == rival.sex) && 12 * rival.age >= ages.from && 12 * rival.age <= ages.to;
}
}

TEST(Runners, TheCourseAsksForMoreThanSpeed)
{
    World world = TheWorld();
    Balance& balance = world.balance;
    balance.raceAbility = 100;
    balance.sprintPercent = 60;
    balance.groundTenths = balance.turnTenths = 5;
    // In the second case speed is 50 + 100 + 60 % of (100 - 50) = 180. Too little power costs 22
    // points on very soft ground, too little dexterity 7 in tight turns; the fourth and last cases
    // show that the other ability does not matter there.
    const struct { int courseId, going, power, dexterity, speed, stamina; } cases[] = {
        {908, 1, 0, 0, 150, 150},   // 2,400 metres on firm ground
        {901, 1, 0, 0, 180, 150},   // 1,000 metres: 60 % of the difference to the acceleration is added
        {908, 4, 0, 15, 128, 128},  // very soft ground
        {908, 4, 15, 0, 150, 150},
        {206, 1, 15, 1, 143, 143},  // tight turns
        {206, 1, 0, 15, 150, 150},
    };
    for (const auto& [courseId, going, power, dexterity, speed, stamina] : cases) {
        const RaceCard card{.racerClass = RacerClass::ENTRY_CLASS, .racecourseId = courseId, .ageConditionId = 5};
        const Entrant own{.speed = 50, .stamina = 50, .acceleration = 100, .spirit = 50, .power = power,
                          .dexterity = dexterity, .isPlayers = true};
        const auto field = Runners::Make({world, card, going}, own);
        EXPECT_EQ(Own(field).speed, speed) << courseId << ", " << going;
        EXPECT_EQ(Own(field).stamina, stamina) << courseId << ", " << going;
        // All abilities lose the same number of points: where stamina falls from 150 to 128,
        // acceleration falls from 200 to 178.
        EXPECT_EQ(Own(field).acceleration, stamina + 50) << "the ground suggests no other strategy";
    }
}

TEST(Runners, ASleepyheadStartsLateMoreOften)
{
    const auto lateOf = [](const std::vector<int>& skills) {
        int late = 0;
        for (int i = 0; i < 2000; ++i) late += Runners::Enter({}, 1, 3, skills).isLateStart;
        return late;
    };
    const int usual = lateOf({});
    EXPECT_GT(usual, 0);
    // With 100 late starts among the others, the sleepyhead needs at least 151.
    EXPECT_GT(lateOf({14}), 3 * usual / 2);
}

TEST(Runners, TheCrowdSeesWhatSpeaksAgainstASlug)
{
    constexpr int kCommon = 100;
    const Entrant sound{.condition = 11};
    // Each differs from the sound slug in one point. Both 470 and 430 must be worse than the
    // default weight.
    const Entrant worse[] = {{.condition = 3}, {.weight = 470, .condition = 11}, {.weight = 430, .condition = 11},
                             {.condition = 11, .misfit = 20}};
    for (const Entrant& entrant : worse) EXPECT_LT(entrant.Strength(kCommon), sound.Strength(kCommon));
    // The extra parentheses keep the macro from splitting its argument at the comma inside the
    // braces.
    EXPECT_GT((Entrant{.condition = 11, .strategy = 1}.Strength(kCommon)), sound.Strength(kCommon));
}

TEST(Runners, AmongTheBestSoManyPointsDecideLess)
{
    const RaceCard card{.racecourseId = 908};
    const auto oddsOfLeader = [&](int ability) {
        std::vector<Entrant> field;
        // The leader is 8 points ahead each time, 38 to 30 or 158 to 150, but must have the lower
        // odds in the weaker field.
        for (const int points : {ability + 8, ability, ability})
            field.push_back({.speed = points, .stamina = points, .spirit = points, .distance = 8});
        Runners::SetOdds(TheWorld(), card, field);
        return field.front().oddsTimesTen;
    };
    EXPECT_LT(oddsOfLeader(30), oddsOfLeader(150));
}

TEST(Runners, RivalsSuitTheCourseAndCanWin)
{
    constexpr int kShortest = 1200, kLongest = 2600;  // few slugs suit shorter or longer races
    constexpr int kMostSuit = 6;
    int races = 0, openRaces = 0;
    for (const RaceCard& card : TheWorld().master.raceCards) {
        const int metres = TheWorld().master.racecourses.Get(card.racecourseId).distance;
        if (card.racerClass == RacerClass::None || metres < kShortest || metres > kLongest) continue;
        auto field = Runners::Make({TheWorld(), card}, {.isPlayers = true});
        std::erase_if(field, std::mem_fn(&Entrant::isPlayers));
        EXPECT_TRUE(std::ranges::all_of(field, [&](const Entrant& rival) { return MayRun(rival, card); })) << card.id;
        EXPECT_GE(std::ranges::count(field, 0, &Entrant::misfit), kMostSuit) << card.id;
        ++races;
        // Odds are stored times ten, so a race is open if even the greatest outsider among the
        // rivals stands below 900.
        openRaces += std::ranges::max(field, {}, &Entrant::oddsTimesTen).oddsTimesTen < 9000;
    }
    EXPECT_GT(openRaces, races * 3 / 4);
}

TEST(Runners, EveryJockeyRidesOneSlug)
{
    const RaceCard card{.racerClass = RacerClass::HIGHEST_CLASS, .racecourseId = 908, .ageConditionId = 3};
    std::set<int> jockeys;
    for (const Entrant& entrant : Runners::Make({TheWorld(), card}, {.jockeyId = 2}))
        jockeys.insert(entrant.jockeyId);
    // As many jockeys as slugs means that no rival got jockey 2, who rides the own slug, nor
    // shares one with another rival.
    EXPECT_EQ(jockeys.size(), Runners::kSize);
}

TEST(Runners, FameAndPrizesBringBetterRivals)
{
    RaceCard card{.racerClass = RacerClass::HIGHEST_CLASS, .grade = Grade::G1, .racecourseId = 908, .ageConditionId = 3};
    constexpr int kWins = 300;
    const int usual = MeanOfRivals(card, 0), famous = MeanOfRivals(card, kWins);
    EXPECT_GT(famous, usual + 30);
    card.prizes[0] = 150'000;
    EXPECT_GT(MeanOfRivals(card, 0), usual + 10);
    card.grade = Grade::None;
    card.racerClass = RacerClass::ENTRY_CLASS;
    // The prize set above is still on the card, but in both means, so their difference shows the
    // fame alone.
    const int humble = MeanOfRivals(card, 0), proud = MeanOfRivals(card, kWins);
    EXPECT_GT(proud, humble + 10);
    EXPECT_LT(proud - humble, famous - usual);  // fame counts less in lower classes
}

TEST(Runners, AYoungFarmHasAChanceWithAWeakSlug)
{
    const Balance& balance = TheWorld().balance;
    const RaceCard card{.racerClass = RacerClass::ENTRY_CLASS, .racecourseId = 908, .ageConditionId = 5};
    const Entrant own{.speed = 25, .stamina = 25, .acceleration = 25, .spirit = 25, .condition = 11, .isPlayers = true};
    const auto odds = [&](Runners::Openness openness) {
        constexpr int kFields = 20;  // a single field may be weak by chance
        int sum = 0;
        for (int i = 0; i < kFields; ++i)
            sum += Own(Runners::Make({TheWorld(), card, 1, 0, openness}, own)).oddsTimesTen;
        return sum;
    };
    // Higher odds mean a smaller chance. Both sums cover the same number of fields, so they
    // compare like means.
    EXPECT_GT(odds({}), 3 * odds({balance.evenPercent, balance.headStart}));
}

TEST(Runners, WhoWantsToLeadStartsInside)
{
    const RaceCard card{.racerClass = RacerClass::ENTRY_CLASS, .racecourseId = 908, .ageConditionId = 5};
    const Entrant leader{.speed = 50, .isPlayers = true}, follower{.stamina = 50, .spirit = 50, .isPlayers = true};
    for (const Entrant& own : {leader, follower}) {
        const auto field = Runners::Make({TheWorld(), card, 1, 0}, own);
        EXPECT_TRUE(std::ranges::is_sorted(field, {}, &Entrant::strategy));
        EXPECT_EQ(Own(field).strategy, own.BestStrategy());
    }
}
}
