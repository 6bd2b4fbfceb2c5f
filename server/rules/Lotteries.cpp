/*
 * Draws sires at random for a player, and lists the lotteries as JSON for the game. A draw picks a
 * rarity by the lottery's odds, then a sire of that rarity from the master data. The new slug is
 * given to the player before its skills and factors are read back for the answer. The catalogue
 * only reads the world and changes nothing.
 */
#include "Lotteries.h"

#include <algorithm>
#include <set>

#include "../Dice.h"
#include "Slugs.h"

namespace server {
namespace {
// Also on a computer whose clock is wrong: without a lottery, a beginner could not go on.
constexpr const char *kAlwaysFrom = "1900-01-01 00:00:00", *kAlwaysTo = "9999-12-31 23:59:59";

const BaseRacer& DrawSire(const Master& master, const std::vector<int>& odds)
{
    // The odds are a list by rarity, which starts at 1: if the second entry is drawn, the sire has
    // rarity 2.
    const int rarity = static_cast<int>(Dice::Weighted(odds)) + 1;
    std::vector<const BaseRacer*> sires;
    for (const BaseRacer& racer : master.racers)
        if (racer.racerClass == RacerClass::SALE_SIRE && racer.rarity == rarity) sires.push_back(&racer);
    // A rarity that has odds but no sire in the master data ends here, as there is nothing to pick
    // from.
    if (sires.empty()) throw Refusal(Why::NoLottery);
    return *Dice::Pick(sires);
}

template <class Row>
std::string ListOf(Table<Row>& table, int racerId)
{
    RowList list;
    for (const Row& row : table.All())
        if (row.racerId == racerId) list.Add(row);
    return list.Text();
}

// Works on a copy, because the columns need variables, not constants: the same calls fill
// variables when a text is read.
std::string GroupOf(Lottery first)
{
    std::string from = kAlwaysFrom, to = kAlwaysTo, odds = "lottery.html#" + std::to_string(first.group);
    return RowText::Write([&](Columns& column) {
        column("id", first.group);
        column("n", first.name);
        column("st", from);
        column("et", to);
        column("t", first.type);
        column("u", odds);
    });
}

std::string TextOf(Lottery lottery)
{
    int zero = 0;
    std::string from = kAlwaysFrom, to = kAlwaysTo, none;
    return RowText::Write([&](Columns& column) {
        column("id", lottery.id);
        column("n", lottery.name);
        column("cm", lottery.comment);
        column("ci", lottery.currency);
        column("cs", lottery.cost);
        column("gr", zero);
        column("l", zero);
        column("t", zero);
        column("bc", lottery.bonus);
        column("cn", lottery.draws);
        column("st", from);
        column("et", to);
        column("u", none);
    });
}
}

const Lottery& Lotteries::Find(const World& world, int lotteryId)
{
    const auto lottery = std::ranges::find(world.lotteries, lotteryId, &Lottery::id);
    if (lottery == world.lotteries.end()) throw Refusal(Why::NoLottery);
    return *lottery;
}

std::string Lotteries::Draw(Player& player, const Lottery& lottery, int times)
{
    // With 10 draws, 1 bonus and 2 times, the player gets 22 sires.
    const int sires = (lottery.draws + lottery.bonus) * times;
    // The last draw may exceed the limit: the game has warned the player.
    if (player.Count(IsSaleOrRentalSire) > GameConstants::Value::MaxSireCount) throw Refusal(Why::FarmIsFull);

    RowList drawn;
    for (int i = 0; i < sires; ++i) {
        const BaseRacer& from = DrawSire(player.world.master, lottery.odds);
        // The slug must be taken first, because its new id finds its skills and factors below.
        const Racer& racer = Slugs::Take(player, from, Slugs::UsualAge(from, player.TheOwner().month));
        drawn.Add(R"({"ur":)" + RowText::Write(racer) + R"(,"urs":)" + ListOf(player.skills, racer.id) +
                  R"(,"urif":)" + ListOf(player.factors, racer.id) + '}');
    }
    return drawn.Text();
}

std::string Lotteries::Catalogue(const World& world)
{
    RowList groups;
    std::set<int> known;
    for (const Lottery& first : world.lotteries) {
        // A group is written once, where its first lottery stands, and takes its name and type
        // from that one.
        if (!known.insert(first.group).second) continue;
        RowList lotteries;
        for (const Lottery& lottery : world.lotteries)
            if (lottery.group == first.group) lotteries.Add(TextOf(lottery));
        groups.Add(R"({"gg":)" + GroupOf(first) + R"(,"g":)" + lotteries.Text() + '}');
    }
    return groups.Text();
}
}
