#include "engine/draw/World.h"

#include <cmath>
#include <functional>
#include <glm/geometric.hpp>
#include <map>

#include "engine/App.h"
#include "engine/draw/Painter.h"
#include "engine/space/Camera.h"

namespace {
const ComponentType<Backdrop> kBackdrop;
const ComponentType<Standee> kStandee;

constexpr Area kWindow{0, 0, 640, 1136};

template <class T>
using FarthestFirst = std::multimap<float, T, std::greater<>>;  // equals stay in the order of the scene

// Who comes nearer grows in small steps: each size is drawn once.
float InSteps(float size)
{
    constexpr float kStep = 1.02f;
    return std::pow(kStep, std::round(std::log(std::max(size, 1.0f)) / std::log(kStep)));
}

void Paint(const Standee& standee, const Camera& camera, Painter& painter)
{
    const Object& object = *standee.Host();
    const Vector3 foot = object.ToWorld(standee.center - Vector3(0, standee.size.y / 2, 0));
    const Vector3 seen = camera.WorldToScreen(foot);
    const float unit = camera.WorldToScreen(foot + camera.Host()->Right()).x - seen.x;
    const float scale = glm::length(object.ToWorld({0, 1, 0}) - object.ToWorld({0, 0, 0}));
    const float height = InSteps(standee.size.y * scale * unit), width = height * standee.size.x / standee.size.y;
    const Vector2 ground(seen.x, kWindow.height - seen.y);

    painter.BeginMove(ground, {1, 1}, -object.WorldEulerAngles().z, {0, 0});
    standee.Paint(painter, {-width / 2, -height, width, height}, camera);
    painter.End();
}
}

void Standee::Paint(Painter& painter, const Area& area, const Camera&) const
{
    painter.Picture(area, picture, color, isMirrored);
}

bool World::Paint(Painter& painter)
{
    const Stage& stage = App::Current().stage();
    FarthestFirst<Sprite> backdrops;
    for (const auto& backdrop : stage.FindComponents<Backdrop>())
        if (backdrop->IsOn()) backdrops.emplace(backdrop->Host()->WorldPosition().z, backdrop->picture);
    for (const auto& [distance, picture] : backdrops) painter.Picture(kWindow, picture);

    const auto cameras = Camera::Shown();
    FarthestFirst<Handle<Standee>> standees;
    if (!cameras.empty()) {
        for (const auto& standee : stage.FindComponents<Standee>()) {
            if (!standee->IsOn() || !cameras.back()->Sees(standee->WorldBounds())) continue;
            const float distance = cameras.back()->WorldToScreen(standee->Host()->WorldPosition()).z;
            if (distance > 0) standees.emplace(distance, standee);
        }
    }
    for (const auto& [distance, standee] : standees) ::Paint(*standee, *cameras.back(), painter);
    return !backdrops.empty() || !standees.empty();
}
