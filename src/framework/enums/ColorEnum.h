/*
 * Declares the label lookup for ColorEnum, which itself comes from shared/SlugEnums.h.
 */
#pragma once

#include <string>

#include "shared/SlugEnums.h"

namespace ExColorEnum {
std::string Name(ColorEnum color);
}
