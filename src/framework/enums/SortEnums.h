#pragma once

#include <string>
#include <string_view>
#include <vector>

enum class SireSlugSortEnum {
    OrderRank,
    OrderByDescendingRank,
    OrderAmount,
    OrderByDescendingOrderAmount,
    OrderName,
    OrderByDescendingName,
    OrderGet,
    OrderByDescendingGet,
    Hometown,
};

enum class SortEnum {
    Sort1 = 1,
    Sort2,
    Sort3,
    Sort4,
    Sort5,
    Sort6,
    Sort7,
    Sort8,
    Sort9,
    JockeySort101 = 101,
    JockeySort102,
    JockeySort103,
    JockeySort104,
    JockeySort105,
};

// The labels for sorting sires. OwnNameList, for the player's own sires, has no sorting by the number of matings.
namespace ExSireSlugSortEnum {
std::vector<std::string> SoldNameList();
std::vector<std::string> OwnNameList();
SireSlugSortEnum GetSortEnumFromItemString(std::string_view label);
}

namespace ExSortEnum {
std::string JockeySortName(SortEnum sort);
}
