/*
 * Turns the condition of a racecourse and its weather into Japanese labels, through two constant
 * tables that are indexed by the enum value.
 */
#include "framework/RacecourseEnums.h"

#include "engine/TableOf.h"

namespace {
// Good reads 微妙 here but 稍重 in the table for battles, so the labels of the two enums cannot stand
// in for each other.
constexpr auto kConditions = LabelsOf<RaceCourseConditionEnum>({
    {RaceCourseConditionEnum::None, ""},
    {RaceCourseConditionEnum::Firm, "良"},
    {RaceCourseConditionEnum::Good, "微妙"},
    {RaceCourseConditionEnum::Yielding, "重"},
    {RaceCourseConditionEnum::Soft, "不良"},
});

constexpr auto kWeathers = LabelsOf<RacecourseWeatherEnum>({
    {RacecourseWeatherEnum::None, ""},
    {RacecourseWeatherEnum::Sunny, "晴れ"},
    {RacecourseWeatherEnum::Cloudy, "曇り"},
    {RacecourseWeatherEnum::Rainy, "雨"},
});
}

std::string ExRaceCourseConditionEnum::Name(RaceCourseConditionEnum condition) { return kConditions[condition].label; }
std::string ExRacecourseWeatherEnum::Name(RacecourseWeatherEnum weather) { return kWeathers[weather].label; }
