/*
 * Paints a ring of turning rays, then a pale halo and the sun's disc over their inner ends. The
 * angle comes from the clock alone, so Paint keeps no state between frames.
 */
#include "raceflow/SunRays.h"

#include <array>
#include <cmath>
#include <glm/trigonometric.hpp>

#include "engine/Time.h"
#include "engine/draw/View.h"

namespace {
const ComponentType<SunRays> kType;

constexpr int kRays = 14;
constexpr float kDegreesPerSecond = 2, kLength = 1000, kHalo = 1.27f;
}

SunRays::SunRays()
{
    ray = Color::Rgb(0xffffff).WithAlpha(0.26f);
    disc = Color::Rgb(0xfff5c4);
    radius = 162;
}

void SunRays::Paint(View& view) const
{
    const Vector2 middle = view.OnScreen(view.FromCamera(Host()->WorldPosition()));
    const auto at = [&](float degrees) {
        const float angle = glm::radians(degrees);
        return middle + Vector2(std::cos(angle), std::sin(angle)) * kLength;
    };
    // Ray and gap are equally wide, 180 / 14 or about 12.9 degrees, so 14 pairs fill the circle.
    // At 2 degrees a second, a full turn takes 180 seconds.
    const float turned = static_cast<float>(std::fmod(Time::Now() * kDegreesPerSecond, 360.0)), width = 180.0f / kRays;
    for (int i = 0; i < kRays; ++i) {
        const float from = turned + 2 * width * static_cast<float>(i);
        view.painter.Shape(std::array{middle, at(from), at(from + width)}, ray);
    }
    // The larger halo goes first, or it would tint the disc.
    for (const auto& [size, color] : {std::pair(radius * kHalo, disc.WithAlpha(0.4f)), std::pair(radius, disc)})
        view.painter.Box({middle.x - size, middle.y - size, 2 * size, 2 * size},
                         {.shape = BoxShape::Ellipse, .face = color});
}
