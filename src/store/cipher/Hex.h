#pragma once

#include <string>
#include <string_view>

// Two hexadecimal digits for each byte.
namespace Hex {
std::string Small(std::string_view bytes);
std::string Capital(std::string_view bytes);
}
