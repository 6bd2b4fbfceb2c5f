/*
 * Paints rows of pictures and bands along the x axis, just for the stretch that the camera can
 * see, and moves the walk with the time of each frame. In both Paint methods the camera's place is
 * taken relative to the object, and pieces are numbered from the object's own position. They
 * therefore stay where they are while the camera passes.
 */
#include "care/Wayside.h"

#include <cmath>

#include "engine/Time.h"
#include "engine/draw/View.h"

namespace {
const ComponentType<WaysideRow> kRow;
const ComponentType<WaysideBand> kBand;
const ComponentType<WaysideWalk> kWalk;

constexpr float kHalfWindow = 340;

// How many metres can be seen to either side of the camera, at the distance of `place`.
float ReachOf(const View& view, Vector3 place)
{
    return kHalfWindow / view.Unit(view.FromCamera({view.Eye().x, place.y, place.z}).z);
}
}

void WaysideRow::Paint(View& view) const
{
    const Vector3 first = Host()->WorldPosition();
    const Vector2 size = picture.Size();
    const Figure figure{picture.Path(), size, [this, size](Painter& painter) {
                            painter.Picture({0, 0, size.x, size.y}, picture);
                        }};
    // Half a picture's width is added, so that one at the edge does not vanish while part of it is
    // visible.
    const float reach = ReachOf(view, first) + tall * size.x / size.y / 2, from = view.Eye().x - first.x;
    // The gap must be above 0. With gap 5, from 12 and reach 10, the numbers 1 to 4 are painted,
    // at 5, 10, 15 and 20.
    for (float number = std::ceil((from - reach) / gap); number * gap < from + reach; ++number)
        view.Stand(first + Vector3(number * gap, 0, 0), tall, figure);
}

void WaysideBand::Paint(View& view) const
{
    const Vector3 place = Host()->WorldPosition();
    const float reach = ReachOf(view, place + Vector3(0, tall, depth)) + length, from = view.Eye().x - place.x;
    const auto paint = [=, this, &view] {
        const auto lay = [&](float left, float right) {
            const Vector3 a = place + Vector3(left, 0, 0), b = place + Vector3(right, 0, 0), across(0, tall, depth);
            view.Lay({a, b, b + across, a + across}, color);
        };
        if (gap == 0) return lay(from - reach, from + reach);
        const float step = length + gap;
        // Rounded down, because a piece that starts before the left edge may still extend into
        // view.
        for (float number = std::floor((from - reach) / step); number * step < from + reach; ++number)
            lay(number * step, number * step + length);
    };
    if (tall == 0) paint();
    else view.Stand(view.FromCamera(place).z, paint);
}

void WaysideWalk::OnFrame() { Host()->SetPosition(Host()->Position() + Vector3(speed * Time::Delta(), 0, 0)); }
