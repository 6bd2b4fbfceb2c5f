/*
 * Converts between colour text and Color; Parse gives nullopt for text of the wrong length or with
 * other characters than hex digits.
 */
#include "engine/Color.h"

#include <charconv>
#include <cmath>
#include <cstdio>

std::optional<Color> Color::Parse(std::string_view text)
{
    if (text.starts_with('#')) text.remove_prefix(1);
    if (text.size() != 6 && text.size() != 8) return std::nullopt;

    std::uint32_t number = 0;
    const auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), number, 16);
    // from_chars stops without an error at the first character that is no hex digit, as after five
    // in "12345g", so the end must be checked too.
    if (error != std::errc() || end != text.data() + text.size()) return std::nullopt;
    return text.size() == 6 ? Rgb(number) : Rgba(number);
}

std::string Color::Html() const
{
    // Rounds to the nearest step: 0.5 becomes 127.5, then 128, written as 80.
    const auto byte = [](float part) { return static_cast<unsigned>(std::lround(part * 255)) & 0xff; };
    // Seven characters and the closing null.
    char text[8];
    std::snprintf(text, sizeof text, "#%02x%02x%02x", byte(r), byte(g), byte(b));
    return text;
}
