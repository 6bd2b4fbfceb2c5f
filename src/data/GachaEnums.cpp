/*
 * Looks up the box of a lottery group in a fixed table, and picks the animation of a draw by
 * weighted chance from the rarity that was drawn.
 */
#include "data/GachaEnums.h"

#include "data/ProbabilityCalclator.h"
#include "engine/TableOf.h"

namespace {
struct Group { GachaGroupEnum key; int box; };
// Groups may share a box, as Tutorial and Normal do. A new group needs a row of its own here.
constexpr auto kGroups = TableOf<Group>({
    {GachaGroupEnum::None, 4},
    {GachaGroupEnum::Tutorial, 1},
    {GachaGroupEnum::Normal, 1},
    {GachaGroupEnum::Rare, 2},
    {GachaGroupEnum::Event, 4},
    {GachaGroupEnum::ATicket, 4},
    {GachaGroupEnum::STicket, 5},
    {GachaGroupEnum::SSTicket, 6},
});
}

int ExGachaGroupEnum::GetGachaBoxId(GachaGroupEnum group) { return kGroups[group].box; }

GachaAnimationEnum ExGachaAnimationEnum::GetRarityEffectId(RarityEnum rarity)
{
    using enum GachaAnimationEnum;
    // The weights of each case add up to 100, so they read as percentages. Kuji_6 and Kuji_8 are
    // listed only from S upwards, so seeing one promises a high rarity, while Kuji_1 can come with
    // every rarity and gives nothing away.
    const auto draw = ProbabilityCalclator::DetermineFromDict<GachaAnimationEnum>;
    switch (rarity) {
    case RarityEnum::D:
    case RarityEnum::DPlus: return draw({{Kuji_1, 90}, {Kuji_4, 10}});
    case RarityEnum::C:
    case RarityEnum::CPlus: return draw({{Kuji_1, 80}, {Kuji_2, 10}, {Kuji_4, 10}});
    case RarityEnum::B:
    case RarityEnum::BPlus: return draw({{Kuji_1, 70}, {Kuji_2, 10}, {Kuji_3, 10}, {Kuji_4, 10}});
    case RarityEnum::A:
    case RarityEnum::APlus:
        return draw({{Kuji_1, 10}, {Kuji_2, 20}, {Kuji_3, 20}, {Kuji_4, 10}, {Kuji_5, 20}, {Kuji_7, 20}});
    case RarityEnum::S:
    case RarityEnum::SPlus:
        return draw({{Kuji_1, 10}, {Kuji_2, 10}, {Kuji_3, 10}, {Kuji_4, 10}, {Kuji_5, 20}, {Kuji_6, 10},
                     {Kuji_7, 20}, {Kuji_8, 10}});
    case RarityEnum::SS:
    case RarityEnum::SSPlus: return draw({{Kuji_1, 10}, {Kuji_3, 10}, {Kuji_6, 40}, {Kuji_8, 40}});
    default: return Kuji_1;
    }
}
