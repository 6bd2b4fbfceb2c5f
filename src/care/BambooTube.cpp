#include "care/BambooTube.h"

#include <algorithm>

#include "engine/animation/Animator.h"

namespace {
const ComponentType<BambooTube> kType;
constexpr float kTips = 0.7f, kIsEmpty = 0.8f, kStrikes = 0.86f;  // parts of its round
constexpr float kDegrees = 34;
}

void BambooTube::OnFrame()
{
    const float part = Host()->Get<Animator>()->Progress();
    const float down = std::clamp((part - kTips) / (kIsEmpty - kTips), 0.0f, 1.0f);
    const float back = std::clamp((part - kIsEmpty) / (kStrikes - kIsEmpty), 0.0f, 1.0f);
    Host()->SetEulerAngles({0, 0, -kDegrees * (down - back)});
}
