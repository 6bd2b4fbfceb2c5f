#include "raceflow/SunRays.h"

#include <array>
#include <cmath>
#include <numbers>

#include "engine/Time.h"
#include "engine/draw/View.h"

namespace {
const ComponentType<SunRays> kType;

constexpr int kRays = 14;
constexpr float kDegreesPerSecond = 2, kLength = 1000;
constexpr Color kRay = Color::Rgb(0xffffff).WithAlpha(0.26f), kDisc = Color::Rgb(0xfff5c4);
constexpr float kRadius = 162, kHalo = 206;  // in units of the window
}

void SunRays::Paint(View& view) const
{
    const Vector2 middle = view.OnScreen(view.From(Host()->WorldPosition()));
    const auto at = [&](float degrees) {
        const float angle = degrees * std::numbers::pi_v<float> / 180;
        return middle + Vector2(std::cos(angle), std::sin(angle)) * kLength;
    };
    const float turned = static_cast<float>(std::fmod(Time::Now() * kDegreesPerSecond, 360.0)), width = 180.0f / kRays;
    for (int ray = 0; ray < kRays; ++ray) {
        const float from = turned + 2 * width * static_cast<float>(ray);
        view.painter.Shape(std::array{middle, at(from), at(from + width)}, kRay);
    }
    for (const auto& [radius, color] : {std::pair(kHalo, kDisc.WithAlpha(0.4f)), std::pair(kRadius, kDisc)})
        view.painter.Box({middle.x - radius, middle.y - radius, 2 * radius, 2 * radius},
                         {.shape = BoxShape::Ellipse, .face = color});
}
