#pragma once

#include <string>

// When a slug is at its best.
enum class GrowSpeedEnum { None, Normal, Early1, Early2, Early3, Late1, Late2, Late3, Keep };

namespace ExGrowSpeedEnum {
std::string Name(GrowSpeedEnum growSpeed);
}
