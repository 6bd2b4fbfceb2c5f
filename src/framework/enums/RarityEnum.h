#pragma once

#include <string>

// The ranks of slugs, of their parameters and of lottery draws.
enum class RarityEnum { None, D, DPlus, C, CPlus, B, BPlus, A, APlus, S, SPlus, SS, SSPlus };

// How spectacular a draw is, by its rank.
enum class RarityTypeEnum { None, Normal, Rare, SRare, SSRare };

namespace ExRarityEnum {
std::string Name(RarityEnum rarity);
RarityTypeEnum GetRarityType(RarityEnum rarity);
int AmountSaleBroodmare(RarityEnum rarity);  // what is paid for a broodmare of this rank
}
