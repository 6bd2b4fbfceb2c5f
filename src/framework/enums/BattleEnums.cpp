/*
 * Supplies the Japanese labels for the choices that the host of a race between players can make.
 * Most settings have a constant table from enum value to label, and a NodeName that picks the row.
 * The minute does without a table and builds its label from its own number. Some labels, such as
 * 制限なし and ランダム, occur in several tables, so a label alone does not tell which setting it belongs
 * to.
 */
#include "framework/enums/BattleEnums.h"

#include "engine/TableOf.h"

namespace {
// 限定 admits that age only, 以上 that age and older: a slug of 3 years fits both ThreeAge and
// ThreeAgeOver, one of 4 years only the latter of these two.
constexpr auto kAges = LabelsOf<BattleAgeEnum>({
    {BattleAgeEnum::Default, "制限なし"},
    {BattleAgeEnum::TwoAge, "2歳限定"},
    {BattleAgeEnum::ThreeAge, "3歳限定"},
    {BattleAgeEnum::ThreeAgeOver, "3歳以上"},
    {BattleAgeEnum::FourAgeOver, "4歳以上"},
});

constexpr auto kColors = LabelsOf<BattleColorEnum>({
    {BattleColorEnum::Default, "制限なし"},
    {BattleColorEnum::Yellow, "黄限定"},
    {BattleColorEnum::Orange, "橙限定"},
    {BattleColorEnum::Red, "赤限定"},
    {BattleColorEnum::Purple, "紫限定"},
    {BattleColorEnum::Blue, "青限定"},
    {BattleColorEnum::Green, "緑限定"},
    {BattleColorEnum::Gold, "金限定"},
});

// The values start at 1, so 0 is no condition and has no row. Random is a choice of the host
// beside the real conditions.
constexpr auto kConditions = LabelsOf<BattleConditionEnum>({
    {BattleConditionEnum::Firm, "良"},
    {BattleConditionEnum::Good, "稍重"},
    {BattleConditionEnum::Yielding, "重"},
    {BattleConditionEnum::Soft, "不良"},
    {BattleConditionEnum::Random, "ランダム"},
});

constexpr auto kJockeys = LabelsOf<BattleJockeyEnum>({
    {BattleJockeyEnum::Default, "制限なし"},
    {BattleJockeyEnum::Rookie, "見習い騎手限定"},
});

// Default is a real course here, 大都会 with the value 1, and does not mean "no limit" as it does for
// age, colour, jockey, rank and sex.
constexpr auto kRaceCourses = LabelsOf<BattleRaceCourseEnum>({
    {BattleRaceCourseEnum::Default, "大都会"},
    {BattleRaceCourseEnum::City, "住宅街"},
    {BattleRaceCourseEnum::AncientCity, "古都"},
    {BattleRaceCourseEnum::Factory, "工場"},
    {BattleRaceCourseEnum::AmusementPark, "遊園地"},
    {BattleRaceCourseEnum::Ruins, "廃墟"},
    {BattleRaceCourseEnum::LakeSide, "湖畔"},
    {BattleRaceCourseEnum::Mountain, "山岳"},
    {BattleRaceCourseEnum::Country, "田園"},
    {BattleRaceCourseEnum::Coast, "海岸"},
    {BattleRaceCourseEnum::Random, "ランダム"},
});

// From DPlus up, the label names an upper bound and lets in the lower ranks too: CPlus admits D,
// D+, C and C+. D has nothing below it, so its label leaves out 以下.
constexpr auto kRanks = LabelsOf<BattleRankEnum>({
    {BattleRankEnum::Default, "制限なし"},
    {BattleRankEnum::D, "D限定"},
    {BattleRankEnum::DPlus, "D+以下限定"},
    {BattleRankEnum::C, "C以下限定"},
    {BattleRankEnum::CPlus, "C+以下限定"},
    {BattleRankEnum::B, "B以下限定"},
    {BattleRankEnum::BPlus, "B+以下限定"},
    {BattleRankEnum::A, "A以下限定"},
    {BattleRankEnum::APlus, "A+以下限定"},
    {BattleRankEnum::S, "S以下限定"},
    {BattleRankEnum::SPlus, "S+以下限定"},
    {BattleRankEnum::SS, "SS以下限定"},
    {BattleRankEnum::SSPlus, "SS+以下限定"},
});

// Both is a limit of its own, marked ○, and must not be confused with Default, which sets no
// limit.
constexpr auto kSexes = LabelsOf<BattleSexEnum>({
    {BattleSexEnum::Default, "制限なし"},
    {BattleSexEnum::Male, "♂限定"},
    {BattleSexEnum::Female, "♀限定"},
    {BattleSexEnum::Both, "○限定"},
});

// Starts at 1 and ends with Random, like the conditions.
constexpr auto kWeathers = LabelsOf<BattleWeatherEnum>({
    {BattleWeatherEnum::Sunny, "晴れ"},
    {BattleWeatherEnum::Cloudy, "曇り"},
    {BattleWeatherEnum::Rainy, "雨"},
    {BattleWeatherEnum::Random, "ランダム"},
});
}

// A member added to one of these enums needs a row in its table before its NodeName can give a
// label.
std::string ExBattleAgeEnum::NodeName(BattleAgeEnum age) { return kAges[age].label; }
std::string ExBattleColorEnum::NodeName(BattleColorEnum color) { return kColors[color].label; }
std::string ExBattleConditionEnum::NodeName(BattleConditionEnum condition) { return kConditions[condition].label; }
std::string ExBattleJockeyEnum::NodeName(BattleJockeyEnum jockey) { return kJockeys[jockey].label; }
std::string ExBattleRaceCourseEnum::NodeName(BattleRaceCourseEnum raceCourse) { return kRaceCourses[raceCourse].label; }
std::string ExBattleRankEnum::NodeName(BattleRankEnum rank) { return kRanks[rank].label; }
std::string ExBattleSexEnum::NodeName(BattleSexEnum sex) { return kSexes[sex].label; }
std::string ExBattleWeatherEnum::NodeName(BattleWeatherEnum weather) { return kWeathers[weather].label; }

// The value of the enum is the minute itself, so FiftyFive gives "55分". There is no padding: Five
// gives "5分" and Zero gives "0分".
std::string ExBattleMinuteEnum::NodeName(BattleMinuteEnum minute)
{
    return std::to_string(static_cast<int>(minute)) + "分";
}
