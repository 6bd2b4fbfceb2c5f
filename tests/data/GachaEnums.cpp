/*
 * Draws effects at random for four ranks and compares the set of those seen with the set expected.
 */
#include "data/GachaEnums.h"

#include <gtest/gtest.h>

#include <set>

TEST(GachaAnimationEnum, EachRankHasItsEffects)
{
    using enum GachaAnimationEnum;
    const struct { RarityEnum rarity; std::set<GachaAnimationEnum> effects; } cases[] = {
        {RarityEnum::None, {Kuji_1}},
        {RarityEnum::DPlus, {Kuji_1, Kuji_4}},
        {RarityEnum::BPlus, {Kuji_1, Kuji_2, Kuji_3, Kuji_4}},
        {RarityEnum::SS, {Kuji_1, Kuji_3, Kuji_6, Kuji_8}},
    };
    for (const auto& [rarity, effects] : cases) {
        std::set<GachaAnimationEnum> seen;
        // Many draws give a rare effect its chance to appear, and comparing whole sets also
        // catches an effect that the rank must not have.
        for (int i = 0; i < 1000; ++i) seen.insert(ExGachaAnimationEnum::GetRarityEffectId(rarity));
        EXPECT_EQ(seen, effects) << ExRarityEnum::Name(rarity);
    }
}
