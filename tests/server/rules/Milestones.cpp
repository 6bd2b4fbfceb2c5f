/*
 * Checks the letters that Milestones::Celebrate puts into the inbox. The tests build a farm with
 * the counts, racers or rivals that call for a letter, call Celebrate and read the messages. Where
 * the month has to move on, they raise it by hand, so the rest of the farm stays as it was set up.
 * Celebrate has to remember what it has told, since a later call must not repeat it. The last test
 * reads the texts themselves.
 */
#include "rules/Milestones.h"

#include <gmock/gmock.h>

#include <map>
#include <regex>
#include <set>
#include <sstream>

#include "FarmFile.h"

namespace server {
namespace {
// Copies the texts, so they outlast a cleared inbox.
std::vector<std::string> LettersOf(Player& player)
{
    std::vector<std::string> letters;
    for (const InboxEntry& letter : player.inbox.All()) letters.push_back(letter.message);
    return letters;
}
}

TEST(Milestones, AnOldFarmGetsTheHighestOfEachKindOneAMonth)
{
    constexpr int kALot = 1'000'000'000;
    FarmFile farm(kALot);
    Owner& owner = farm.player.TheOwner();
    owner.wins = owner.topGradeWins = owner.grown = owner.hallOfFame = owner.trainings = kALot;
    owner.earnings = kALot;
    // race counts on over all the cards, which gives each record an id of its own.
    for (int race = 0; const RaceCard& card : farm.world.master.raceCards)
        for (int racer = 1; racer <= 20; ++racer)
            farm.player.records.Add({.id = ++race, .racerId = racer, .raceCardId = card.id, .weather = 3, .order = 1});
    for (int id = 1; id <= 20; ++id) {
        farm.player.friends.Add({.id = id, .status = FriendStatus::FRIENDS});
        farm.player.racers.Add({.id = id, .racerClass = RacerClass::HIGHEST_CLASS, .hasWonG1 = true});
        farm.player.pedigrees.Add({.id = id, .generation = 100});
    }

    std::map<std::string, std::string> highest;
    // A later row replaces an earlier one of its kind, so the last row has to be the highest.
    // EachLetterFitsItsPageAndHasAnEndOfItsOwn checks that the numbers rise within a kind.
    for (const Milestone& milestone : farm.world.milestones) highest[milestone.of] = milestone.letter;
    for (const char* of : {"years", "seasons"}) highest.erase(of);  // their month is over
    // This farm gives no cause for letters of these kinds.
    for (const char* of : {"expecting", "oldRival", "second", "lastChance", "foalMonths"}) highest.erase(of);
    // The inbox is not cleared between the calls, so its size shows that each call adds just one
    // letter.
    for (std::size_t months = 1; months <= highest.size(); ++months) {
        Milestones::Celebrate(farm.player);
        EXPECT_EQ(LettersOf(farm.player).size(), months);
    }
    // One more call must add nothing, and the letters must be the highest of each kind, in
    // whatever order they came.
    Milestones::Celebrate(farm.player);
    std::vector<std::string> letters;
    for (const auto& [of, letter] : highest) letters.push_back(letter);
    EXPECT_THAT(LettersOf(farm.player), testing::UnorderedElementsAreArray(letters));
}

TEST(Milestones, AQuietMonthBringsNewsOfWhomThePlayerKnows)
{
    constexpr int kNewYear = 24;
    FarmFile farm(kNewYear);
    Player& player = farm.player;
    // The names end in ナメ, which tells letters about these racers and rivals from the other
    // letters.
    player.racers.Add({.id = 1, .name = "ハハナメ", .racerClass = RacerClass::BROODMARE, .baseRacer = 1});
    player.racers.Add({.id = 2, .name = "チビナメ", .birthMonth = 14, .racerClass = RacerClass::CHILD, .isNamed = true});
    // The birth is due in month 26, so the letter of February, month 25, can name the mother.
    player.racers.Add({.id = 3, .birthMonth = 26, .racerClass = RacerClass::FETUS, .broodmareId = 1});
    player.racers.Add({.id = 4, .name = "ニバンナメ", .racerClass = RacerClass::ENTRY_CLASS, .baseRacer = 2});
    player.racers.Add({.id = 5, .name = "オソナメ", .birthMonth = -22, .racerClass = RacerClass::NO_VICTORY, .baseRacer = 3});
    // Month 29 is June, so the second place is news in July, month 30.
    for (const int racer : {4, 5}) player.records.Add({.id = racer, .racerId = racer, .month = 29, .order = 2});
    constexpr int kBase = 321;  // a rival without a win
    player.rivals.Add({.baseRacer = kBase, .name = "マダナメ", .racerClass = RacerClass::NO_VICTORY});
    player.rivals.Add({.baseRacer = kBase, .name = "カチナメ", .racerClass = RacerClass::ENTRY_CLASS, .wins = 1});

    // New Year, March and June bring greetings instead, and April has the matings.
    const char* const news[] = {"", "ハハナメ", "", "", "カチナメ", "", "ニバンナメ", "チビナメ"};
    for (const std::string name : news) {
        SCOPED_TRACE(player.TheOwner().month);
        player.inbox.Clear();
        Milestones::Celebrate(player);
        std::string named;
        for (const std::string& letter : LettersOf(player))
            if (letter.find("ナメ") != letter.npos) named += letter;
        // An empty name is found in any text, so it is this line that checks the months without
        // news.
        EXPECT_EQ(named.empty(), name.empty());
        EXPECT_TRUE(named.find(name) != named.npos) << named;
        ++player.TheOwner().month;
    }
}

TEST(Milestones, WhoHasNotWonIsToldOfWhileItStillMayRace)
{
    // The slugs born in kBorn reach the age limit for racing without a win in December. The winner
    // in ENTRY_CLASS has no need of a warning and the one born 12 months later still has a year,
    // so no letter is expected for either.
    constexpr int kJuly = 18, kDecember = 23, kBorn = kDecember - GameConstants::Value::EnableRaceNoVictoryAgeMonth;
    FarmFile farm(kJuly);
    Player& player = farm.player;
    player.racers.Add({.name = "カチナメ", .birthMonth = kBorn, .racerClass = RacerClass::ENTRY_CLASS, .baseRacer = 1});
    player.racers.Add({.name = "ハツナメ", .birthMonth = kBorn, .racerClass = RacerClass::BEFORE_DEBUT, .baseRacer = 2});
    player.racers.Add({.name = "マダナメ", .birthMonth = kBorn, .racerClass = RacerClass::NO_VICTORY, .baseRacer = 3});
    player.racers.Add({.name = "ワカナメ", .birthMonth = kBorn + 12, .racerClass = RacerClass::NO_VICTORY, .baseRacer = 4});
    player.racers.Add({.name = "チビナメ", .birthMonth = kBorn, .racerClass = RacerClass::CHILD, .baseRacer = 5});
    for (const std::string name : {"", "ハツナメ", "マダナメ", "チビナメ", "", ""}) {
        SCOPED_TRACE(player.TheOwner().month);
        player.inbox.Clear();
        Milestones::Celebrate(player);
        std::string named;
        // The name must open the letter. size() and substr() both count bytes, so the cut does not
        // split a character of the expected name.
        for (const std::string& letter : LettersOf(player))
            if (letter.find("ナメ") != letter.npos) named += letter.substr(0, name.size());
        EXPECT_EQ(named, name);
        ++player.TheOwner().month;
    }
}

TEST(Milestones, EachOldRivalIsToldOfOnce)
{
    constexpr int kQuiet = 30, kBase = 321;
    FarmFile farm(kQuiet);
    Player& player = farm.player;
    player.racers.Add({.name = "ナメコ", .racerClass = RacerClass::ENTRY_CLASS, .baseRacer = 1});
    for (const char* name : {"アトナメ", "サキナメ"})
        player.rivals.Add({.baseRacer = kBase, .name = name, .racerClass = RacerClass::ENTRY_CLASS});
    Milestones::Celebrate(player);  // the greetings of this month
    // A memory that only counted the rivals told of, or went by their place in the table, would
    // fail with this order.
    for (const char* name : {"サキナメ", "アトナメ"}) {  // the rival that was met second wins first
        player.rivals.FindWhere([&](const Rival& rival) { return rival.name == name; })->wins = 1;
        player.inbox.Clear();
        Milestones::Celebrate(player);
        EXPECT_THAT(LettersOf(player), testing::Contains(testing::HasSubstr(name)));
    }
    // Both rivals still have their win, but both have been told of.
    player.inbox.Clear();
    Milestones::Celebrate(player);
    EXPECT_THAT(LettersOf(player), testing::Each(testing::Not(testing::HasSubstr("ナメ"))));
}

// Players read many of them, so the jokes at the end must not repeat.
TEST(Milestones, EachLetterFitsItsPageAndHasAnEndOfItsOwn)
{
    constexpr int kLines = 3, kLettersInALine = 18;
    const World world(ASSETS, RULES);
    std::set<std::string> ends;
    const Milestone* last = nullptr;
    for (const Milestone& milestone : world.milestones) {
        SCOPED_TRACE(milestone.letter);
        EXPECT_TRUE(world.master.items.Find(milestone.itemId));
        if (last && last->of == milestone.of) EXPECT_LT(last->number, milestone.number);
        last = &milestone;

        // A name of ten characters takes the place of {0}, so the line has to leave room for it.
        std::istringstream text(std::regex_replace(milestone.letter, std::regex("\\{0\\}"), "いちばん長いなまえ！"));
        std::string line;
        int lines = 0;
        // Bytes of the form 10xxxxxx continue a UTF-8 character, so counting the others counts
        // characters: "いち" has 6 bytes and counts as 2.
        for (; std::getline(text, line); ++lines)
            EXPECT_LE(std::ranges::count_if(line, [](char byte) { return (byte & 0xc0) != 0x80; }), kLettersInALine);
        EXPECT_EQ(lines, kLines);
        // When the text is used up, getline fails before it clears line, so line still holds the
        // last one. This needs a text without a line break at its end. What follows the last space
        // is left out of the comparison.
        EXPECT_TRUE(ends.insert(line.substr(0, line.rfind(' '))).second);
    }
}
}
