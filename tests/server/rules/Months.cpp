/*
 * Checks what happens when a month passes and when a player logs in. Months::Advance moves the
 * owner's month on, returns the ids of the slugs that leave and may send a letter with a starter;
 * it throws a Refusal once a contract has run out. Months::Greet takes a moment, compares its day
 * with the last login and puts presents into the inbox. The tests set months, births and login
 * counts by hand, so that most of them start just before the change they look at.
 */
#include "rules/Months.h"

#include <gmock/gmock.h>

#include "FarmFile.h"
#include "rules/Breeding.h"
#include "rules/Care.h"
#include "rules/Racing.h"
#include "rules/Slugs.h"
#include "shared/Racing.h"

namespace server {
using testing::ElementsAre;

TEST(Months, OldSlugsLeaveAtNewYear)
{
    constexpr int kDecember = 155;
    FarmFile farm(kDecember);
    // Month 155 is December, and Advance leads to January. Broodmares may be 132 months old in
    // December, racing slugs and sires 120; with one month more they leave. A sale sire stays even
    // at 150.
    const struct { RacerClass racerClass; int ageInDecember; bool leaves; } cases[] = {
        {RacerClass::BROODMARE, 132, false}, {RacerClass::SALE_BROODMARE, 133, true}, {RacerClass::HIGH_CLASS, 120, false},
        {RacerClass::HIGH_CLASS, 121, true},       {RacerClass::SIRE, 121, true},          {RacerClass::SALE_SIRE, 150, false},
    };
    std::vector<int> leaving;
    for (const auto& [racerClass, age, leaves] : cases) {
        const int id = farm.player.racers.Add({.birthMonth = kDecember - age, .racerClass = racerClass}).id;
        if (leaves) leaving.push_back(id);
    }
    EXPECT_EQ(Months::Advance(farm.player), leaving);
    // Those who have left are not reported a second time.
    EXPECT_THAT(Months::Advance(farm.player), ElementsAre());
}

TEST(Months, ABroodmareStaysForHerLastFoal)
{
    // The mating is in April, month 123. The older mother is 131 months old in the next December,
    // still within the 132 that OldSlugsLeaveAtNewYear allows.
    constexpr int kLastSpring = 123, kJanuary = 0, kMarch = 2;  // bought broodmares are born in January
    for (const int birth : {kJanuary, kMarch}) {
        FarmFile farm(kLastSpring);
        const Racer sire = farm.player.racers.Add({.racerClass = RacerClass::SIRE, .energy = 100});
        const Racer mother = farm.player.racers.Add({.birthMonth = birth, .racerClass = RacerClass::BROODMARE});
        const Racer foal = Breeding::Mate(farm.player, sire.id, mother.id, 0);
        while (farm.player.TheOwner().month < foal.birthMonth) Months::Advance(farm.player);
        EXPECT_TRUE(farm.player.racers.Find(mother.id)) << birth;
    }
}

TEST(Months, TheOwnersIconChangesWhenItsSlugHasLeft)
{
    FarmFile farm(10);
    const int first = farm.player.racers.Add({.racerClass = RacerClass::HIGH_CLASS}).id;
    const int second = farm.player.racers.Add({.racerClass = RacerClass::ENTRY_CLASS}).id;
    farm.player.TheOwner().iconRacerId = second;
    // The icon stays with its slug as long as that is there, although the other one was added
    // first.
    Months::Advance(farm.player);
    EXPECT_EQ(farm.player.TheOwner().iconRacerId, second);

    farm.player.Leave(second);
    Months::Advance(farm.player);
    EXPECT_EQ(farm.player.TheOwner().iconRacerId, first);
}

TEST(Months, WhoeverHasTwoSlugsAlwaysHasOneToRaceWith)
{
    constexpr int kNow = 10, kLong = 24, kGrown = 40, kTooYoung = 20;
    // A single slug is ready for one month and not in the next. Two must cover for each other
    // through all 24 months, even if they start with the same age and the same form.
    const struct { std::vector<int> ages; int months; } cases[] = {
        {{kGrown}, 1}, {{kGrown, kGrown}, kLong}, {{kGrown, kTooYoung}, kLong},
    };
    for (const auto& [ages, expected] : cases) {
        FarmFile farm(kNow);
        for (const int age : ages)
            farm.player.racers.Add({.birthMonth = kNow - age, .racerClass = RacerClass::HIGH_CLASS, .condition = 14});
        // This counts the months with a ready slug before the first one without; the break leaves
        // before that month is added.
        int months = 0;
        for (; months < kLong; ++months) {
            Months::Advance(farm.player);
            const int now = farm.player.TheOwner().month;
            const auto isReady = [now](const Racer& racer) {
                return Racing::MayRace(racer, now) && Rules::FormPercent(racer.condition) >= Care::kGoodForm;
            };
            if (!farm.player.racers.FindWhere(isReady)) break;
        }
        EXPECT_EQ(months, expected) << ages.size() << " slugs, the last one of " << ages.back() << " months";
    }
}

TEST(Months, AContractLastsFiveYears)
{
    FarmFile farm(10);
    // The contracts began in month 10 and last 60 months, so the step from 69 to 70 is the last
    // one allowed.
    farm.player.TheOwner().month = 69;
    Months::Advance(farm.player);
    EXPECT_THROW(Months::Advance(farm.player), Refusal);
}

TEST(Months, AFarmWithoutHopeFindsAYoungSlug)
{
    FarmFile farm(8);
    for (const RacerClass racerClass : {RacerClass::NO_VICTORY, RacerClass::CHILD})  // too old without a win
        farm.player.racers.Add({.birthMonth = 8 - 45, .racerClass = racerClass});
    // Three months bring just one letter, so the help does not come again each month.
    for (int i = 0; i < 3; ++i) Months::Advance(farm.player);
    ASSERT_EQ(std::ranges::distance(farm.player.inbox.All()), 1);

    // It arrives in time for its debut, in any month.
    const auto& racer = farm.world.master.racers.Get(farm.player.inbox.All().front().relationId);
    EXPECT_EQ(Slugs::UsualAge(racer, 11), 33);
}

TEST(Months, TwoYearsWithoutAWinBringAStarterToo)
{
    // Advance leads from 60 to 61: a win in month 35 is then 26 months ago, one in month 40 only
    // 21. In the last case it is 21 months as well.
    const struct { int month, lastWin; bool comes; } cases[] = {{60, 35, true}, {60, 40, false}, {20, 0, false}};
    for (const auto& [month, lastWin, comes] : cases) {
        FarmFile farm(month);
        farm.player.racers.Add({.birthMonth = month - 60, .racerClass = RacerClass::HIGH_CLASS});
        farm.player.records.Add({.month = lastWin, .order = 1});
        // A second place last month must not pass for a win.
        farm.player.records.Add({.month = month - 1, .order = 2});
        Months::Advance(farm.player);
        EXPECT_EQ(std::ranges::distance(farm.player.inbox.All()), comes ? 1 : 0) << month << ", " << lastWin;
    }
}

// A day begins at midnight of the player's time zone.
TEST(Months, BonusesFollowTheDaysOfLogins)
{
    setenv("TZ", "JST-9", 1);
    tzset();
    FarmFile farm(10);
    // In the POSIX form, JST-9 lies nine hours ahead of UTC, so its midnight comes nine hours
    // before that of UTC.
    constexpr Moment kHour = 3600, kMidnight = 20'000 * Clock::kDay - 9 * kHour;
    // 21:00 on day 0 and 8:00 on day 1 fall on the same day in UTC, but count as two here. The gap
    // before day 9 starts the row again at 1, while the total goes on to 4.
    const struct { int day, hour, daily, total; } cases[] = {
        {0, 21, 1, 1}, {0, 23, 0, 0}, {1, 8, 2, 2}, {1, 10, 0, 0}, {2, 23, 3, 3}, {9, 8, 1, 4}};
    for (const auto& [day, hour, daily, total] : cases) {
        const auto bonus = Months::Greet(farm.player, kMidnight + day * Clock::kDay + hour * kHour);
        EXPECT_EQ(bonus.daily, daily) << "day " << day << ", " << hour << ":00";
        EXPECT_EQ(bonus.total, total) << "day " << day << ", " << hour << ":00";
    }
    farm.player.TheDiary().loginDays = 29;
    EXPECT_EQ(Months::Greet(farm.player, kMidnight + 10 * Clock::kDay).total, 30);
    const auto letters = std::ranges::distance(farm.player.inbox.All());
    EXPECT_EQ(Months::Greet(farm.player, kMidnight + 11 * Clock::kDay).total, 0);  // the calendar ends,
    EXPECT_EQ(std::ranges::distance(farm.player.inbox.All()), letters + 3);        // but its presents start again
    // The time zone holds for the whole process, so later tests would run in it too.
    unsetenv("TZ");
    tzset();
}

TEST(Months, ADayMayBringNoBonus)
{
    FarmFile farm(10);
    // Greet has to manage when neither table has a row for the day.
    farm.world.master.dailyBonuses.clear();
    farm.world.master.totalBonuses.clear();
    const auto bonus = Months::Greet(farm.player, 20'000 * Clock::kDay);
    EXPECT_EQ(bonus.daily + bonus.total, 0);
}

TEST(Months, EachWeekOfDaysInARowBringsTheSamePresents)
{
    constexpr Moment kYesterday = 20'000 * Clock::kDay;
    // The presents go by the place in the week: 31 = 4 * 7 + 3 is a third day, and 98 = 14 * 7 a
    // seventh like 7 itself. After 98 the row starts again at 1, with the presents of a first day.
    const struct { int days, row, friendPoints, gold; } cases[] = {
        {7, 7, 100, 500}, {8, 8, 20, 100}, {31, 31, 30, 150}, {98, 98, 100, 500}, {99, 1, 20, 100}};
    for (const auto& [days, row, friendPoints, gold] : cases) {
        FarmFile farm(10);
        farm.player.TheOwner().lastDaily = Clock::Text(kYesterday);
        // With yesterday as the last login and both counts at days - 1, this login is the next one
        // without a gap.
        farm.player.TheDiary().loginsInARow = farm.player.TheDiary().loginDays = days - 1;
        EXPECT_EQ(Months::Greet(farm.player, kYesterday + Clock::kDay).daily, row);
        const auto amount = [&](int itemId) {
            return farm.player.inbox.FindWhere([=](const InboxEntry& letter) { return letter.relationId == itemId; })->amount;
        };
        EXPECT_EQ(amount(ItemId::FriendPoint), friendPoints) << "day " << days;
        EXPECT_EQ(amount(ItemId::Gold), gold) << "day " << days;
    }
}
}
