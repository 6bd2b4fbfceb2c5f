/*
 * Fills numbered placeholders into a pattern. Each round copies the text before the next brace,
 * adds what Fill returns and cuts both off the pattern, so braces inside an argument are not
 * filled in turn.
 */
#include "framework/text/Format.h"

namespace {
// The text for a placeholder such as "1" or "1:00".
std::string Fill(std::string_view place, std::span<const FormatArgument> arguments)
{
    // Only the first character is read, so 9 is the highest index. A placeholder without a
    // matching argument stays in the text, braces included.
    const auto index = place.empty() ? arguments.size() : static_cast<std::size_t>(place[0] - '0');
    if (index >= arguments.size()) return "{" + std::string(place) + "}";

    std::string text = arguments[index].text;
    const std::size_t sign = text.starts_with('-');
    const std::size_t digits = place.size() > 2 ? place.size() - 2 : 0;
    // The zeros go after the sign: for "1:00", digits is 2, and "-7" becomes "-07".
    if (text.size() < sign + digits) text.insert(sign, sign + digits - text.size(), '0');
    return text;
}
}

std::string Format(std::string_view pattern, std::initializer_list<FormatArgument> arguments)
{
    return Format(pattern, std::span(arguments.begin(), arguments.size()));
}

std::string Format(std::string_view pattern, std::span<const FormatArgument> arguments)
{
    std::string filled;
    for (;;) {
        const std::size_t start = pattern.find('{');
        const std::size_t end = pattern.find('}', start);
        if (start == pattern.npos || end == pattern.npos) return filled.append(pattern);
        filled.append(pattern, 0, start).append(Fill(pattern.substr(start + 1, end - start - 1), arguments));
        pattern.remove_prefix(end + 1);
    }
}
