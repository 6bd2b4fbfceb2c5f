/*
 * Draws the rain as seventy slanted streaks whose places follow only from the clock and the index
 * of the drop, so that nothing is stored or moved on between frames.
 */
#include "race/course/Rain.h"

#include <array>
#include <cmath>

#include "engine/Time.h"
#include "engine/draw/Display.h"
#include "engine/draw/View.h"

namespace {
const ComponentType<Rain> kType;

constexpr int kDrops = 70;
constexpr Vector2 kLength{-8, 33};
constexpr float kThick = 2.4f, kWindows = 1.6f;  // window heights that a drop falls per second
constexpr Color kColor = Color::Rgb(0xffffff).WithAlpha(0.42f);
}

void Rain::Paint(View& view) const
{
    view.Stand(0, [&view] {
        constexpr Vector2 kRoom(Display::kWidth + 40, Display::kHeight + 80);
        for (int drop = 0; drop < kDrops; ++drop) {
            // The whole part of `turns` counts the finished falls and the rest is the progress of
            // the present one: 3.25 is a quarter of the way down in the fourth fall. The share of
            // `drop` spreads the drops over the height.
            const double turns = Time::Now() * kWindows + drop * 0.618034;
            const auto fallen = static_cast<float>(turns - std::floor(turns));
            const double column = drop * 0.7548777 + std::floor(turns) * 0.5698403;  // a new column after each fall
            const auto aside = static_cast<float>(column - std::floor(column));
            const Vector2 top = Vector2(aside, fallen) * kRoom - Vector2(0, 40) + kLength * (fallen * 8);
            const Vector2 wide(kThick, 0);
            view.painter.Shape(std::array{top, top + wide, top + kLength + wide * 0.5f, top + kLength}, kColor);
        }
    });
}
