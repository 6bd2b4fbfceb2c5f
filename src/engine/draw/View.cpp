/*
 * Projects places in the world onto the window and paints them there, under a veil of haze and
 * weather. The constructor takes over the camera's place, axes and focus, so later moves of the
 * camera do not show. FromCamera and OnScreen together make up the projection that the painting
 * methods build on. Standing things wait in a list until Finish, which therefore has to come after
 * everything that lies behind them.
 */
#include "engine/draw/View.h"

#include <algorithm>
#include <array>
#include <cmath>
#include <glm/geometric.hpp>
#include <numbers>

#include "engine/draw/Display.h"
#include "engine/space/Camera.h"

namespace {
constexpr Vector2 kWindow(Display::kWidth, Display::kHeight);
constexpr float kNear = 0.3f;
constexpr float kNearestFigure = 5;  // a nearer one would hide everything
constexpr float kClearAir = 40, kThickAir = 390, kThickest = 0.5f;

float FocusOf(const Camera& camera)
{
    // The focus is the size of a metre on the screen: everywhere in a flat view, at a distance of
    // 1 otherwise. A field of view of 90 degrees gives tan 45° = 1, so half the window's height.
    if (camera.isOrthographic) return kWindow.y / 2 / camera.orthographicSize;
    return kWindow.y / 2 / std::tan(camera.fieldOfView * std::numbers::pi_v<float> / 360);
}
}

View::View(Painter& painter, const Camera& camera)
    : painter(painter), _eye(camera.Host()->WorldPosition()), _right(camera.Host()->Right()), _up(camera.Host()->Up()),
      _forward(camera.Host()->Forward()), _isFlat(camera.isOrthographic), _focus(FocusOf(camera))
{
}

Vector3 View::FromCamera(Vector3 place) const
{
    const Vector3 way = place - _eye;
    return {glm::dot(way, _right), glm::dot(way, _up), glm::dot(way, _forward)};
}

Vector2 View::OnScreen(Vector3 fromCamera) const
{
    // Screen y grows downwards, hence the minus. In perspective this divides by the distance, so
    // callers have to rule out places at or behind the eye.
    return kWindow / 2.0f + Vector2(fromCamera.x, -fromCamera.y) * Unit(fromCamera.z);
}

bool View::Sees(Vector3 from, Vector3 to) const
{
    const Vector3 a = FromCamera(from), b = FromCamera(to);
    const auto isLeft = [&](Vector3 seen) { return OnScreen(seen).x < 0; };
    const auto isRight = [&](Vector3 seen) { return OnScreen(seen).x > kWindow.x; };
    // An end behind the near plane has no usable place on the screen, so one end in front is
    // enough to count as seen.
    if (a.z < kNear || b.z < kNear) return a.z >= kNear || b.z >= kNear;
    return !(isLeft(a) && isLeft(b)) && !(isRight(a) && isRight(b));
}

float View::BackdropShift() const
{
    // The camera's own direction, turned to look along z with the same pitch. The shift is where
    // that direction appears: one focus for a level camera turned by 45 degrees, and 0 from 90
    // degrees on.
    const Vector3 ahead(0, _forward.y, std::hypot(_forward.x, _forward.z));
    const float distance = glm::dot(ahead, _forward);
    return _isFlat || distance <= 0 ? 0 : std::round(_focus * glm::dot(ahead, _right) / distance);
}

Area View::Upright(Vector3 foot, Vector2 size) const
{
    const Vector3 seen = FromCamera(foot);
    const Vector2 ground = OnScreen(seen), drawn = size * Unit(seen.z);
    return {ground.x - drawn.x / 2, ground.y - drawn.y, drawn.x, drawn.y};
}

// In steps, as each figure is cached once for each veil.
Color View::Veil(float distance, float weatherPart) const
{
    const float thickness = std::clamp((distance - kClearAir) / (kThickAir - kClearAir), 0.0f, 1.0f);
    // At 180 metres the thickness is 140 / 350 = 0.4, which is step 2 of 5, so the haze is 0.2.
    const float haze = std::round(thickness * 5) / 5 * kThickest, cover = weather.a * weatherPart;
    // Two covers one over the other: haze 0.2 and weather 0.5 let through 0.8 * 0.5, so both cover
    // 0.6, and the weather's share in the colour is 0.5 / 0.6.
    const float both = 1 - (1 - haze) * (1 - cover);
    if (both == 0) return {0, 0, 0, 0};
    return air.Mixed(weather, cover / both).WithAlpha(both);
}

void View::LayGround(Color color)
{
    // Cameras never roll: the horizon is level.
    const Vector3 ahead = FromCamera(_eye + Vector3(_forward.x, 0, _forward.z));
    // A flat view, or one that looks almost straight down, has no usable horizon: the ground then
    // fills the window.
    const float horizon = ahead.z > 0.01f && !_isFlat ? std::clamp(OnScreen(ahead).y, 0.0f, kWindow.y) : 0;
    painter.BeginVeil(Veil(0));
    painter.Shape(std::array{Vector2(0, horizon), Vector2(kWindow.x, horizon), kWindow, Vector2(0, kWindow.y)}, color);
    painter.End();
}

void View::Lay(std::span<const Vector3> corners, Color color)
{
    // Clip at the near plane.
    std::vector<Vector2> seen;
    seen.reserve(corners.size() + 4);
    // Starting from the last corner closes the polygon. There must be at least one corner.
    Vector3 from = FromCamera(corners.back());
    float nearest = INFINITY;
    for (const Vector3 corner : corners) {
        const Vector3 to = FromCamera(corner);
        // An edge that crosses the near plane gets a corner there: from z 0.1 to 1.1, it lies (0.3
        // - 0.1) / 1 = 0.2 of the way along.
        if ((from.z < kNear) != (to.z < kNear))
            seen.push_back(OnScreen(from + (to - from) * ((kNear - from.z) / (to.z - from.z))));
        if (to.z >= kNear) seen.push_back(OnScreen(to));
        nearest = std::min(nearest, to.z);
        from = to;
    }
    if (seen.empty()) return;
    painter.BeginVeil(Veil(nearest));
    painter.Shape(seen, color);
    painter.End();
}

void View::LayOval(Vector3 middle, Vector3 along, Vector2 size, Color color)
{
    constexpr int kCorners = 32;
    static const auto circle = [] {
        std::array<Vector2, kCorners> corners;
        for (int i = 0; i < kCorners; ++i) {
            const float angle = static_cast<float>(i) * 2 * std::numbers::pi_v<float> / kCorners;
            corners[static_cast<std::size_t>(i)] = {std::cos(angle), std::sin(angle)};
        }
        return corners;
    }();
    // `aside` is `along` turned by a right angle on the ground. `along` should be level and of
    // length 1, as its length scales both axes.
    const Vector3 forward = along * (size.x / 2), aside = Vector3(-along.z, 0, along.x) * (size.y / 2);
    std::array<Vector3, kCorners> corners;
    std::ranges::transform(circle, corners.begin(),
                           [&](Vector2 way) { return middle + forward * way.x + aside * way.y; });
    Lay(corners, color);
}

// In vertical strips, so narrow that the steps are invisible. Each shows its part of the figure at the size there.
void View::Hang(Vector3 from, Vector3 to, float height, const Figure& figure)
{
    Vector3 a = FromCamera(from), b = FromCamera(to);
    // Puts the left end first, so that the figure is not mirrored when the board is seen from its
    // other side.
    if (OnScreen(a).x > OnScreen(b).x) std::swap(a, b);
    if (std::min(a.z, b.z) < kNear) return;
    const Vector2 left = OnScreen(a), right = OnScreen(b);
    const float near = Unit(a.z), far = Unit(b.z), width = right.x - left.x;
    // The steeper of the board's lower and upper edges on the screen. Strips are as wide as keeps
    // the step between them at half a unit: a slope of 0.05 gives 10.
    const float slope = std::max(std::abs(right.y - left.y), std::abs(right.y - left.y - height * (far - near))) / width;
    const float strip = std::clamp(0.5f / slope, 1.0f, 64.0f);

    painter.BeginVeil(Veil(std::min(a.z, b.z)));
    for (float x = std::max(left.x, 0.0f); x < std::min(right.x, kWindow.x); x += strip) {
        const float wide = std::min(strip, right.x - x), middle = x + wide / 2;
        const float part = (middle - left.x) / width, unit = near + (far - near) * part;
        // The size of a metre changes evenly across the screen, the place on the board does not.
        // With 100 at the left and 50 at the right, the middle of the screen shows 0.5 * 50 / 75,
        // a third of the board. `whole` is the width that the entire figure would have at this
        // strip's horizontal scale.
        const float across = part * far / unit, whole = width * unit * unit / (near * far);
        const float foot = left.y + (right.y - left.y) * part, tall = height * unit;
        // Leaves half the height free above and below, for figures that reach beyond their area.
        painter.BeginClip({x, foot - tall * 1.5f, wide, tall * 2});
        painter.Moving({middle - across * whole, foot - tall, whole, tall}, figure);
        painter.End();
    }
    painter.End();
}

void View::Stand(float distance, std::function<void()> paint) { _standing.push_back({distance, std::move(paint)}); }

void View::Stand(Vector3 foot, float height, const Figure& figure)
{
    const float distance = FromCamera(foot).z;
    if (distance < kNearestFigure) return;
    const Area area = Upright(foot, {height * figure.canvas.x / figure.canvas.y, height});
    if (area.x > kWindow.x || area.x + area.width < 0 || area.y > kWindow.y || area.y + area.height < 0) return;
    // The figure is copied into the closure, but the view is held by pointer: it must stay in
    // place until Finish.
    Stand(distance, [=, this] {
        painter.BeginVeil(Veil(distance));
        painter.Moving(area, figure);
        painter.End();
    });
}

void View::Finish()
{
    // Stable, so things at the same distance are painted in the order in which they were given.
    std::ranges::stable_sort(_standing, std::ranges::greater(), &Standing::distance);
    // A `paint` must not call Stand, as growing the list would invalidate this loop.
    for (const auto& [distance, paint] : _standing) paint();
    _standing.clear();
}
