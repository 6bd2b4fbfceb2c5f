/*
 * Finds where a growth curve begins and peaks among rows that mix several curves.
 */
#include "store/master/MasterRacerGrowthSpeedsModel.h"

#include "store/StoreTest.h"

struct MasterRacerGrowthSpeedsModelTest : StoreTest {};

TEST_F(MasterRacerGrowthSpeedsModelTest, EachCurveHasItsBeginningAndItsPeak)
{
    Have<MasterRacerGrowthSpeedsModel>(R"([
        {"id": 1, "growthSpeedId": 1, "month": 3, "increase": 99},
        {"id": 2, "growthSpeedId": 2, "month": 0, "increase": 5},
        {"id": 3, "growthSpeedId": 2, "month": 20, "increase": 9},
        {"id": 4, "growthSpeedId": 2, "month": 12, "increase": 3},
        {"id": 5, "growthSpeedId": 2, "month": 16, "increase": 9}])");
    const auto curves = MasterRacerGrowthSpeedsModel::Get();
    // Month 0 is passed over, so the beginning is 12.
    EXPECT_EQ(curves->GetTimeFollowGrowSpeedId(2), 12);
    EXPECT_EQ(curves->GetMaxIncreaseGrowthSpeed(2), 9);
    // Months 20 and 16 share the highest increase, 9, and the earlier one wins.
    EXPECT_EQ(curves->GetPeakGrowthSpeed(2)->Month(), 16);
    // Curve 3 has no rows, so there is no peak.
    EXPECT_FALSE(curves->GetPeakGrowthSpeed(3));
}
