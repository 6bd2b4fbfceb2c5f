/*
 * Declares the label and text colour of RaceGradeEnum, which comes from shared/SlugEnums.h.
 */
#pragma once

#include <string>

#include "engine/Color.h"
#include "shared/SlugEnums.h"

namespace ExRaceGradeEnum {
std::string Name(RaceGradeEnum grade);
Color TextColor(RaceGradeEnum grade);
}
