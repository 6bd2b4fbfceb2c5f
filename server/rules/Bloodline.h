#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "../data/Master.h"
#include "../data/Rows.h"

// Pedigrees. The ancestors are in the order of kPositions: "s" is the sire, "b" the broodmare, "sb" the sire's mother.
namespace server::Bloodline {
constexpr std::string_view kPositions[] = {"s",   "b",   "ss",  "sb",  "bs",  "bb",  "sss",
                                           "ssb", "sbs", "sbb", "bss", "bsb", "bbs", "bbb"};

struct Parent {
    std::string name;
    int hometown = 0;
    std::vector<int> factors;
    Pedigree pedigree;
};

Pedigree Join(const Parent& sire, const Parent& broodmare);
Pedigree OfBaseRacer(const Master& master, const BaseRacer& racer);
std::vector<int> FactorsOfBaseRacer(const Master& master, int racerId);

std::vector<std::string> CommonAncestors(const Pedigree& pedigree);  // on both sides
std::vector<int> FactorsOf(const Pedigree& pedigree, const std::vector<std::string>& ancestors);

std::string Text(const Master& master, const Pedigree& pedigree);  // JSON for the pedigree screen
}
