/*
 * Parses numbers of several types through one strict template. Blanks at the ends are trimmed, the
 * characters are checked, and std::from_chars must then use up the whole text; a failure on the
 * way gives back the caller's otherwise.
 */
#include "framework/ExNumber.h"

#include <charconv>
#include <string>
#include <type_traits>

namespace {
template <class Number>
Number Read(std::string_view str, Number otherwise)
{
    constexpr std::string_view kBlanks = " \t\n\v\f\r";
    const auto start = str.find_first_not_of(kBlanks);
    if (start == str.npos) return otherwise;
    std::string text(str.substr(start, str.find_last_not_of(kBlanks) - start + 1));

    // Commas are dropped wherever they stand, but just for floating point: ToInt refuses "1,234".
    if (std::is_floating_point_v<Number>) std::erase(text, ',');
    // from_chars takes no leading plus, so "+5" becomes "5". "+-5" keeps its plus and is refused,
    // not read as -5.
    if (text.starts_with('+') && !text.starts_with("+-")) text.erase(0, 1);
    // Keeps out "inf" and "nan", which from_chars would read as floating-point numbers.
    if (text.find_first_not_of("0123456789+-.eE") != text.npos) return otherwise;

    Number number{};
    const auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), number);
    // A number out of range is an error too: ToByte("256", 7) gives 7. For ToInt, "12.5" stops at
    // the point and is refused.
    return error == std::errc() && end == text.data() + text.size() ? number : otherwise;
}
}

int ExNumber::ToInt(std::string_view str, int otherwise) { return Read(str, otherwise); }
std::int64_t ExNumber::ToLong(std::string_view str, std::int64_t otherwise) { return Read(str, otherwise); }
std::uint8_t ExNumber::ToByte(std::string_view str, std::uint8_t otherwise) { return Read(str, otherwise); }
float ExNumber::ToFloat(std::string_view str, float otherwise) { return Read(str, otherwise); }
double ExNumber::ToDouble(std::string_view str, double otherwise) { return Read(str, otherwise); }
