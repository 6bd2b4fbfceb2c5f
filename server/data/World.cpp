/*
 * Loads the data that is the same for all players, while World is being constructed. The master
 * tables come from the assets folder; the balance and three lists of rows come from JSON files in
 * the rules folder. ReadRows() takes a whole file as text and hands it to RowText, and the
 * Describe() methods tie the keys of a row to its fields.
 */
#include "World.h"

#include <fstream>
#include <iterator>
#include <stdexcept>

namespace server {
namespace {
template <class Row>
std::vector<Row> ReadRows(const std::string& path)
{
    std::ifstream file(path);
    // The exception leaves World's constructor, so main() prints it in place of the port and
    // returns 1.
    if (!file) throw std::runtime_error("cannot read " + path);
    return RowText::ReadList<Row>(std::string(std::istreambuf_iterator<char>(file), {}));
}
}

World::World(const std::string& assets, const std::string& rules)
    : master(assets + "/master", assets + "/bundles"), balance(rules + "/balance.json"),
      lotteries(ReadRows<Lottery>(rules + "/lotteries.json")),
      neighbours(ReadRows<Neighbour>(rules + "/neighbours.json")),
      milestones(ReadRows<Milestone>(rules + "/milestones.json"))
{
}

// These names are the keys in lotteries.json: rename them in both places.
void Lottery::Describe(Columns& column)
{
    column("id", id);
    column("group", group);
    column("type", type);
    column("name", name);
    column("comment", comment);
    column("currency", currency);
    column("cost", cost);
    column("draws", draws);
    column("bonus", bonus);
    column("odds", odds);
}

void Neighbour::Describe(Columns& column)
{
    column("id", id);
    column("code", code);
    column("name", name);
    column("crown", crown);
    column("month", month);
    column("wins", wins);
    column("topGradeWins", topGradeWins);
    column("earnings", earnings);
    column("born", born);
    column("grown", grown);
    column("hallOfFame", hallOfFame);
    column("rarity", rarity);
    column("look", look);
    column("battleId", battleId);
    column("courseId", courseId);
    column("strength", strength);
}

void Milestone::Describe(Columns& column)
{
    column("of", of);
    column("number", number);
    column("itemId", itemId);
    column("amount", amount);
    column("letter", letter);
}
}
