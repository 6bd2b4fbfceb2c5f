#include "care/TrainingPreview.h"

#include <algorithm>

#include "data/RankCalculation.h"

namespace {
float PartOf(RankCalculation::Band band, int value)
{
    return static_cast<float>(value - band.low) / static_cast<float>(band.high - band.low);
}
}

TrainingPreview TrainingPreview::Of(int value, int limit, int step)
{
    const int after = std::min(value + step, limit);
    const auto rank = RankCalculation::GetParameterRank(after);
    const auto band = RankCalculation::GetParameterRankRange(value);
    if (after <= band.high) return {rank, PartOf(band, value), PartOf(band, after)};
    return {rank, 0, PartOf(RankCalculation::GetParameterRankRange(after), after)};  // a new rank begins at its start
}
