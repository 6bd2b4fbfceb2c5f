/*
 * Declares the label lookup for RacerClassEnum, which comes from shared/SlugEnums.h.
 */
#pragma once

#include <string>

#include "shared/SlugEnums.h"

namespace ExRacerClassEnum {
std::string Name(RacerClassEnum racerClass);
}
