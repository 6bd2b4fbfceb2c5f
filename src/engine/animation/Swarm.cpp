#include "engine/animation/Swarm.h"

#include <cmath>

#include "engine/animation/Particles.h"
#include "engine/draw/View.h"

namespace {
const ComponentType<Swarm> kType;

constexpr float kFading = 0.3f;  // each fades out in this last part of its time
constexpr float kNearest = 8;    // in sizes: a butterfly closer to the camera would fill the screen

// A pseudo-random value from -0.5 to 0.5, always the same for the same number.
float Chance(std::uint32_t number)
{
    number = (number ^ number >> 16) * 0x7feb352d;
    number = (number ^ number >> 15) * 0x846ca68b;
    return static_cast<float>((number ^ number >> 16) & 0xffff) / 0xffff - 0.5f;
}

Vector3 Chances(std::uint32_t number) { return {Chance(number), Chance(number + 1), Chance(number + 2)}; }
}

Swarm::Swarm()
{
    count = 8;
    seconds = growth = 1;
    size = 0.1f;
}

void Swarm::Paint(View& view) const
{
    const auto particles = Host()->Get<Particles>();
    if (!particles || !particles->IsPlaying()) return;
    // A looping swarm is complete from the first frame on.
    const double age = particles->Age() + (particles->loops ? seconds : 0);
    for (int number = 0; number < count; ++number)
        PaintOne(view, number, age, particles->loops ? INFINITY : particles->duration);
}

// They start one after the other. Each restarts when its time is over, if it can finish before `end`.
void Swarm::PaintOne(View& view, int number, double age, double end) const
{
    const double begin = static_cast<double>(number) / count, turns = age / seconds - begin;
    if (turns < 0 || (begin + std::floor(turns) + 1) * seconds > end) return;
    const auto part = static_cast<float>(turns - std::floor(turns));
    const auto dice = static_cast<std::uint32_t>(static_cast<int>(turns) * count + number) * 8;

    const float time = part * seconds;
    const Vector3 way = room * Chances(dice) + (speed + difference * Chances(dice + 3)) * time;
    const Vector3 place = Host()->ToWorld(way) - Vector3(0, fall / 2 * time * time, 0);
    const float distance = view.FromCamera(place).z;
    const float nearest = flutters ? std::max(1.0f, kNearest * size) : 1;
    if (distance < nearest) return;

    const Color color = colors.empty() ? Color() : colors[dice / 8 % colors.size()];
    const Vector2 canvas = Vector2(64, 64);
    const Figure figure{picture.Path() + color.Html(), canvas, [this, color, canvas](Painter& painter) {
                            painter.Picture({0, 0, canvas.x, canvas.y}, picture, color.WithAlpha(1));
                        }};
    const float tall = size * (1 + (growth - 1) * part);
    const float turn = flutters ? std::abs(std::cos(time * 5 + Chance(dice + 6) * 6)) : 1;
    const Area area = view.Upright(place, {tall * std::max(turn, 0.2f), tall});
    const float comesClose = flutters ? std::min(1.0f, (distance - nearest) / size) : 1;
    const float alpha = color.a * comesClose * std::min(1.0f, (1 - part) / kFading);
    view.Stand(distance, [=, &view] {
        view.painter.BeginAlpha(alpha);
        view.painter.Moving(area, figure);
        view.painter.End();
    });
}
