/*
 * Scans the table for the points of one growth curve, to find its first month and its peak.
 */
#include "store/master/MasterRacerGrowthSpeedsModel.h"

int MasterRacerGrowthSpeedsModel::GetTimeFollowGrowSpeedId(int growthSpeedId) const
{
    int first = 0;
    // A `first` of 0 means none found yet, so only months above 0 count, and a curve without one
    // gives 0.
    for (const auto& point : FindAll())
        if (point->GrowthSpeedId() == growthSpeedId && point->Month() > 0 && (first == 0 || point->Month() < first))
            first = point->Month();
    return first;
}

int MasterRacerGrowthSpeedsModel::GetMaxIncreaseGrowthSpeed(int growthSpeedId) const
{
    const auto peak = GetPeakGrowthSpeed(growthSpeedId);
    // An id without points has no peak, and gives 0.
    return peak ? peak->Increase() : 0;
}

Row<MasterRacerGrowthSpeedsEntity> MasterRacerGrowthSpeedsModel::GetPeakGrowthSpeed(int growthSpeedId) const
{
    Row<MasterRacerGrowthSpeedsEntity> peak;
    for (const auto& point : FindAll()) {
        if (point->GrowthSpeedId() != growthSpeedId) continue;
        // Of equal increases the earlier month wins, whatever the order of the rows: 5 in month 30
        // gives way to 5 in month 24.
        if (!peak || point->Increase() > peak->Increase() ||
            (point->Increase() == peak->Increase() && point->Month() <= peak->Month()))
            peak = point;
    }
    return peak;
}
