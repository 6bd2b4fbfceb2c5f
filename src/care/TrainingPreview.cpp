/*
 * Works out the rank after a training and two slider positions, where 0 is the low end of a rank's
 * band and 1 its high end.
 */
#include "care/TrainingPreview.h"

#include <algorithm>

#include "store/master/RankCalculation.h"

float TrainingPreview::Fill(float value, float shown)
{
    const auto band = RankCalculation::GetParameterRankRange(static_cast<int>(value));
    const auto low = static_cast<float>(band.low), high = static_cast<float>(band.high);
    return (std::min(shown, high) - low) / (high - low);
}

TrainingPreview TrainingPreview::Of(int value, int limit, int step)
{
    const int after = std::min(value + step, limit);
    const bool isNewRank = after > RankCalculation::GetParameterRankRange(value).high;  // its scale begins empty
    const auto now = static_cast<float>(value), then = static_cast<float>(after);
    // In a band from 100 to 200, value 120 and step 30 give 0.2 and 0.5.
    return {RankCalculation::GetParameterRank(after), isNewRank ? 0 : Fill(now, now), Fill(isNewRank ? then : now, then)};
}
