/*
 * Turns sort orders into the labels of a menu, and a chosen label back into its order. One table
 * feeds both lists of sire labels and the way back, so its labels must be unique: the search stops
 * at the first match. The jockeys' labels come from a switch of their own.
 */
#include "framework/enums/SortEnums.h"

#include "engine/TableOf.h"

namespace {
constexpr auto kSireSorts = LabelsOf<SireSlugSortEnum>({
    {SireSlugSortEnum::OrderRank, "ランクが高い順"},
    {SireSlugSortEnum::OrderByDescendingRank, "ランクが低い順"},
    {SireSlugSortEnum::OrderAmount, "回数が多い順"},
    {SireSlugSortEnum::OrderByDescendingOrderAmount, "回数が少ない順"},
    {SireSlugSortEnum::OrderName, "名前順"},
    {SireSlugSortEnum::OrderByDescendingName, "名前逆順"},
    {SireSlugSortEnum::OrderGet, "最近入手した順"},
    {SireSlugSortEnum::OrderByDescendingGet, "古く入手した順"},
    {SireSlugSortEnum::Hometown, "出身地順"},
});
}

std::vector<std::string> ExSireSlugSortEnum::SoldNameList()
{
    std::vector<std::string> names;
    for (const auto& [sort, label] : kSireSorts) names.push_back(label);
    return names;
}

std::vector<std::string> ExSireSlugSortEnum::OwnNameList()
{
    std::vector<std::string> names;
    for (const auto& [sort, label] : kSireSorts) {
        // Without these two rows the places shift: 名前順 is at index 4 of SoldNameList but at 2
        // here. A choice must be read back by its label, not its index.
        if (sort == SireSlugSortEnum::OrderAmount || sort == SireSlugSortEnum::OrderByDescendingOrderAmount) continue;
        names.push_back(label);
    }
    return names;
}

SireSlugSortEnum ExSireSlugSortEnum::GetSortEnumFromItemString(std::string_view label)
{
    for (const auto& row : kSireSorts)
        if (row.label == label) return row.key;
    // An unknown label sorts by rank, highest first.
    return SireSlugSortEnum::OrderRank;
}

std::string ExSortEnum::JockeySortName(SortEnum sort)
{
    switch (sort) {
    case SortEnum::JockeySort101: return "よく乗る順";
    case SortEnum::JockeySort102: return "値段が高い順";
    case SortEnum::JockeySort103: return "値段が安い順";
    case SortEnum::JockeySort104: return "チケットの多い順";
    case SortEnum::JockeySort105: return "チケットの少ない順";
    default: return "";
    }
}
