/*
 * Turns amounts, durations and server times into the short Japanese texts of the game, and draws
 * random chances. The amount functions limit the number where a limit applies and then append the
 * unit of the item, which UnitOf looks up in the master data. The time functions parse the
 * server's text first and compare it with the current UTC time. Nothing is kept between calls.
 */
#include "store/master/BaseCalculation.h"

#include <algorithm>
#include <cmath>

#include "engine/Random.h"
#include "engine/Time.h"
#include "framework/GameConstants.h"
#include "store/master/MasterItemModel.h"

namespace {
// These limits affect the displayed text alone; the amounts passed in are copies and stay as they
// are for the caller.
constexpr std::int64_t kMostGems = 99'999, kMostItems = 9'999;
constexpr double kMinute = 60, kHour = 60 * kMinute, kDay = 24 * kHour;

// Without isShowUnit the master data is not touched at all. An item that is not found gives an
// empty unit, so the bare number is still shown.
std::string UnitOf(int itemId, bool isShowUnit)
{
    const auto item = isShowUnit ? MasterItemModel::Get()->FindById(itemId) : nullptr;
    return item ? item->Unit() : "";
}
std::string UnitOf(ItemEnum item, bool isShowUnit) { return UnitOf(static_cast<int>(item), isShowUnit); }

DateTime Parse(const std::string& time) { return DateTime::Parse(time).value_or(DateTime()); }
// Rounding down to whole local days makes the date count, not the time passed: 23:59 and 00:01 the
// next day are two minutes but one day apart.
double DayOf(DateTime time) { return std::floor(Time::ToLocal(time).UnixSeconds() / kDay); }  // in local time

// The cast drops the fraction, so 1.9 days read as one day.
std::string Whole(double number, const char* unit) { return std::to_string(static_cast<int>(number)) + unit; }
}

std::string BaseCalculation::MoneyText(std::int64_t money, bool isShowUnit, bool isCounterStop)
{
    const std::string unit = UnitOf(ItemEnum::Gold, isShowUnit);
    // Must come before the parts are added: for zero each part would be skipped and the text would
    // hold no number.
    if (money <= 0) return "0万" + unit;
    if (isCounterStop) money = std::min(money, GameConstants::Value::MaxGoldDisplayNumber);

    std::string text;
    // Parts that are zero are left out. An amount of 100,000,005 gives 1兆 and 5万 with no 億 between
    // them, and 12,345 gives 1億2345万.
    const auto add = [&](std::int64_t count, const char* name) {
        if (count > 0) text += std::to_string(count) + name;
    };
    add(money / MONEY_CHO_UNIT, "兆");
    add(money % MONEY_CHO_UNIT / MONEY_OKU_UNIT, "億");
    add(money % MONEY_OKU_UNIT, "万");
    return text + unit;
}

std::string BaseCalculation::GemText(std::int64_t gem, bool isShowUnit)
{
    return std::to_string(std::min(gem, kMostGems)) + UnitOf(ItemEnum::Gem, isShowUnit);
}

std::string BaseCalculation::ItemText(int itemId, std::int64_t amount, bool isShowUnit)
{
    return std::to_string(std::min(amount, kMostItems)) + UnitOf(itemId, isShowUnit);
}

std::string BaseCalculation::CostFreeText(std::int64_t, bool) { return "無料"; }

std::string BaseCalculation::FriendPointText(int fp, bool isShowUnit)
{
    return std::to_string(fp) + UnitOf(ItemEnum::FriendPoint, isShowUnit);
}

std::string BaseCalculation::SlugText(int amount)
{
    return std::to_string(amount) + GameConstants::Unit::SlugCount;
}

std::string BaseCalculation::TimeText(int months)
{
    // Whole negative years are refused here, so the division below never gives a negative number
    // of years.
    if (months <= -GameConstants::Value::MonthsInYear) return "エラー";
    const int years = months / GameConstants::Value::MonthsInYear, rest = months % GameConstants::Value::MonthsInYear;
    std::string text = years > 0 ? std::to_string(years) + GameConstants::Unit::Year : "";
    // Months are left out after full years but kept when there are no years: 27 months give 2
    // years and 3 months, 24 give just 2 years, and 0 gives 0 months.
    if (years == 0 || rest != 0) text += std::to_string(rest) + GameConstants::Unit::Month;
    return text;
}

std::string BaseCalculation::ShowSubTime(const std::string& time)
{
    const double seconds = GetSubTime(time);
    // The units are tried from the largest down, so the first match wins. 90,000 seconds pass the
    // day test and give 1日前. A time in the future gives negative seconds and ends at the last
    // line.
    if (seconds >= 30 * kDay) return "1ヶ月以上前";
    if (seconds >= kDay) return Whole(seconds / kDay, "日前");
    if (seconds >= kHour) return Whole(seconds / kHour, "時間前");
    if (seconds >= kMinute) return Whole(seconds / kMinute, "分前");
    return "なう";
}

double BaseCalculation::GetSubTime(const std::string& time) { return SecondsBetween(Parse(time), Time::UtcNow()); }

int BaseCalculation::GetDifferentDays(const std::string& time)
{
    return static_cast<int>(std::abs(DayOf(Time::UtcNow()) - DayOf(Parse(time))));
}

// The upper bound is exclusive, so 101 is needed for 100 to come up.
int BaseCalculation::GetRandomPercent() { return Random::Range(1, 101); }
// A value of 0 fails without drawing a number. Since a draw is at least 1, a negative value fails
// too, and 100 or more always succeeds.
bool BaseCalculation::IsInRandomPercent(int value) { return value != 0 && GetRandomPercent() <= value; }
