#pragma once

#include <string>
#include <string_view>

#include "engine/Color.h"

namespace StringUtil {
std::string Color(std::string_view str, ::Color color);
std::string Emphasize(std::string_view str);  // in the colour for emphasis
std::string Size(std::string_view str, int size);
std::string WithoutSpacing(const std::string& str);  // without marks that pull letters together, for columns
std::string AsTyped(std::string_view str);  // escapes marks, so that they are shown as text
std::string GetRandomString(int length);  // the first characters of a random UUID; at most 36
bool IsValidEmail(const std::string& address);
}
