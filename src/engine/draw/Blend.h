#pragma once

#include <cstdint>

// Blends rows of premultiplied pixels. Simple loops, two colour channels at a time, which the compiler vectorises.
namespace Blend {

// Multiplies each channel by factor / 256.
inline std::uint32_t Scale(std::uint32_t pixel, std::uint32_t factor)
{
    const std::uint32_t low = ((pixel & 0x00ff00ff) * factor >> 8) & 0x00ff00ff;
    const std::uint32_t high = (pixel >> 8 & 0x00ff00ff) * factor & 0xff00ff00;
    return low | high;
}

inline std::uint32_t Mean(std::uint32_t a, std::uint32_t b, std::uint32_t c, std::uint32_t d)
{
    constexpr std::uint32_t kParts = 0x00ff00ff;  // two of the four channels, each with room for a sum of four
    const std::uint32_t low = (a & kParts) + (b & kParts) + (c & kParts) + (d & kParts);
    const std::uint32_t high = (a >> 8 & kParts) + (b >> 8 & kParts) + (c >> 8 & kParts) + (d >> 8 & kParts);
    return (low >> 2 & kParts) | (high >> 2 & kParts) << 8;
}

// How much shows through a pixel, from 0 (opaque) to 256 (transparent).
inline std::uint32_t Gap(std::uint32_t pixel) { return 256 - (pixel >> 24) - (pixel >> 31); }

inline void Over(std::uint32_t* to, const std::uint32_t* from, int count)
{
    for (int i = 0; i < count; ++i) to[i] = from[i] + Scale(to[i], Gap(from[i]));
}

inline void PaleOver(std::uint32_t* to, const std::uint32_t* from, int count, std::uint32_t alpha)
{
    for (int i = 0; i < count; ++i) {
        const std::uint32_t pixel = Scale(from[i], alpha);
        to[i] = pixel + Scale(to[i], Gap(pixel));
    }
}

inline void Fill(std::uint32_t* to, std::uint32_t color, int count)
{
    const std::uint32_t gap = Gap(color);
    for (int i = 0; i < count; ++i) to[i] = color + Scale(to[i], gap);
}

}
