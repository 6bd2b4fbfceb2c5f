/*
 * Builds pedigrees and finds in them the ancestors that both parents share. A pedigree is a set of
 * parallel lists in the order of kPositions, with one name and one hometown for each ancestor, but
 * two factors. Join() makes the pedigree of a child from its parents and theirs. CommonAncestors()
 * compares its two sides, FactorsOf() collects what the shared ancestors pass on, and Text()
 * writes the rows for the screen.
 */
#include "Bloodline.h"

#include <algorithm>
#include <array>
#include <iterator>

namespace server {
namespace {
// Fourteen places: 2 parents, 4 grandparents and 8 great-grandparents.
constexpr std::size_t kAncestors = std::size(Bloodline::kPositions), kFactorsOfEach = 2;
// The index is the factor's id, and 0 means no factor. Text() looks names up with at(), which
// throws for an id above 10.
constexpr std::array<const char*, 11> kFactorNames{"",     "韋駄天", "底なし", "ロケット", "根性", "早起き", "大器",
                                                   "強情", "器用",   "怪力",   "伝説"};

struct Ancestor { std::string name; int hometown, factor1, factor2; };

// Place 3 has its factors at 6 and 7. A place beyond the end gives an empty ancestor, which lets
// Join() work with a parent whose pedigree is empty. Only the names are checked, so the other
// lists must be as long as Append() makes them.
Ancestor At(const Pedigree& pedigree, std::size_t place)
{
    if (place >= pedigree.names.size()) return {};
    return {pedigree.names[place], pedigree.hometowns[place], pedigree.factors[place * kFactorsOfEach],
            pedigree.factors[place * kFactorsOfEach + 1]};
}

void Append(const Ancestor& ancestor, Pedigree& pedigree)
{
    pedigree.names.push_back(ancestor.name);
    pedigree.hometowns.push_back(ancestor.hometown);
    pedigree.factors.push_back(ancestor.factor1);
    pedigree.factors.push_back(ancestor.factor2);
}

// Only the first two factors count; a missing one becomes 0.
Ancestor Himself(const Bloodline::Parent& parent)
{
    const auto factor = [&](std::size_t place) {
        return place < parent.factors.size() ? parent.factors[place] : 0;
    };
    return {parent.name, parent.hometown, factor(0), factor(1)};
}

// Calls itself for both parents with one generation less, and stops at 1 with an empty pedigree.
// An id that is not in the table gives an empty parent.
Bloodline::Parent ParentOf(const Master& master, int racerId, int generations)
{
    const BaseRacer* racer = master.racers.Find(racerId);
    if (!racer) return {};
    Bloodline::Parent parent{racer->name, racer->hometown, Bloodline::FactorsOfBaseRacer(master, racerId), {}};
    if (generations > 1)
        parent.pedigree = Bloodline::Join(ParentOf(master, racer->sireId, generations - 1),
                                          ParentOf(master, racer->broodmareId, generations - 1));
    return parent;
}

// Whether an ancestor stands on the sire's side.
bool IsOfSire(std::size_t place) { return Bloodline::kPositions[place][0] == 's'; }
}

Pedigree Bloodline::Join(const Parent& sire, const Parent& broodmare)
{
    Pedigree pedigree;
    Append(Himself(sire), pedigree);
    Append(Himself(broodmare), pedigree);
    // The first round takes places 0 and 1 of both parents, which become ss, sb, bs and bb. The
    // second takes their places 2 to 5, which become the eight great-grandparents. Anything older
    // drops out. The rounds must be the outer loop, or the order would no longer match kPositions.
    for (const auto& [from, to] : {std::pair<std::size_t, std::size_t>{0, 2}, {2, 6}})
        for (const Parent* parent : {&sire, &broodmare})
            for (std::size_t place = from; place < to; ++place) Append(At(parent->pedigree, place), pedigree);
    pedigree.generation = std::max(sire.pedigree.generation, broodmare.pedigree.generation) + 1;
    return pedigree;
}

Pedigree Bloodline::OfBaseRacer(const Master& master, const BaseRacer& racer)
{
    constexpr int kGenerations = 3;
    Pedigree pedigree =
        Join(ParentOf(master, racer.sireId, kGenerations), ParentOf(master, racer.broodmareId, kGenerations));
    // Replaces the count that the nested calls of Join() have built up, so a child of two base
    // racers is of generation 1.
    pedigree.generation = 0;
    return pedigree;
}

std::vector<int> Bloodline::FactorsOfBaseRacer(const Master& master, int racerId)
{
    std::vector<int> factors;
    for (const BaseFactor& factor : master.factors)
        if (factor.racerId == racerId) factors.push_back(factor.factorId);
    return factors;
}

std::vector<std::string> Bloodline::CommonAncestors(const Pedigree& pedigree)
{
    std::vector<std::string> common;
    for (std::size_t of = 0; of < pedigree.names.size(); ++of) {
        const std::string& name = pedigree.names[of];
        // Without the test for empty names, unknown ancestors on both sides would count as one
        // shared ancestor. The search in `common` keeps a name from being listed twice.
        if (name.empty() || !IsOfSire(of) || std::ranges::find(common, name) != common.end()) continue;
        for (std::size_t other = 0; other < pedigree.names.size(); ++other) {
            if (IsOfSire(other) || pedigree.names[other] != name) continue;
            common.push_back(name);
            // One match is enough; going on would add the name again for each further place on the
            // broodmare's side.
            break;
        }
    }
    return common;
}

std::vector<int> Bloodline::FactorsOf(const Pedigree& pedigree, const std::vector<std::string>& ancestors)
{
    std::vector<int> factors;
    for (const std::string& name : ancestors) {
        // Uses the first place where the name stands. A name that is not in the pedigree gives a
        // place beyond the end, hence no factors.
        const auto place = static_cast<std::size_t>(std::ranges::find(pedigree.names, name) - pedigree.names.begin());
        for (const int factor : {At(pedigree, place).factor1, At(pedigree, place).factor2})
            if (factor > 0 && std::ranges::find(factors, factor) == factors.end()) factors.push_back(factor);
    }
    return factors;
}

std::string Bloodline::Text(const Master& master, const Pedigree& pedigree)
{
    RowList rows;
    // Writes a row for all fourteen places, even if the pedigree is shorter.
    for (std::size_t place = 0; place < kAncestors; ++place) {
        Ancestor ancestor = At(pedigree, place);
        const Hometown* hometown = master.hometowns.Find(ancestor.hometown);
        std::string position(kPositions[place]), hometownName = hometown ? hometown->name : "",
                    factor1 = kFactorNames.at(static_cast<std::size_t>(ancestor.factor1)),
                    factor2 = kFactorNames.at(static_cast<std::size_t>(ancestor.factor2));
        int id = static_cast<int>(place) + 1;
        rows.Add(RowText::Write([&](Columns& column) {
            column("id", id);
            column("p", position);
            column("n", ancestor.name);
            column("ht", hometownName);
            column("hti", ancestor.hometown);
            column("ibf1", factor1);
            column("ibf2", factor2);
            column("ibfi1", ancestor.factor1);
            column("ibfi2", ancestor.factor2);
        }));
    }
    return rows.Text();
}
}
