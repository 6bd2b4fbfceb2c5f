#pragma once

#include <string>

#include "engine/Color.h"

// The places with a racecourse.
enum class RaceCourseEnum {
    Tokyo = 1,
    Nakayama,
    Kyoto,
    Hanshin,
    Chukyo,
    Sapporo,
    Hakodate,
    Fukushima,
    Niigata,
    Kokura,
    Longchamp,
    Meydan,
};

enum class RacecourseInOutEnum { None, In, Out, Straight };
enum class RaceCourseConditionEnum { Firm = 1, Good, Yielding, Soft, None };
enum class RacecourseWeatherEnum { Sunny = 1, Cloudy, Rainy, None };

namespace ExRaceCourseConditionEnum {
std::string Name(RaceCourseConditionEnum condition);
}

namespace ExRacecourseWeatherEnum {
std::string Name(RacecourseWeatherEnum weather);
Color Veil(RacecourseWeatherEnum weather);  // the colour that it mixes into the whole world
}
