/*
 * Gives a rank its label and its coarser rarity type from one table, and a broodmare's sale price
 * from the shared price rules. The price isn't in the table, so a new rank needs attention in both
 * places.
 */
#include "framework/enums/RarityEnum.h"

#include "engine/TableOf.h"
#include "shared/Prices.h"

namespace {
struct Rank { RarityEnum key; const char* label; RarityTypeEnum type; };
// The plus never changes the type: C+ is Normal like C, and B+ is Rare like B. From S upwards the
// type stays SSRare.
constexpr auto kRanks = TableOf<Rank>({
    {RarityEnum::None, "なし", RarityTypeEnum::Normal},
    {RarityEnum::D, "D", RarityTypeEnum::Normal},
    {RarityEnum::DPlus, "D+", RarityTypeEnum::Normal},
    {RarityEnum::C, "C", RarityTypeEnum::Normal},
    {RarityEnum::CPlus, "C+", RarityTypeEnum::Normal},
    {RarityEnum::B, "B", RarityTypeEnum::Rare},
    {RarityEnum::BPlus, "B+", RarityTypeEnum::Rare},
    {RarityEnum::A, "A", RarityTypeEnum::SRare},
    {RarityEnum::APlus, "A+", RarityTypeEnum::SRare},
    {RarityEnum::S, "S", RarityTypeEnum::SSRare},
    {RarityEnum::SPlus, "S+", RarityTypeEnum::SSRare},
    {RarityEnum::SS, "SS", RarityTypeEnum::SSRare},
    {RarityEnum::SSPlus, "SS+", RarityTypeEnum::SSRare},
});
}

std::string ExRarityEnum::Name(RarityEnum rarity) { return kRanks[rarity].label; }
RarityTypeEnum ExRarityEnum::GetRarityType(RarityEnum rarity) { return kRanks[rarity].type; }
int ExRarityEnum::AmountSaleBroodmare(RarityEnum rarity)
{
    // The rule takes the rank as a plain number, so renumbering RarityEnum would shift the prices.
    return Rules::PriceOfBroodmare(static_cast<int>(rarity));
}
