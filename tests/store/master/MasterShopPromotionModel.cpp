/*
 * Checks how a shop promotion reads its two times, shows them, and decides whether it is valid at
 * a given moment.
 */
#include "store/master/MasterShopPromotionModel.h"

#include "engine/App.h"
#include "store/StoreTest.h"

struct MasterShopPromotionModelTest : StoreTest {
    App app;
};

TEST_F(MasterShopPromotionModelTest, TellsItsTimesOnTheDevicesClock)
{
    // The start has single quotes inside its string and the end has none; both must be read as the
    // same moment. The expected text is nine hours later than the stored one, which moves 18:30 to
    // 03:30 of the next day.
    Have<MasterShopPromotionModel>(R"([
        {"id": 1, "startTime": "'2020-01-01 18:30:00'", "endTime": "2020-01-01 18:30:00"}])");
    const auto promotion = MasterShopPromotionModel::Get()->First();
    EXPECT_EQ(promotion->StartTimeText(), "01/02(木) 03:30");
    EXPECT_EQ(promotion->StartTime(), promotion->EndTime());
}

TEST_F(MasterShopPromotionModelTest, BothEndsAreValid)
{
    Have<MasterShopPromotionModel>(R"([
        {"id": 1, "startTime": "2020-01-01 00:00:00", "endTime": "2020-01-02 00:00:00"}])");
    const auto promotions = MasterShopPromotionModel::Get();
    const DateTime start = promotions->First()->StartTime(), end = promotions->First()->EndTime();
    EXPECT_EQ(promotions->FindAllByValidDateTime(start).size(), 1u);
    EXPECT_EQ(promotions->FindAllByValidDateTime(end).size(), 1u);
    // One second outside either end is enough to drop the promotion.
    EXPECT_EQ(promotions->FindAllByValidDateTime(start.AddSeconds(-1)).size(), 0u);
    EXPECT_EQ(promotions->FindAllByValidDateTime(end.AddSeconds(1)).size(), 0u);
}
