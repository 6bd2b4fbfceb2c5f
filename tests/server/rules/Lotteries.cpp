/*
 * Checks that drawing does not pay for itself, that the lottery rows fit the master data and the
 * pictures, and that a full farm may draw once more. WorthInGold and GoldForAGem bring sires and
 * gems to one measure, gold, so that what a lottery gives on average can be compared with its
 * cost. WorthInGold changes the gold and the racers of the farm it is given.
 */
#include "rules/Lotteries.h"

#include <gtest/gtest.h>

#include <algorithm>
#include <filesystem>
#include <limits>

#include "FarmFile.h"
#include "rules/Breeding.h"
#include "rules/Slugs.h"

namespace server {
namespace {
constexpr int kMonth = 40, kRarities = 12;

// The most gold that a drawn sire can bring: sold, or used as energy for another one that is then sold.
double WorthInGold(FarmFile& farm, int rarity)
{
    constexpr int kRich = 1'000'000;
    const int energy = farm.world.balance.saleSireEnergy;
    // This refers to the player's own stack, so what RecoverEnergy takes from it shows as kRich -
    // gold. The loop fills it again for each rarity to keep the costs apart.
    int& gold = farm.player.Stack(ItemId::Gold).amount;
    const auto draw = [&](int of) -> Racer& {
        return farm.player.racers.Add({.rarity = of, .racerClass = RacerClass::SALE_SIRE, .energy = energy});
    };
    const auto price = [&](const Racer& sire) { return Slugs::SellPrice(farm.world.master, sire, kMonth); };

    double most = price(draw(rarity));
    for (int other = 1; other <= kRarities; ++other) {
        gold = kRich;
        Racer& fed = draw(other);
        // The 1.0 keeps the fraction, which a division of whole numbers would drop.
        const double priceOfEnergy = 1.0 * price(fed) / energy;
        Breeding::RecoverEnergy(farm.player, fed, {draw(rarity).id});
        // Only the energy beyond what the fed sire had at first counts. If a unit is worth 6 gold,
        // 50 more units for a fee of 100 bring 6 * 50 - 100 = 200.
        most = std::max(most, priceOfEnergy * (fed.energy - energy) - (kRich - gold));
    }
    return most;
}

int GoldForAGem(const Master& master)
{
    // The price of an offer is divided by the number of its gems and rounded down: 1000 gold for 3
    // gems makes 333. A cheaper gem makes a lottery cheaper too, so rounding down makes the test
    // stricter.
    int least = std::numeric_limits<int>::max();
    for (const ShopItem& offer : master.shopItems)
        for (const ItemSet& content : master.itemSets)
            if (content.group == offer.group && content.itemId == ItemId::Gem && offer.currency == Currency::Gold)
                least = std::min(least, offer.price / content.amount);
    return least;
}
}

// Otherwise the player could get rich by drawing again and again.
TEST(Lotteries, CostsMoreGoldThanItBrings)
{
    FarmFile farm(kMonth);
    // worth[i] belongs to rarity i + 1, in step with the odds, which may therefore have no more
    // than kRarities places.
    std::vector<double> worth;
    for (int rarity = 1; rarity <= kRarities; ++rarity) worth.push_back(WorthInGold(farm, rarity));

    const int gem = GoldForAGem(farm.world.master);
    for (const Lottery& lottery : farm.world.lotteries) {
        const auto currency = static_cast<Currency>(lottery.currency);
        // Other payments, such as tickets, have no price in gold to compare with.
        if (currency != Currency::Gold && currency != Currency::Gem) continue;
        double sum = 0, chances = 0;
        for (std::size_t i = 0; i < lottery.odds.size(); ++i) {
            sum += worth[i] * lottery.odds[i];
            chances += lottery.odds[i];
        }
        // This is the mean worth, weighted by the odds, times the number of sires. With odds 3 and
        // 1 and worths 100 and 300 the mean is 600 / 4 = 150, so 10 draws and 1 bonus bring 1650,
        // which must be less than the cost.
        EXPECT_LT(sum / chances * (lottery.draws + lottery.bonus), lottery.cost * (currency == Currency::Gem ? gem : 1))
            << lottery.name;
    }
}

// Checks the rows of a new lottery.
TEST(Lotteries, EveryLotteryHasAPriceSiresAndABanner)
{
    constexpr int kNormal = 2, kEvent = 4;  // these types and those between them have a banner
    const FarmFile farm(40);
    const Master& master = farm.world.master;
    std::map<int, const Lottery*> known, groups;
    for (const Lottery& lottery : farm.world.lotteries) {
        SCOPED_TRACE(lottery.name + " " + std::to_string(lottery.id));
        EXPECT_TRUE(known.emplace(lottery.id, &lottery).second) << "this id stands twice";
        // The first lottery of a group stays in the map, and the later ones are compared with it.
        EXPECT_EQ(groups.emplace(lottery.group, &lottery).first->second->type, lottery.type) << "others of its group differ";
        EXPECT_TRUE(lottery.currency == 0 || master.items.Find(lottery.currency)) << "nothing pays for it";
        EXPECT_GT(std::ranges::count_if(lottery.odds, [](int odds) { return odds > 0; }), 0) << "nobody can be drawn";
        // The odds are listed by rarity from 1 on, and a rarity with odds of 0 may have no sire.
        for (std::size_t i = 0; i < lottery.odds.size(); ++i)
            EXPECT_TRUE(lottery.odds[i] == 0 || std::ranges::any_of(master.racers, [&](const BaseRacer& racer) {
                return racer.racerClass == RacerClass::SALE_SIRE && racer.rarity == static_cast<int>(i) + 1;
            })) << "there is no sire of rarity " << i + 1;
        const std::string banner = "lottery/banner_" + std::to_string(lottery.group) + ".svg";
        if (lottery.type >= kNormal && lottery.type <= kEvent)
            EXPECT_TRUE(std::filesystem::exists(ASSETS "/Pictures/" + banner)) << "there is no picture " << banner;
    }
    for (const MasterItem& item : master.items)
        if (item.category == ItemCategory::Ticket) EXPECT_TRUE(known.contains(item.relationId)) << item.name;
}

// The game checks whether there is room without counting the bonus sires. So the server must accept them.
TEST(Lotteries, TheLastDrawMayGoBeyondTheMostSires)
{
    FarmFile farm(40);
    const Lottery& lottery = farm.world.lotteries.front();
    // 100 sires still allow a draw, and the sires it brings use up that right.
    for (int i = 0; i < 100; ++i) farm.player.racers.Add({.racerClass = RacerClass::SALE_SIRE});
    EXPECT_NO_THROW(Lotteries::Draw(farm.player, lottery, 1));
    EXPECT_THROW(Lotteries::Draw(farm.player, lottery, 1), Refusal);
}
}
