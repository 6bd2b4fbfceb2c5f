/*
 * Finds the rank of a number in a sorted table of lower bounds, or by plain arithmetic for the
 * small scale of 0 to 15.
 */
#include "store/master/RankCalculation.h"

#include <algorithm>
#include <array>

namespace {
// Where each rank from D to SS+ begins, and where the scale ends.
using Scale = std::array<int, 13>;
constexpr Scale kParameter{0, 30, 50, 70, 90, 110, 130, 150, 170, 190, 210, 230, 256};
constexpr Scale kSum{0, 300, 350, 400, 450, 500, 550, 600, 650, 700, 750, 800, 1021};

// The first bound above the value has the rank's number as its index: for 95 that is 110, at index
// 5. Below 0 the index is 0.
RarityEnum RankOn(const Scale& scale, int value)
{
    const auto next = std::ranges::upper_bound(scale, value);
    return next == scale.end() ? RarityEnum::None : static_cast<RarityEnum>(next - scale.begin());
}
}

RarityEnum RankCalculation::GetParameterRank(int value) { return RankOn(kParameter, value); }
RarityEnum RankCalculation::GetSumParameterRank(int value) { return RankOn(kSum, value); }

RarityEnum RankCalculation::GetMaskParameterRank(int value)
{
    if (value < 0 || value > 15) return RarityEnum::None;
    // Two neighbours share a rank: 6 and 7 both give C plus 3.
    return static_cast<RarityEnum>(static_cast<int>(RarityEnum::C) + value / 2);
}

RankCalculation::Band RankCalculation::GetParameterRankRange(int value)
{
    const auto rank = static_cast<std::size_t>(GetParameterRank(value));
    // 95 has rank 5, so its band runs from 90, at index 4, to 109, one below the next bound.
    return rank == 0 ? Band{0, 0} : Band{kParameter[rank - 1], kParameter[rank] - 1};
}
