/*
 * Keeps what depends on a rarity in one constant table with a row for each rank. The three
 * functions index it by the enum value and each return another column, so a new rank needs just
 * one new row.
 */
#include "framework/RarityEnum.h"

#include "engine/TableOf.h"

namespace {
// A plus does not change the type: B and BPlus are both Rare. S and SS share SSRare.
struct Rank { RarityEnum key; const char* label; RarityTypeEnum type; int broodmarePrice; };
constexpr auto kRanks = TableOf<Rank>({
    {RarityEnum::None, "なし", RarityTypeEnum::Normal, 0},
    {RarityEnum::D, "D", RarityTypeEnum::Normal, 1000},
    {RarityEnum::DPlus, "D+", RarityTypeEnum::Normal, 0},
    {RarityEnum::C, "C", RarityTypeEnum::Normal, 5000},
    {RarityEnum::CPlus, "C+", RarityTypeEnum::Normal, 0},
    {RarityEnum::B, "B", RarityTypeEnum::Rare, 10000},
    {RarityEnum::BPlus, "B+", RarityTypeEnum::Rare, 0},
    {RarityEnum::A, "A", RarityTypeEnum::SRare, 100000},
    {RarityEnum::APlus, "A+", RarityTypeEnum::SRare, 0},
    {RarityEnum::S, "S", RarityTypeEnum::SSRare, 0},
    {RarityEnum::SPlus, "S+", RarityTypeEnum::SSRare, 0},
    {RarityEnum::SS, "SS", RarityTypeEnum::SSRare, 0},
    {RarityEnum::SSPlus, "SS+", RarityTypeEnum::SSRare, 0},
});
}

std::string ExRarityEnum::Name(RarityEnum rarity) { return kRanks[rarity].label; }
RarityTypeEnum ExRarityEnum::GetRarityType(RarityEnum rarity) { return kRanks[rarity].type; }
// Gives 0 for a rank without a price, so a caller must not take 0 for an offer: A costs 100000,
// but APlus and all ranks from S up give 0.
int ExRarityEnum::AmountSaleBroodmare(RarityEnum rarity) { return kRanks[rarity].broodmarePrice; }
