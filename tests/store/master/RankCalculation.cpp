/*
 * Checks the scales that turn a number into a rank, at the values where the rank changes. Three
 * functions with the same signature share one table of cases; a second test asks for the whole
 * band around a value.
 */
#include "store/master/RankCalculation.h"

#include <gtest/gtest.h>

using enum RarityEnum;

TEST(RankCalculation, ScalesTurnAtTheirBounds)
{
    // Each scale has its own bounds and its own first rank: 0 is D as a parameter but C as a mask
    // parameter. Just outside a scale the rank is None, as for -1 and 256.
    const struct { RarityEnum (*rankOf)(int); int value; RarityEnum rank; } cases[] = {
        {RankCalculation::GetParameterRank, -1, None},        {RankCalculation::GetParameterRank, 0, D},
        {RankCalculation::GetParameterRank, 29, D},           {RankCalculation::GetParameterRank, 30, DPlus},
        {RankCalculation::GetParameterRank, 229, SS},         {RankCalculation::GetParameterRank, 230, SSPlus},
        {RankCalculation::GetParameterRank, 255, SSPlus},     {RankCalculation::GetParameterRank, 256, None},
        {RankCalculation::GetMaskParameterRank, -1, None},    {RankCalculation::GetMaskParameterRank, 0, C},
        {RankCalculation::GetMaskParameterRank, 1, C},        {RankCalculation::GetMaskParameterRank, 2, CPlus},
        {RankCalculation::GetMaskParameterRank, 15, SPlus},   {RankCalculation::GetMaskParameterRank, 16, None},
        {RankCalculation::GetSumParameterRank, 299, D},       {RankCalculation::GetSumParameterRank, 300, DPlus},
        {RankCalculation::GetSumParameterRank, 1020, SSPlus}, {RankCalculation::GetSumParameterRank, 1021, None},
    };
    for (const auto& [rankOf, value, rank] : cases) EXPECT_EQ(rankOf(value), rank) << value;
}

TEST(RankCalculation, ABandHoldsItsValue)
{
    // Both ends belong to the band: 175 lies in 170 to 189. A value outside the scale gives 0 to
    // 0, which differs from the lowest band, 0 to 29, only in its high end.
    const struct { int value, low, high; } cases[] = {
        {0, 0, 29}, {175, 170, 189}, {240, 230, 255}, {-1, 0, 0}, {300, 0, 0}};
    for (const auto& [value, low, high] : cases) {
        const auto band = RankCalculation::GetParameterRankRange(value);
        EXPECT_EQ(band.low, low) << value;
        EXPECT_EQ(band.high, high) << value;
    }
}
