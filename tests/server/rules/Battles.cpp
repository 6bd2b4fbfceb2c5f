/*
 * Checks contests between slugs: who fills the field, who is refused, when a race starts, what a
 * result counts and when a player gets back what he paid. ContestTest gives each test a new farm
 * in month 100 with one slug entered. Several tests go through its helper Open, which calls
 * Battles::Open and reads the row texts back into Entrants; the others call Battles directly. A
 * refusal arrives as an exception that carries its Why.
 */
#include "rules/Battles.h"

#include <gtest/gtest.h>

#include <algorithm>
#include <fstream>
#include <regex>

#include "FarmFile.h"
#include "rules/Runners.h"

namespace server {
namespace {
// The player's slug is a golden female of two years, rank S, ridden by the apprentice.
struct ContestTest : testing::Test {
    FarmFile farm{100};
    BattleRacer& own = farm.player.battleRacers.Add(
        {.racerId = 7, .slot = 2, .age = 2,
         .racer = {.rarity = 9, .sex = Sex::Female, .looks = {.color1 = 7, .color2 = 7}}});

    // A wish without a course gets course 101, so a test names only what it is about. The player's
    // own slug comes first in the result, which is why WhoHasRiddenItMostRidesIt can read front().
    std::vector<Entrant> Open(Battle wish)
    {
        if (wish.racecourseId == 0) wish.racecourseId = 101;
        std::vector<Entrant> field;
        for (const std::string& member : Battles::Open(farm.player, own, wish, 100).members)
            RowText::Read(member, field.emplace_back());
        return field;
    }
};
}

TEST_F(ContestTest, AllWhoRunAreAsTheHostWantsThem)
{
    // A wish has numbers of its own: sex 2 asks for females and age 1 for slugs of two years. The
    // player's slug meets all five demands, or Open would throw.
    const auto field = Open({.sex = 2, .age = 1, .rank = 9, .color = 7, .jockey = 1});
    ASSERT_EQ(field.size(), 12u);
    for (const Entrant& entrant : field) {
        EXPECT_EQ(entrant.sex, Sex::Female) << entrant.name;
        EXPECT_EQ(entrant.age, 2) << entrant.name;
        EXPECT_EQ(entrant.looks.color1 + entrant.looks.color2, 14) << entrant.name;
        EXPECT_EQ(entrant.jockeyId, 1) << entrant.name;
    }
}

// The screen where the number is typed lists some neighbours, for players without a browser.
TEST_F(ContestTest, ThePageTellsTheNumbersOfNeighbours)
{
    std::ifstream file(ASSETS "/Prefabs/UI/Canvas - BattleMain.xml");
    const std::string page(std::istreambuf_iterator<char>(file), {});
    const std::regex told(">([^<>]+)</text>\\s*<text [^>]*>([0-9]{8})<");
    std::sregex_iterator found(page.begin(), page.end(), told), end;
    // Without this, a page that no longer fits the pattern would pass, since the loop would have
    // nothing to check.
    EXPECT_NE(found, end);
    for (; found != end; ++found) {
        const auto host = std::ranges::find(farm.world.neighbours, found->str(1), &Neighbour::name);
        // The test must stop here if the name is unknown, for the next line reads through host.
        ASSERT_NE(host, farm.world.neighbours.end()) << found->str(1);
        EXPECT_EQ(std::to_string(host->battleId), found->str(2)) << host->name;
    }
}

TEST_F(ContestTest, WhoHasRiddenItMostRidesIt)
{
    // The nine races belong to slug 8 and do not count for slug 7, whose jockey 5 leads with 4
    // races against 3 and 2.
    for (const auto& [slug, jockey, races] : {std::tuple{7, 3, 2}, {7, 5, 4}, {7, 1, 3}, {8, 2, 9}})
        farm.player.jockeys.Add({.racerId = slug, .jockeyId = jockey, .races = races});
    EXPECT_EQ(Open({.jockey = 1}).front().jockeyId, 1);  // the host demands the apprentice
    EXPECT_EQ(Open({}).front().jockeyId, 5);
}

TEST_F(ContestTest, NobodyBearsTheNameOfAKnownRival)
{
    // Rivals take all the names in the master data, so a field that used those names unchecked
    // would fail.
    for (const BaseRacer& racer : farm.world.master.racers) farm.player.rivals.Add({.name = racer.name});
    for (const Entrant& entrant : Open({}))
        EXPECT_FALSE(farm.player.rivals.FindWhere([&](const Rival& rival) { return rival.name == entrant.name; }))
            << entrant.name;
}

TEST_F(ContestTest, WhoeverDoesNotFitIsToldWhy)
{
    // Each wish asks for one thing that the slug lacks and leaves the rest open, so there is just
    // one reason to refuse it.
    const struct { Battle wish; Why why; } cases[] = {
        {{.sex = 1}, Why::WrongSex}, {{.sex = 3}, Why::WrongSex}, {{.age = 2}, Why::WrongBattleAge},
        {{.age = 4}, Why::WrongBattleAge}, {{.rank = 8}, Why::WrongRank}, {{.color = 2}, Why::WrongColor},
    };
    for (const auto& [wish, why] : cases) {
        try {
            Open(wish);
            ADD_FAILURE() << "lets it in, and should say " << static_cast<int>(why);
        } catch (const Refusal& refusal) {
            EXPECT_EQ(refusal.why, why);
        }
    }
}

TEST_F(ContestTest, WhoeverPaidForABattleThatCannotStartGetsItBackOnce)
{
    // Counts the letters after two calls for a single battle, so 1 means that the second call gave
    // nothing more. Clearing both tables keeps the cases apart.
    const auto letters = [&](const std::string& host, int racerId, bool hasResult) {
        farm.player.inbox.Clear();
        farm.player.battles.Clear();
        farm.player.battles.Add({.battleRacerId = racerId, .hasResult = hasResult, .hostName = host});
        Battles::GiveBackLost(farm.player);
        Battles::GiveBackLost(farm.player);
        return farm.player.inbox.All().size();
    };
    const std::string owner = farm.player.TheOwner().name;
    // The fixture enters one slug, so the next id belongs to no entry.
    const int gone = own.id + 1;
    // The letter comes if the player is the host, his entry is gone and there is no result. Each
    // case below changes one of these three.
    EXPECT_EQ(letters(owner, gone, false), 1u);
    EXPECT_EQ(letters(owner, gone, true), 0u);
    EXPECT_EQ(letters(owner, own.id, false), 0u);
    EXPECT_EQ(letters("きのこ坂ルミ", gone, false), 0u);
}

TEST_F(ContestTest, ASlugWithTwoSlotsKeepsAllItsRaces)
{
    const Racer& slug = farm.player.racers.Add({.id = own.racerId});
    // A battle names the entry and not the slug, so both entries must lead Finish to the same
    // Racer row.
    const int again = farm.player.battleRacers.Add({.racerId = own.racerId, .slot = 7}).id;
    for (const int entry : {own.id, again}) {
        Battle battle{.battleRacerId = entry};
        Battles::Finish(farm.player, battle, 1);
    }
    EXPECT_EQ(slug.battleCount, 2);
    EXPECT_EQ(slug.battleWins, 2);
}

TEST_F(ContestTest, TheHourCountsFromTheDayOnWhichItWasChosen)
{
    const Moment midnight = 20'000 * Clock::kDay, hour = 3600, minute = 60;
    // Hours from 24 on belong to the day after the choice. Sent at 23:50, 24:30 is 40 minutes
    // away; sent at 00:02 it is 28 minutes away, and not a day more.
    const struct { int hour, minute; Moment now, start; } cases[] = {
        {23, 55, midnight - 10 * minute, midnight - 5 * minute},
        {24, 30, midnight - 10 * minute, midnight + 30 * minute},  // tomorrow
        {24, 30, midnight + 2 * minute, midnight + 30 * minute},   // chosen before midnight, sent after it
        {25, 0, midnight + 2 * minute, midnight + hour},
        {1, 0, midnight + 2 * minute, midnight + hour},
    };
    for (const auto& [h, m, now, start] : cases) EXPECT_EQ(Battles::StartAt(h, m, now), start) << h << ":" << m;
    EXPECT_THROW(Battles::StartAt(23, 55, midnight + 2 * minute), Refusal);  // in the past
    // A start one hour ahead is accepted above, but nearly three hours are too far.
    EXPECT_THROW(Battles::StartAt(3, 0, midnight + 2 * minute), Refusal);
}

TEST_F(ContestTest, ItIsHeldOnEveryCourse)
{
    const Master& master = farm.world.master;
    for (const Racecourse& course : master.racecourses)
        EXPECT_EQ(Battles::Open(farm.player, own, {.racecourseId = course.id}, 100).members.size(), 12u);

    constexpr int kFirst = 101;  // only this card is in race_cards.json; the others are generated
    for (const RaceCard& card : master.raceCards) {
        if (card.useType != RaceCard::kForBattles || card.racecourseId == kFirst) continue;
        // The document must hold the card in exactly the text that RowText writes, for it is
        // searched as plain text.
        EXPECT_NE(master.Document().find(RowText::Write(card)), std::string::npos) << "the game does not get " << card.id;
    }
}
}
