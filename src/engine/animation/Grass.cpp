/*
 * Paints grass that bends in the wind. The lean is worked out afresh from game time and place, so
 * nothing is stored between frames.
 */
#include "engine/animation/Grass.h"

#include <algorithm>
#include <cmath>

#include "engine/Time.h"
#include "engine/draw/Display.h"
#include "engine/draw/View.h"

namespace {
const ComponentType<Grass> kType;
constexpr float kWidth = Display::kWidth;

// How far a tuft at x leans to the right, in parts of its height.
float Lean(float x)
{
    // The sixth power keeps gusts rare: a sine of 0.5 gives about 0.016, a sine of 1 gives 1. The
    // x term delays the wave towards the right.
    const double time = Time::Now(), gust = std::pow(std::max(std::sin(time * 0.6 - x / 500), 0.0), 6);
    return static_cast<float>(0.12 * std::sin(time * 2.2 - x / 90) + gust * (0.5 + 0.12 * std::sin(time * 9 - x / 40)));
}
}

void Grass::Paint(View& view) const
{
    const Vector2 canvas = picture.Size();
    const Figure figure{picture.Path(), canvas, [this, canvas](Painter& painter) {
                            painter.Picture({0, 0, canvas.x, canvas.y}, picture);
                        }};
    for (const Vector3& tuft : places) {
        // Scales to the tuft's height and keeps the proportions: a 200 by 100 picture at height 50
        // becomes 100 by 50.
        const Vector2 size = canvas * (tuft.z / canvas.y);
        for (const float x : {tuft.x, -tuft.x, 2 * kWidth - tuft.x})  // the backdrop is mirrored on both sides
            if (const float seen = x + view.BackdropShift(); seen > -size.x && seen < kWidth + size.x)
                view.painter.Moving({seen - size.x / 2, tuft.y - size.y, size.x, size.y}, figure, Lean(x));
    }
}
