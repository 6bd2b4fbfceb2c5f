/*
 * Tests the rivals a farm meets again: they keep their looks, grow older, move up after a win and
 * leave in the end. Lose enters a fresh slug, reports that the first rival has won and returns the
 * rivals of that field. The player keeps them between races, so later calls can meet them again,
 * and the tests tell them apart by racerId.
 */
#include "rules/Rivals.h"

#include <gtest/gtest.h>

#include <functional>
#include <map>
#include <set>

#include "FarmFile.h"
#include "rules/Months.h"
#include "rules/Racing.h"

namespace server {
namespace {
constexpr int kMarch = 14, kDebut = 301, kWithoutWin = 304, kWithWin = 308;

struct RivalsTest : testing::Test {
    FarmFile farm{kMarch};
    // Declared after farm, as it begins on farm.file and must end before farm is destroyed.
    PlayerFile::Change all = farm.file.Begin();  // one transaction for all, for speed

    // Enters a slug of the player, which loses to the first rival. Returns the rivals.
    std::vector<Entrant> Lose(Player& player, int cardId, const std::string& name = "ナメコ")
    {
        const int birth = player.TheOwner().month - 36;
        const RacerClass racerClass = player.world.master.raceCards.Get(cardId).racerClass;
        const int own = player.racers.Add({.name = name, .birthMonth = birth, .racerClass = racerClass}).id;
        Racing::Enter(player, own, cardId, kApprentice);
        auto rivals = Entrants(player);
        // Without this, rivals[0], the winner below, could be the player's own slug.
        std::erase_if(rivals, std::mem_fn(&Entrant::isPlayers));
        const RaceRecord& record = Racing::Finish(
            player, {.racerId = own, .raceCardId = cardId, .order = 2,
                     .rows = R"([{"order":1,"racerId":)" + std::to_string(rivals[0].racerId) + "}]"});
        EXPECT_EQ(record.racerName, name) << "it is remembered when it has left";
        player.racers.Remove(own);
        return rivals;
    }
};
}

TEST_F(RivalsTest, KeepNameAndLooksGrowOlderAndMoveUpWithAWin)
{
    struct Meeting { Entrant rival; int year; };
    std::map<int, Meeting> known;
    std::set<int> winners;
    int returned = 0;
    for (int year = 0; year < 8; ++year) {
        Player player(farm.file, farm.world, farm.player.id);  // as after a restart of the server
        player.owners.Add({.id = Player::kOnly, .month = kMarch + 12 * year});
        std::set<int> ofThisMonth;
        for (const int cardId : {kDebut, kWithoutWin, kWithoutWin, kWithWin, kWithWin}) {
            const auto rivals = Lose(player, cardId);
            std::set<std::string> names;
            for (const Entrant& rival : rivals) {
                // An id already known keeps its first meeting: a rival met at age 3 in year 2 must
                // be 6 in year 5.
                const auto& [before, metIn] = known.try_emplace(rival.racerId, Meeting{rival, year}).first->second;
                EXPECT_TRUE(ofThisMonth.insert(rival.racerId).second) << rival.name << " runs twice a month";
                EXPECT_EQ(rival.age - before.age, year - metIn) << rival.name;
                EXPECT_EQ(rival.condition, before.condition) << "as good as in each March";
                EXPECT_EQ(rival.name, before.name);
                EXPECT_EQ(RowText::Write(rival.looks), RowText::Write(before.looks)) << rival.name;
                EXPECT_TRUE(names.insert(rival.name).second) << "two are called " << rival.name;
                const bool hasWon = winners.contains(rival.racerId);
                EXPECT_FALSE(hasWon && cardId != kWithWin) << rival.name;
                returned += hasWon;
            }
            // Winners of kWithWin are not noted, so returned counts only rivals that have moved up
            // from the lower races.
            if (cardId != kWithWin) winners.insert(rivals[0].racerId);
        }
        // Next year's Player knows only what is in the file.
        player.Save();
    }
    // If no winner came back, the checks above would prove nothing about moving up.
    EXPECT_GT(returned, 0);
}

TEST_F(RivalsTest, OthersRunAfterSomeYears)
{
    constexpr int kYears = 4;
    std::set<int> before;
    for (const Entrant& rival : Lose(farm.player, kWithoutWin)) before.insert(rival.racerId);
    farm.player.TheOwner().month += 12 * kYears;
    for (const Entrant& rival : Lose(farm.player, kWithoutWin)) EXPECT_FALSE(before.contains(rival.racerId));
    // One field without the own slug is left, so the rivals of the first race are removed and not
    // just passed over.
    EXPECT_EQ(std::ranges::distance(farm.player.rivals.All()), Runners::kSize - 1) << "who is too old has left";
}

TEST_F(RivalsTest, NobodyBearsTheNameOfThePlayersSlug)
{
    for (const int cardId : {kWithoutWin, kWithWin}) {
        // The second rival lends its name, as the first wins and may not run in kWithoutWin again.
        const std::string name = Lose(farm.player, cardId)[1].name;
        for (int race = 0; race < 20; ++race)
            for (const Entrant& rival : Lose(farm.player, cardId, name)) EXPECT_NE(rival.name, name);
    }
}
}
