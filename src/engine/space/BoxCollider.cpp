#include "engine/space/BoxCollider.h"

#include <algorithm>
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
        if (distance < 0 || distance >= least) continue;
        least = distance;
        nearest = collider->Host();
    }
    return nearest;
}

float BoxCollider::Hit(const Ray& ray) const
{
    // A straight line stays one below the object, and keeps its proportions.
    const Vector3 from = Host()->ToLocal(ray.from), way = Host()->ToLocal(ray.from + ray.direction) - from;
    float enter = 0, leave = std::numeric_limits<float>::infinity();
    for (int axis = 0; axis < 3; ++axis) {
        const float low = center[axis] - size[axis] / 2 - from[axis], high = center[axis] + size[axis] / 2 - from[axis];
        if (way[axis] == 0) {
            if (low > 0 || high < 0) return -1;
            continue;
        }
        enter = std::max(enter, std::min(low / way[axis], high / way[axis]));
        leave = std::min(leave, std::max(low / way[axis], high / way[axis]));
    }
    return enter <= leave ? enter : -1;
}
