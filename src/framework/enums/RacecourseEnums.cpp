/*
 * Labels the state of the track and the weather, and derives the tint that the weather lays over
 * the world. In both enums None comes last, though its row stands first here.
 */
#include "framework/enums/RacecourseEnums.h"

#include "engine/TableOf.h"

namespace {
constexpr auto kConditions = LabelsOf<RaceCourseConditionEnum>({
    {RaceCourseConditionEnum::None, ""},
    {RaceCourseConditionEnum::Firm, "良"},
    {RaceCourseConditionEnum::Good, "微妙"},
    {RaceCourseConditionEnum::Yielding, "重"},
    {RaceCourseConditionEnum::Soft, "不良"},
});

// One grey-blue serves every weather; only its strength varies.
constexpr Color kOvercast = Color::Rgb(0x5f7488);
// The last field is the veil's alpha, from 0 for no tint up to 1 for full cover.
struct Weather { RacecourseWeatherEnum key; const char* label; float dark; };
constexpr auto kWeathers = TableOf<Weather>({
    {RacecourseWeatherEnum::None, "", 0},
    {RacecourseWeatherEnum::Sunny, "晴れ", 0},
    {RacecourseWeatherEnum::Cloudy, "曇り", 0.14f},
    {RacecourseWeatherEnum::Rainy, "雨", 0.34f},
});
}

std::string ExRaceCourseConditionEnum::Name(RaceCourseConditionEnum condition) { return kConditions[condition].label; }
std::string ExRacecourseWeatherEnum::Name(RacecourseWeatherEnum weather) { return kWeathers[weather].label; }
// Rain gives the overcast colour at alpha 0.34, clouds 0.14; sun and None give alpha 0, so no tint
// shows.
Color ExRacecourseWeatherEnum::Veil(RacecourseWeatherEnum weather) { return kOvercast.WithAlpha(kWeathers[weather].dark); }
