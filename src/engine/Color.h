#pragma once

#include <cstdint>
#include <optional>
#include <string>
#include <string_view>

// A colour; each part from 0 to 1.
struct Color {
    float r = 1, g = 1, b = 1, a = 1;

    // Color::Rgb(0xd03f3d)
    static constexpr Color Rgb(std::uint32_t rgb) { return Rgba(rgb << 8 | 0xff); }
    static constexpr Color Rgba(std::uint32_t rgba)
    {
        return {static_cast<float>(rgba >> 24 & 0xff) / 255, static_cast<float>(rgba >> 16 & 0xff) / 255,
                static_cast<float>(rgba >> 8 & 0xff) / 255, static_cast<float>(rgba & 0xff) / 255};
    }

    // "#rrggbb" or "#rrggbbaa", in any letter case; the "#" may be missing.
    static std::optional<Color> Parse(std::string_view text);
    std::string Html() const;  // "#rrggbb"

    constexpr Color WithAlpha(float alpha) const { return {r, g, b, alpha}; }
    constexpr Color Mixed(Color with, float part) const  // keeps its own alpha
    {
        return {r + (with.r - r) * part, g + (with.g - g) * part, b + (with.b - b) * part, a};
    }
    friend constexpr bool operator==(const Color&, const Color&) = default;
};
