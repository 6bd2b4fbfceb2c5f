#pragma once

#include <string>
#include <string_view>

// Texts are UTF-8. Where characters are counted, cut or typed, the units of UTF-16 are meant. What cannot be read is
// left out.
std::u16string ToUtf16(std::string_view text);
std::string FromUtf16(std::u16string_view units);
