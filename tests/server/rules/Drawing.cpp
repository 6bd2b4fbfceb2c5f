/*
 * Checks the lottery rows of the world against the master data and the pictures, then draws for a
 * farm that is full of sires. The first test changes nothing; the second adds racers to the player
 * and draws twice.
 */
#include "rules/Drawing.h"

#include <gtest/gtest.h>

#include <filesystem>

#include "FarmFile.h"

// What a new lottery needs.
TEST(Drawing, EveryLotteryHasAPriceSiresAndABanner)
{
    constexpr int kNormal = 2, kEvent = 4;  // and those between them have a banner; a ticket needs none
    const FarmFile farm(40);
    const Master& master = farm.world.master;
    // emplace keeps the entry that came first. So a second lottery with the same id fails, and one
    // of a known group is compared with the first of that group.
    std::map<int, const Lottery*> known, groups;
    for (const Lottery& lottery : farm.world.lotteries) {
        SCOPED_TRACE(lottery.name + " " + std::to_string(lottery.id));
        EXPECT_TRUE(known.emplace(lottery.id, &lottery).second) << "this id stands twice";
        EXPECT_EQ(groups.emplace(lottery.group, &lottery).first->second->type, lottery.type) << "others of its group differ";
        EXPECT_TRUE(lottery.currency == 0 || master.items.Find(lottery.currency)) << "nothing pays for it";
        EXPECT_GT(std::ranges::count_if(lottery.odds, [](int odds) { return odds > 0; }), 0) << "nobody can be drawn";
        // Place i of the odds stands for rarity i + 1, and a place with odds of 0 needs no sire.
        for (std::size_t i = 0; i < lottery.odds.size(); ++i)
            EXPECT_TRUE(lottery.odds[i] == 0 || std::ranges::any_of(master.racers, [&](const BaseRacer& racer) {
                return racer.racerClass == RacerClass::SaleSire && racer.rarity == static_cast<int>(i) + 1;
            })) << "there is no sire of rarity " << i + 1;
        const std::string banner = "lottery/banner_" + std::to_string(lottery.group) + ".svg";
        if (lottery.type >= kNormal && lottery.type <= kEvent)
            EXPECT_TRUE(std::filesystem::exists(ASSETS "/Pictures/" + banner)) << "there is no picture " << banner;
    }
    // A ticket names its lottery in relationId, so this has to wait until known is full.
    for (const MasterItem& item : master.items)
        if (item.category == ItemCategory::Ticket) EXPECT_TRUE(known.contains(item.relationId)) << item.name;
}

// The game leaves the bonus out when it asks whether there is room: who was told yes gets his sires.
TEST(Drawing, TheLastDrawMayGoBeyondTheMostSires)
{
    FarmFile farm(40);
    const Lottery& lottery = farm.world.lotteries.front();
    // With 100 sires a draw is still accepted. Its sires put the player over the limit, so the
    // same draw is then refused.
    for (int i = 0; i < 100; ++i) farm.player.racers.Add({.racerClass = RacerClass::SaleSire});
    EXPECT_NO_THROW(Drawing::Draw(farm.player, farm.world, lottery, 1));
    EXPECT_THROW(Drawing::Draw(farm.player, farm.world, lottery, 1), Refusal);
}
