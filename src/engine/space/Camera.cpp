/*
 * Converts places between the world, the picture of a camera and the window, and chooses the
 * cameras to use. The conversions rest on two helpers: FromCamera measures a place along the
 * camera's axes, and HalfSize tells how much is visible at a distance. Dividing one by the other
 * gives the place in the picture, and ViewportToWorld goes the opposite way.
 */
#include "engine/space/Camera.h"

#include <algorithm>
#include <cmath>
#include <glm/geometric.hpp>

#include "engine/App.h"
#include "engine/space/Renderer.h"

namespace {
const ComponentType<Camera> kType;

// Width and height of the window in the units of WorldToScreen and RayFromScreen. Their ratio also
// sets the visible width, about 0.56 of the height.
constexpr Vector2 kWindow(640, 1136);

// Relative to the camera: right, up and ahead.
Vector3 FromCamera(const Object& camera, Vector3 place)
{
    const Vector3 way = place - camera.WorldPosition();
    return {glm::dot(way, camera.Right()), glm::dot(way, camera.Up()), glm::dot(way, camera.Forward())};
}
}

Camera::Camera()
{
    fieldOfView = 60;
    orthographicSize = 5;
}

Handle<Camera> Camera::Main()
{
    for (const auto& object : App::Current().stage().FindAllByTag("MainCamera"))
        if (const auto camera = object->Get<Camera>(); camera && camera->IsOn()) return camera;
    return nullptr;
}

std::vector<Handle<Camera>> Camera::Shown()
{
    std::vector<Handle<Camera>> shown;
    for (const auto& camera : App::Current().stage().FindComponents<Camera>()) {
        if (!camera->IsOn()) continue;
        // Inserting before the first camera of greater depth keeps the list sorted, and cameras of
        // equal depth in the order in which they were found.
        const auto after = std::ranges::find_if(shown, [&](const auto& other) { return other->depth > camera->depth; });
        shown.insert(after, camera);
    }
    return shown;
}

Vector2 Camera::HalfSize(float distance) const
{
    // Dividing by 360 instead of 180 halves the angle: 60 degrees at distance 10 give 10 *
    // tan(30°), about 5.8. An orthographic camera sees the same height at every distance.
    const float height = isOrthographic ? orthographicSize : distance * std::tan(fieldOfView * 3.14159265f / 360);
    return {height * (kWindow.x / kWindow.y), height};
}

Vector3 Camera::WorldToViewport(Vector3 place) const
{
    const Vector3 seen = FromCamera(*Host(), place);
    const Vector2 half = HalfSize(seen.z);
    // At distance 0 a perspective camera sees a single point, so there is nothing to divide by;
    // the middle stands for it.
    if (half.y == 0) return {0.5f, 0.5f, seen.z};
    return {0.5f + seen.x / (2 * half.x), 0.5f + seen.y / (2 * half.y), seen.z};
}

Vector3 Camera::ViewportToWorld(Vector3 place) const
{
    const Vector2 half = HalfSize(place.z);
    const Object& camera = *Host();
    return camera.WorldPosition() + camera.Right() * ((place.x - 0.5f) * 2 * half.x) +
           camera.Up() * ((place.y - 0.5f) * 2 * half.y) + camera.Forward() * place.z;
}

Vector3 Camera::WorldToScreen(Vector3 place) const
{
    return WorldToViewport(place) * Vector3(kWindow.x, kWindow.y, 1);
}

Ray Camera::RayFromScreen(Vector2 place) const
{
    const Vector2 part = place / kWindow;
    // In perspective, `near` is the camera's own position, so the rays spread from there. For an
    // orthographic camera it lies beside the camera, and all rays are parallel.
    const Vector3 near = ViewportToWorld({part.x, part.y, 0}), far = ViewportToWorld({part.x, part.y, 1});
    return {near, glm::normalize(far - near)};
}

bool Camera::Sees(const Bounds& bounds) const
{
    // Counts the corners beyond each edge. A box is ruled out only if one edge has all eight, so a
    // box that passes diagonally outside a corner of the picture can still count as seen.
    int left = 0, right = 0, above = 0, below = 0, behind = 0;
    for (int corner = 0; corner < 8; ++corner) {
        const Vector3 seen = FromCamera(*Host(), bounds.Corner(corner));
        // Behind a perspective camera `half` is negative, which keeps each test on one side of the
        // same plane through the camera.
        const Vector2 half = HalfSize(seen.z);
        left += seen.x < -half.x;
        right += seen.x > half.x;
        below += seen.y < -half.y;
        above += seen.y > half.y;
        behind += seen.z <= 0;
    }
    return std::max({left, right, above, below, behind}) < 8;  // else all corners are beyond the same edge
}
