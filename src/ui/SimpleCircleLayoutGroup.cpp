/*
 * Places the children on a circle, beginning at offsetAngle, where 0 is to the right of the
 * centre.
 */
#include "ui/SimpleCircleLayoutGroup.h"

#include <cmath>
#include <glm/trigonometric.hpp>

namespace {
const ComponentType<SimpleCircleLayoutGroup> kType;
}

void SimpleCircleLayoutGroup::SetLayoutVertical()
{
    const auto children = Host()->Children();
    if (children.empty()) return;
    // Whole degrees: seven children stand 51 apart, which leaves 54 between the last and the
    // first.
    const int step = 360 / static_cast<int>(children.size());
    for (int i = 0; i < std::ssize(children); ++i) {
        const float angle = glm::radians(static_cast<float>(step * i) + offsetAngle);
        children[i]->SetAnchoredPosition(Vector2(std::cos(angle), std::sin(angle)) * radius);
    }
}
