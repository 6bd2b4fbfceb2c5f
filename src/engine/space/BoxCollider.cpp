/*
 * Finds the object that a ray touches first. FindNearest asks each box on the stage that is on for
 * its distance, and Hit works this out in the object's coordinates, where the box is parallel to
 * the axes. Distances count in lengths of the ray's direction, so they can be compared between
 * objects of different scale.
 */
#include "engine/space/BoxCollider.h"

#include <algorithm>
#include <cmath>
#include <glm/geometric.hpp>
#include <limits>

#include "engine/App.h"

namespace {
const ComponentType<BoxCollider> kType;
}

Handle<Object> BoxCollider::FindNearest(const Ray& ray)
{
    Handle<Object> nearest;
    float least = std::numeric_limits<float>::infinity();
    for (const auto& collider : App::Current().stage().FindComponents<BoxCollider>()) {
        if (!collider->IsOn()) continue;
        const float distance = collider->Hit(ray);
        // Of two boxes at the same distance, the one found first stays.
        if (distance < 0 || distance >= least) continue;
        least = distance;
        nearest = collider->Host();
    }
    return nearest;
}

Vector3 BoxCollider::ToLocal(Vector3 place) const
{
    const Object& host = *Host();
    const auto camera = facesCamera ? Camera::Main() : nullptr;
    if (!camera) return host.ToLocal(place);
    const Object& eye = *camera->Host();
    // Measures the place along the camera's axes and rebuilds it along the host's, as if the host
    // were turned like the camera.
    const Vector3 way = place - host.WorldPosition();
    return host.ToLocal(host.WorldPosition() + host.Right() * glm::dot(way, eye.Right()) +
                        host.Up() * glm::dot(way, eye.Up()) + host.Forward() * glm::dot(way, eye.Forward()));
}

float BoxCollider::Hit(const Ray& ray) const
{
    // ToLocal is linear, so proportions along the ray stay the same.
    const Vector3 from = ToLocal(ray.from), way = ToLocal(ray.from + ray.direction) - from;
    // Starting at 0 makes a ray from inside the box hit at 0, and leaves a box behind the ray with
    // `leave` below `enter`.
    float enter = 0, leave = std::numeric_limits<float>::infinity();
    for (int axis = 0; axis < 3; ++axis) {
        const float low = center[axis] - size[axis] / 2 - from[axis], high = center[axis] + size[axis] / 2 - from[axis];
        // A ray parallel to these faces never crosses them: it must already run between them.
        if (way[axis] == 0) {
            if (low > 0 || high < 0) return -1;
            continue;
        }
        // With low 4, high 6 and way 2, the ray is between the faces from 2 to 3. For a negative
        // way, min and max swap the two.
        enter = std::max(enter, std::min(low / way[axis], high / way[axis]));
        leave = std::min(leave, std::max(low / way[axis], high / way[axis]));
    }
    // Only the point of entry decides about the hollow: a ray that enters there misses, even if it
    // would reach the rest of the box.
    const Vector3 place = from + way * enter - center;
    const float fromSide = size.x / 2 + (hollow.x < 0 ? -place.x : place.x), fromTop = size.y / 2 - place.y;
    const bool isInHollow = fromSide < std::abs(hollow.x) && fromTop < hollow.y;
    return enter <= leave && !isInHollow ? enter : -1;
}
