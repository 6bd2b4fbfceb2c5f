/*
 * Checks the texts and small sums that the game shows to the player: money and item amounts, ages
 * in months, elapsed time, day changes and growth. Most tests are tables of input and expected
 * text, with the inputs placed on both sides of a limit. Units, growth months and the owner's
 * calendar come from model rows, so those tests load their rows with Have before they calculate.
 */
#include "store/master/BaseCalculation.h"

#include "data/UserModel.h"
#include "data/UserRacerModel.h"
#include "engine/App.h"
#include "engine/Time.h"
#include "store/StoreTest.h"
#include "store/master/MasterItemModel.h"
#include "store/master/MasterRacerGrowthSpeedsModel.h"

struct BaseCalculationTest : StoreTest {
    App app;
};

TEST_F(BaseCalculationTest, GoldIsCountedInMan)
{
    // Money is counted in 万, and each further unit is 10,000 times the last: 100'000'005 splits
    // into 1兆, 0億 and 5万, and the zero part is dropped. With the last argument true the text stops
    // at 9兆9999億9999万; with false the 兆 part may grow past four digits. A negative amount reads as
    // 0万.
    const struct { std::int64_t money; std::string capped, whole; } cases[] = {
        {-5, "0万", "0万"},
        {0, "0万", "0万"},
        {5, "5万", "5万"},
        {10'000, "1億", "1億"},
        {100'000'005, "1兆5万", "1兆5万"},
        {100'010'000, "1兆1億", "1兆1億"},
        {123'456'789, "1兆2345億6789万", "1兆2345億6789万"},
        {1'234'567'890'123, "9兆9999億9999万", "12345兆6789億123万"},
    };
    for (const auto& [money, capped, whole] : cases) {
        EXPECT_EQ(BaseCalculation::MoneyText(money, false, true), capped) << money;
        EXPECT_EQ(BaseCalculation::MoneyText(money, false, false), whole) << money;
    }
}

TEST_F(BaseCalculationTest, AmountsHaveCapsAndUnits)
{
    // The unit is looked up in the item rows: 1 for gems, 2 for money, 3 for friend points, and
    // the item's own id for ItemText.
    Have<MasterItemModel>(
        R"([{"id": 1, "unit": "個"}, {"id": 2, "unit": "G"}, {"id": 3, "unit": "FP"}, {"id": 7, "unit": "皿"}])");
    EXPECT_EQ(BaseCalculation::MoneyText(0, true, true), "0万G");
    // Gems stop at 99999 and items at 9999, while the same 150'000 passes uncapped as friend
    // points.
    EXPECT_EQ(BaseCalculation::GemText(150'000, true), "99999個");
    EXPECT_EQ(BaseCalculation::ItemText(7, 12'345, true), "9999皿");
    EXPECT_EQ(BaseCalculation::ItemText(7, -3, false), "-3");
    EXPECT_EQ(BaseCalculation::FriendPointText(150'000, true), "150000FP");
    EXPECT_EQ(BaseCalculation::SlugText(3), "3匹");
}

TEST_F(BaseCalculationTest, MonthsMakeYears)
{
    // A zero part is left out unless both are zero. Down to -11 the months are shown with their
    // sign; a full negative year gives the error text.
    const struct { int months; std::string text; } cases[] = {
        {24, "2年"}, {13, "1年1ヶ月"}, {11, "11ヶ月"}, {0, "0ヶ月"}, {-11, "-11ヶ月"}, {-12, "エラー"},
    };
    for (const auto& [months, text] : cases) EXPECT_EQ(BaseCalculation::TimeText(months), text);
}

TEST_F(BaseCalculationTest, TellsHowLongAgoSomethingWas)
{
    constexpr int kMinute = 60, kHour = 60 * kMinute, kDay = 24 * kHour;
    // Units round down, so 90 minutes are one hour and a second less than 30 days is 29 days. A
    // time in the future reads like the present.
    const struct { int seconds; std::string text; } cases[] = {
        {-kDay, "なう"},          {59, "なう"},          {60, "1分前"},
        {90 * kMinute, "1時間前"}, {30 * kDay - 1, "29日前"}, {30 * kDay, "1ヶ月以上前"},
    };
    const auto ago = [](int seconds) { return Time::UtcNow().AddSeconds(-seconds).Text("yyyy-MM-dd HH:mm:ss"); };
    for (const auto& [seconds, text] : cases) EXPECT_EQ(BaseCalculation::ShowSubTime(ago(seconds)), text) << seconds;
    // An empty time counts as long ago.
    EXPECT_EQ(BaseCalculation::ShowSubTime(""), "1ヶ月以上前");
}

TEST_F(BaseCalculationTest, DaysChangeAtThePlayersMidnight)
{
    constexpr int kHour = 3600, kDay = 24 * kHour;
    // The local date's midnight is moved back nine hours to give the UTC text that the method
    // takes, so the test expects a player's clock at UTC+9. Eight hours later it is 23:00 UTC on
    // the previous date, yet still day 0.
    const DateTime midnight = DateTime::Parse(Time::LocalNow().Text("yyyy-MM-dd 00:00"))->AddSeconds(-9 * kHour);
    const struct { int seconds, days; } cases[] = {{0, 0}, {8 * kHour, 0}, {kDay - 1, 0}, {-1, 1}, {2 * kDay, 2}};
    for (const auto& [seconds, days] : cases) {
        const std::string time = midnight.AddSeconds(seconds).Text("yyyy-MM-dd HH:mm:ss");
        EXPECT_EQ(BaseCalculation::GetDifferentDays(time), days) << seconds;
    }
    EXPECT_GT(BaseCalculation::GetDifferentDays(""), 0);
}

TEST_F(BaseCalculationTest, AFoalGrowsUpWithTheOwnersCalendar)
{
    // The calendar stands at month 40 and the curve starts at age 12. The foal, born in 31, is 9
    // months old and has 3 to go; the other, born in 23, is 17 and 5 months past the start.
    Have<MasterRacerGrowthSpeedsModel>(R"([{"id": 1, "growthSpeedId": 2, "month": 12}])");
    Have<UserModel>(R"({"id": 1, "egt": 40})");
    Have<UserRacerModel>(R"([{"id": 1, "gsi": 2, "bgt": 31}, {"id": 2, "gsi": 2, "bgt": 23}])");
    const auto foal = UserRacerModel::Get()->FindById(1), grown = UserRacerModel::Get()->FindById(2);
    EXPECT_EQ(BaseCalculation::CalculateGrowSpeedTime(*foal), 3);
    EXPECT_EQ(BaseCalculation::CalcurateGrowthGaugeMonth(*grown), 5);
}

TEST_F(BaseCalculationTest, AHundredPercentIsCertain)
{
    // The draw is random, so many rounds are needed to catch a limit that is off by one.
    for (int i = 0; i < 1000; ++i) {
        EXPECT_TRUE(BaseCalculation::IsInRandomPercent(100));
        EXPECT_FALSE(BaseCalculation::IsInRandomPercent(0));
    }
}
