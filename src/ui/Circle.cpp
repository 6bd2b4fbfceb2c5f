/*
 * Spreads the children evenly around the object's world position, once, on creation.
 */
#include "ui/Circle.h"

#include <algorithm>
#include <cmath>
#include <glm/trigonometric.hpp>

namespace {
const ComponentType<Circle> kType;
}

void Circle::OnCreate()
{
    auto children = Host()->Children();
    std::ranges::sort(children, {}, [](const Handle<Object>& child) { return child->Name(); });
    const Vector3 center = Host()->WorldPosition();
    for (std::size_t i = 0; i < children.size(); ++i) {
        // Four children get -90, 0, 90 and 180 degrees; -90 puts the first at -z. Without children
        // the loop does not run, so nothing is divided by zero.
        const float degrees = 360.0f / static_cast<float>(children.size()) * static_cast<float>(i) - 90;
        const float angle = glm::radians(degrees);
        children[i]->SetWorldPosition(center + Vector3(std::cos(angle), 0, std::sin(angle)) * _radius);
    }
}
