/*
 * Paints the scene behind the canvases in layers: backdrops first, then sceneries, then standees.
 * One View serves a camera's whole picture; it carries the nearest backdrop's air and weather to
 * what is painted after, and must be finished before the painter's open blocks are ended.
 * Everything is laid out for a window of 640 by 1136 units, and a single move scales that to the
 * part asked for.
 */
#include "engine/draw/World.h"

#include <algorithm>
#include <cmath>
#include <functional>
#include <glm/geometric.hpp>

#include "engine/App.h"
#include "engine/Time.h"
#include "engine/draw/PostEffect.h"
#include "engine/draw/View.h"
#include "engine/space/Camera.h"

namespace {
const ComponentType<Backdrop> kBackdrop;
const ComponentType<Standee> kStandee;

constexpr Area kWindow{0, 0, 640, 1136};
constexpr float kTurnStep = 0.5f;  // degrees; each angle is drawn and cached

// Rounds to steps of 2 %, as each size is drawn and cached.
float InSteps(float size)
{
    // A size of 100 lies 232.55 steps above 1, so it becomes 1.02 to the power of 233, about
    // 100.9. Sizes below 1 count as 1, as zero has no logarithm.
    constexpr float kStep = 1.02f;
    return std::pow(kStep, std::round(std::log(std::max(size, 1.0f)) / std::log(kStep)));
}

// The tilt as the camera sees it: the other way if the object is turned round.
float LeanOf(const Object& object, const Camera& camera)
{
    const float lean = std::round(object.WorldEulerAngles().z / kTurnStep) * kTurnStep;
    return lean != 0 && glm::dot(object.Right(), camera.Host()->Right()) < 0 ? -lean : lean;
}

void Paint(const Standee& standee, const Camera& camera, Painter& painter)
{
    const Object& object = *standee.Host();
    const Vector3 foot = object.ToWorld(standee.center - Vector3(0, standee.size.y / 2, 0));
    const Vector3 seen = camera.WorldToScreen(foot);
    // Window units that one world unit covers at the depth of the foot, found by projecting a
    // second point one unit to the camera's right. A standee 2 high with scale 1.5 and 100 units
    // here is 300 high before rounding.
    const float unit = camera.WorldToScreen(foot + camera.Host()->Right()).x - seen.x;
    const float scale = glm::length(object.ToWorld({0, 1, 0}) - object.ToWorld({0, 0, 0}));
    const float height = InSteps(standee.size.y * scale * unit), width = height * standee.size.x / standee.size.y;
    // Only so large while the camera flies through it. Drawing and caching each size would take seconds, and gigabytes.
    if (!camera.isOrthographic && height > kWindow.height / 2) return;
    const Vector2 ground(seen.x, kWindow.height - seen.y);

    // The origin moves to the foot, so the area below has the middle of its lower edge at zero and
    // the picture tilts about the point where it stands.
    painter.BeginMove(ground, {1, 1}, -LeanOf(object, camera), {0, 0});
    standee.Paint(painter, {-width / 2, -height, width, height}, camera);
    painter.End();
}

// The farthest first; equals stay in the order of the scene.
std::vector<Handle<Backdrop>> Backdrops()
{
    auto backdrops = App::Current().stage().FindComponents<Backdrop>();
    std::erase_if(backdrops, [](const auto& backdrop) { return !backdrop->IsOn(); });
    std::ranges::stable_sort(backdrops, std::ranges::greater(),
                             [](const auto& backdrop) { return backdrop->Host()->WorldPosition().z; });
    return backdrops;
}

// In a part of the window its size may change in each frame, so a small cached picture is scaled up. It reaches over
// the edges, as scaled edges are half transparent.
void Paint(const Backdrop& backdrop, Painter& painter, bool isWholeWindow, float aside = 0)
{
    constexpr Area kSmall{0, 0, 64, 113.6f}, kOverhanging{-20, -36, 680, 1208};
    const Sprite picture = backdrop.picture;
    painter.BeginVeil(backdrop.weather);
    if (isWholeWindow) {
        const double way = Time::Now() * backdrop.drift + (backdrop.beside ? aside : 0);
        // Drift 10 after 70 seconds gives 700, so x is 60 and the neighbour at -580 fills the gap
        // on the left. A drift to the left keeps its minus sign: x is -60 and the neighbour stands
        // at 580.
        const float x = std::round(static_cast<float>(std::fmod(way, kWindow.width)));
        painter.Picture({x, 0, kWindow.width, kWindow.height}, picture);
        const float next = x > 0 ? x - kWindow.width : x + kWindow.width;
        const Sprite neighbour = backdrop.beside ? backdrop.beside : picture;
        // Only a picture that does not drift gets a mirrored neighbour; a drifting one repeats the
        // same way round.
        if (x != 0) painter.Picture({next, 0, kWindow.width, kWindow.height}, neighbour, {}, backdrop.drift == 0);
        else if (backdrop.beside) painter.PreparePicture({kWindow.width, kWindow.height}, neighbour, backdrop.drift == 0);
    }
    else painter.Moving(kOverhanging, {picture.Path(), {kSmall.width, kSmall.height},
                                       [=](Painter& own) { own.Picture(kSmall, picture); }});
    painter.End();
}

bool PaintSceneries(View& view)
{
    bool isAnyOn = false;
    for (const auto& scenery : App::Current().stage().FindComponents<Scenery>()) {
        if (!scenery->IsOn()) continue;
        scenery->Paint(view);
        isAnyOn = true;
    }
    return isAnyOn;
}

bool PaintStandees(View& view, const Camera& camera)
{
    bool isAnySeen = false;
    for (const auto& standee : App::Current().stage().FindComponents<Standee>()) {
        if (!standee->IsOn() || !camera.Sees(standee->WorldBounds())) continue;
        const float distance = view.FromCamera(standee->Host()->WorldPosition()).z;
        if (distance <= 0) continue;
        // Camera and view are captured by reference, so this function must not be kept for longer
        // than World::Paint runs.
        view.Stand(distance, [&camera, &view, standee] { Paint(*standee, camera, view.painter); });
        isAnySeen = true;
    }
    return isAnySeen;
}
}

Backdrop::Backdrop() { weather = {0, 0, 0, 0}; }

void Standee::Paint(Painter& painter, const Area& area, const Camera&) const
{
    painter.Picture(area, picture, color, isMirrored);
}

bool World::Paint(Painter& painter, const Camera& camera, const Area& part)
{
    const float scale = part.width / kWindow.width;
    painter.BeginClip(part);
    // The width sets the scale and the height is centred: a part of 320 by 300 gets scale 0.5, so
    // the picture is 568 high, starts 134 above the part and loses 134 at each end to the clip.
    painter.BeginMove({part.x, part.y + (part.height - kWindow.height * scale) / 2}, {scale, scale});

    View view(painter, camera);
    const auto backdrops = Backdrops();
    for (const auto& backdrop : backdrops) ::Paint(*backdrop, painter, scale == 1, view.BackdropShift());
    if (!backdrops.empty()) view.air = backdrops.back()->air, view.weather = backdrops.back()->weather;

    const bool hasScenery = PaintSceneries(view), hasStandees = PaintStandees(view, camera);
    view.Finish();
    painter.End();
    // After the move has ended, because `part` is in the caller's units, but still inside the
    // clip.
    if (const auto post = camera.Host()->Get<PostEffect>()) painter.Fill(part, post->effect);
    painter.End();
    return hasScenery || hasStandees || !backdrops.empty();
}

bool World::Paint(Painter& painter)
{
    const auto cameras = Camera::Shown();
    if (!cameras.empty()) return Paint(painter, *cameras.back(), kWindow);

    // Without a camera there is no View: sceneries and standees are left out, and backdrops do not
    // shift sideways, though they still drift.
    const auto backdrops = Backdrops();
    for (const auto& backdrop : backdrops) ::Paint(*backdrop, painter, true);
    return !backdrops.empty();
}
