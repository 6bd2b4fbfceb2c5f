/*
 * Derives the tube's tilt and its stream anew in each frame from the animator's progress, and
 * keeps no state of its own.
 */
#include "care/BambooTube.h"

#include <algorithm>

#include "engine/animation/Animator.h"

namespace {
const ComponentType<BambooTube> kType;
constexpr float kTips = 0.56f, kPours = 0.62f, kIsEmpty = 0.8f, kStrikes = 0.86f;  // parts of the animation
constexpr float kDegrees = 34;
}

void BambooTube::OnFrame()
{
    const float part = Host()->Get<Animator>()->Progress();
    const float down = std::clamp((part - kTips) / (kPours - kTips), 0.0f, 1.0f);
    const float back = std::clamp((part - kIsEmpty) / (kStrikes - kIsEmpty), 0.0f, 1.0f);
    // Half way through tipping, at 0.59, down is 0.5 and the tilt 17 degrees. It stays at 34 from
    // 0.62 to 0.8 and is 0 again from 0.86.
    const float tilt = kDegrees * (down - back);
    Host()->SetEulerAngles({0, 0, -tilt});
    Stream->SetEulerAngles({0, 0, tilt});  // water falls straight down
    Stream->SetActive(part > kPours && part < kIsEmpty);
}
