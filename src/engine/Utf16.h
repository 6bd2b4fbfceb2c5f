#pragma once

#include <string>
#include <string_view>

// Texts are UTF-8, but are counted, cut and typed in UTF-16 units. These functions leave out what is invalid.
std::u16string ToUtf16(std::string_view text);
std::string FromUtf16(std::u16string_view units);
