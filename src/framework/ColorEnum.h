#pragma once

#include <string>

// The colour of a slug's body.
enum class ColorEnum { white, yellow, orange, red, purple, blue, green, gold };

namespace ExColorEnum {
std::string Name(ColorEnum color);
}
