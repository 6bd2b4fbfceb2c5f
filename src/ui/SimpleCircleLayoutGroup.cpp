#include "ui/SimpleCircleLayoutGroup.h"

#include <cmath>
#include <numbers>

namespace {
const ComponentType<SimpleCircleLayoutGroup> kType;
}

void SimpleCircleLayoutGroup::SetLayoutVertical()
{
    const auto children = Host()->Children();
    if (children.empty()) return;
    const int step = 360 / static_cast<int>(children.size());
    for (int i = 0; i < std::ssize(children); ++i) {
        const float angle = (static_cast<float>(step * i) + offsetAngle) * std::numbers::pi_v<float> / 180;
        children[i]->SetAnchoredPosition(Vector2(std::cos(angle), std::sin(angle)) * radius);
    }
}
