/*
 * Checks two things that time does to a player's data: action points come back and items run out.
 * Both tests write times around the present into a FarmFile, call the Player and read the rows
 * again.
 */
#include "data/Player.h"

#include <gtest/gtest.h>

#include "../rules/FarmFile.h"

namespace server {
TEST(Player, ActionPointsComeBackOnceTheClockIsRight)
{
    FarmFile farm(10);
    Owner& owner = farm.player.TheOwner();
    const Moment now = Clock::Now(), needed = farm.world.master.Number("SECONDS_TO_RECOVER_AP");
    // Time short of a whole point is kept: 2 * needed + 9 seconds give 3 + 2 = 5 points and leave
    // 9 seconds. A time in the future gives no points and is set to now.
    const struct { Moment since; int points; Moment left; } cases[] = {
        {now + 9 * Clock::kDay, 3, now}, {now - 2 * needed - 9, 5, now - 9}, {now - 1, 3, now - 1},
    };
    for (const auto& [since, points, left] : cases) {
        owner.actionPoints = 3;
        owner.actionPointTime = Clock::Text(since);
        farm.player.RegainActionPoints();
        EXPECT_EQ(owner.actionPoints, points);
        EXPECT_NEAR(static_cast<double>(Clock::Read(owner.actionPointTime)), static_cast<double>(left), 2);
    }
}

TEST(Player, ExpiredItemsAreEmptied)
{
    FarmFile farm(10);
    const Moment now = Clock::Now();
    // An ended item keeps its row with amount 0, and a row without an end time does not run out.
    for (const std::string& end : {Clock::Text(now - Clock::kDay), Clock::Text(now + Clock::kDay), std::string()})
        farm.player.items.Add({.itemId = ItemId::Spa, .amount = 2, .endTime = end});
    farm.player.EmptyEndedItems();
    std::vector<int> left;
    for (const Item& item : farm.player.items.All()) left.push_back(item.amount);
    EXPECT_EQ(left, (std::vector{0, 2, 2}));
}
}
