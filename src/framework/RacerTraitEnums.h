#pragma once

#include "engine/NameOf.h"

// What a slug is born with.
enum class HomeTownEnum { Hokkaido = 1, Tohoku, Kanto, Tyubu, Kinki, Tyugoku, Shikoku, Kyusyu };
// How many metres lie between a slug's shortest and its longest distance.
enum class FlexibilityEnum { Flexibility1 = 400, Flexibility2 = 600, Flexibility3 = 800 };
template <>
inline constexpr MemberRange kMemberRange<FlexibilityEnum>{400, 800};
