#pragma once

#include <string>
#include <string_view>

#include "engine/Color.h"

namespace StringUtil {
std::string Color(std::string_view str, ::Color color);
std::string Emphasize(std::string_view str);  // in the red of what matters
std::string Size(std::string_view str, int size);
std::string WithoutSpacing(const std::string& str);  // no letters drawn together, for columns and boards
std::string AsTyped(std::string_view str);  // what looks like a mark is shown, not followed
std::string GetRandomString(int length);  // small hexadecimal digits; up to 36, with "-" between them
bool IsValidEmail(const std::string& address);
}
