/*
 * Paints 30 half transparent white wedges that point from outside the picture to its middle and
 * jump twelve times a second. Paint keeps no state: the places follow from the clock through a
 * hash, so painting twice within one flicker gives the same lines.
 */
#include "race/scene/FocusLines.h"

#include <array>
#include <cmath>
#include <numbers>

#include "engine/Time.h"

namespace {
const ComponentType<FocusLines> kType;

constexpr int kLines = 30;
constexpr double kFlickers = 12;                     // a second
constexpr Vector2 kFree{0.9f, 0.66f}, kOutside{2, 1.5f};  // in parts of half the picture: the middle stays free
constexpr float kThick = 0.035f;
constexpr Color kColor = Color::Rgb(0xffffff).WithAlpha(0.5f);

// A hash from 0 to 1: looks random, but is the same for the same arguments.
float Scattered(int line, double flicker)
{
    const double value = std::sin(line * 12.9898 + flicker * 78.233) * 43758.5453;
    return static_cast<float>(value - std::floor(value));
}
}

void FocusLines::Paint(Painter& painter, const Area& area) const
{
    const Vector2 half(area.width / 2, area.height / 2), middle = Vector2(area.x, area.y) + half;
    // A whole number from 0 to 7199. Starting over every 600 seconds keeps the argument of the
    // sine small.
    const double flicker = std::floor(std::fmod(Time::Now(), 600.0) * kFlickers);
    for (int line = 0; line < kLines; ++line) {
        const float scatter = Scattered(line, flicker);
        const float angle = 2 * std::numbers::pi_v<float> * (static_cast<float>(line) + scatter) / kLines;
        const auto at = [&](float turn, Vector2 reach) { return middle + Vector2(std::cos(turn), std::sin(turn)) * reach * half; };
        // The same scatter sets the length: tips lie from 0.9 to 1.17 of half the width.
        const Vector2 tip = at(angle, kFree * (1 + 0.3f * scatter));
        painter.Shape(std::array{tip, at(angle - kThick, kOutside), at(angle + kThick, kOutside)}, kColor);
    }
}
