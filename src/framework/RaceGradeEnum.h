#pragma once

#include <string>

#include "engine/Color.h"

// How much a race counts.
enum class RaceGradeEnum { None, G1, G2, G3 };

namespace ExRaceGradeEnum {
std::string Name(RaceGradeEnum grade);
Color TextColor(RaceGradeEnum grade);
}
