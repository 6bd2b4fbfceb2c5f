#pragma once

#include <string>

#include "shared/SlugEnums.h"

namespace ExSexEnum {
std::string Name(SexEnum sex);  // the mark beside a slug's name
}
