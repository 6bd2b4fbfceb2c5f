/*
 * Paints a framed screen on two posts and, while its camera is on, the world once more inside the
 * frame. That inner World::Paint can come back to this object, so `_isShown` is set just around
 * it.
 */
#include "race/course/TurfVisionRenderedChecker.h"

#include "engine/draw/View.h"
#include "engine/space/Camera.h"

namespace {
const ComponentType<TurfVisionRenderedChecker> kType;

constexpr float kPosts = 2.6f, kEdge = 0.35f;  // in metres
constexpr Color kWood = Color::Rgb(0x7a5722), kDark = Color::Rgb(0x2f3b2c);
}

TurfVisionRenderedChecker::TurfVisionRenderedChecker() { size = {14, 7}; }

void TurfVisionRenderedChecker::Paint(View& view) const
{
    const Vector3 foot = Host()->WorldPosition(), aside = view.Right() * (size.x / 2);
    const float distance = view.FromCamera(foot).z;
    // Nearer than its own width, 14 metres unless `size` is changed, the screen is left out.
    if (_isShown || distance < size.x || !view.Sees(foot - aside, foot + aside)) return;
    view.Stand(distance, [=, this, &view] {
        const float unit = view.Unit(distance), edge = kEdge * unit;
        const Area all = view.Upright(foot + Vector3(0, kPosts, 0), size);
        for (const float post : {0.2f, 0.8f})
            view.painter.Fill({all.x + all.width * post - edge, all.y + all.height, 2 * edge, kPosts * unit}, kWood);
        // The wood goes under the dark face and is larger on all sides: what sticks out is the
        // frame.
        view.painter.Fill({all.x - edge, all.y - edge, all.width + 2 * edge, all.height + 2 * edge}, kWood);
        view.painter.Fill(all, kDark);
        if (!camera || !camera->IsOn()) return;
        _isShown = true;
        World::Paint(view.painter, *camera, all);
        _isShown = false;
    });
}
