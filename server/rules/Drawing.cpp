/*
 * Draws sires by weighted rarity, gives them to the player and writes them as the game's text; it
 * also writes the catalogue of lotteries. Draw expects a lottery that the caller has looked up,
 * for instance with Find, and for each sire goes from DrawSire to Slugs::Take before it collects
 * the new slug's skills and factors. The catalogue joins the fixed groups here with the lotteries
 * of the world by group id.
 */
#include "Drawing.h"

#include <algorithm>

#include "../Dice.h"
#include "Slugs.h"

namespace {

// The catalogue keeps the order of this table, not that of the ids, and two groups may share a
// type, as 3 and 8 do.
struct Group { int id, type; const char* name; };
constexpr Group kGroups[] = {{1, 1, "はじめてのなめクジ"}, {2, 2, "ノーマルなめクジ"},  {3, 3, "レアなめクジ"},
                             {4, 4, "梅雨どきなめクジ"},   {8, 3, "ゴールドなめクジ"},  {5, 5, "Aランクなめクジ"},
                             {6, 6, "Sランクなめクジ"},    {7, 7, "SSランクなめクジ"}};
// Groups and lotteries alike are written with this period.
constexpr const char *kAlwaysFrom = "2020-01-01 00:00:00", *kAlwaysTo = "2099-12-31 23:59:59";

const BaseRacer& DrawSire(const Master& master, const std::vector<int>& odds)
{
    // The odds are listed by rarity from 1 up, so the first weight, at position 0, belongs to
    // rarity 1.
    const int rarity = static_cast<int>(Dice::Weighted(odds)) + 1;
    std::vector<const BaseRacer*> sires;
    for (const BaseRacer& racer : master.racers)
        if (racer.racerClass == RacerClass::SALE_SIRE && racer.rarity == rarity) sires.push_back(&racer);
    if (sires.empty()) throw Refusal(Why::NoLottery);
    // The sire stays in the master data, so one draw can bring the same one twice.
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

std::string TextOf(Group group)
{
    std::string name = group.name, from = kAlwaysFrom, to = kAlwaysTo;
    // Group 8 links to lottery.html#8, so the ids must match the anchors on that page.
    std::string odds = "lottery.html#" + std::to_string(group.id);
    return RowText::Write([&](Columns& column) {
        column("id", group.id);
        column("n", name);
        column("st", from);
        column("et", to);
        column("t", group.type);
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

const Lottery& Drawing::Find(const World& world, int lotteryId)
{
    // The result refers into world.lotteries and is valid only as long as that list is left
    // unchanged.
    const auto lottery = std::ranges::find(world.lotteries, lotteryId, &Lottery::id);
    if (lottery == world.lotteries.end()) throw Refusal(Why::NoLottery);
    return *lottery;
}

std::string Drawing::Draw(Player& player, const World& world, const Lottery& lottery, int times)
{
    // The bonus counts for each time: 10 draws with 1 bonus, taken twice, give 22 sires.
    const int sires = (lottery.draws + lottery.bonus) * times;
    // Rented sires take up room as well. The check comes before the first sire is given, so a full
    // farm refuses the whole draw.
    const int owned =
        player.Count([](RacerClass c) { return c == RacerClass::SALE_SIRE || c == RacerClass::RENTAL_SIRE; });
    if (owned > GameConstants::Value::MaxSireCount) throw Refusal(Why::FarmIsFull);  // the last draw may go beyond, as the game has told

    RowList drawn;
    for (int i = 0; i < sires; ++i) {
        const BaseRacer& from = DrawSire(world.master, lottery.odds);
        const Racer& racer =
            Slugs::Take(player, world.balance, from, Slugs::UsualAge(from, player.TheOwner().month));
        // Skills and factors are found by the id of the player's new slug, not that of the master
        // row, so Take has to come first.
        drawn.Add(R"({"ur":)" + RowText::Write(racer) + R"(,"urs":)" + ListOf(player.skills, racer.id) +
                  R"(,"urif":)" + ListOf(player.factors, racer.id) + '}');
    }
    return drawn.Text();
}

std::string Drawing::Catalogue(const World& world)
{
    RowList groups;
    for (const Group& group : kGroups) {
        // A group without lotteries is still listed, with an empty list, while a lottery whose
        // group is not in kGroups does not appear.
        RowList lotteries;
        for (const Lottery& lottery : world.lotteries)
            if (lottery.group == group.id) lotteries.Add(TextOf(lottery));
        groups.Add(R"({"gg":)" + TextOf(group) + R"(,"g":)" + lotteries.Text() + '}');
    }
    return groups.Text();
}
