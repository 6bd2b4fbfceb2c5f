/*
 * Sets up a camera at a fixed place and turns it each frame towards the racer remembered in
 * OnEnable, which must run first. OnLate turns it fully, reads the angles from that, and then
 * replaces them with limited and eased ones.
 */
#include "race/presentation/FixedAndPanLookatTarget.h"

#include <cmath>
#include <glm/common.hpp>

#include "engine/Damping.h"
#include "engine/Time.h"
#include "race/course/Course.h"
#include "race/sim/GameRacerModel.h"

namespace {
const ComponentType<FixedAndPanLookatTarget> kType;
constexpr Vector3 kHead(0, 2, 0);
constexpr double kQuickSeconds = 10;  // after OnEnable, during which it turns without easing
}

void FixedAndPanLookatTarget::OnEnable()
{
    _racer = GameRacerModel::Get()->FindFirstRacer();
    const auto course = Course::Find();
    const Vector2 leader = _racer->presentPosition;
    Host()->SetWorldPosition(course->At(leader + Vector2(Ahead, Outward)) + Vector3(0, Height, 0));
    Host()->TurnTo(course->At(leader + Vector2(LookAhead, 0)) + kHead);
    _original = Vector2(Host()->WorldEulerAngles());
    _quickUntil = Time::Now() + kQuickSeconds;
}

void FixedAndPanLookatTarget::OnLate()
{
    Host()->TurnTo(Course::Find()->At(_racer->presentPosition) + kHead);
    const Vector2 way = Vector2(Host()->WorldEulerAngles()) - _original;
    // Angles jump at 360: from 350 to 10 the difference is -340, which the remainder makes 20. A
    // range of 40 allows just that, 20 to each side.
    const Vector2 wanted = glm::clamp(Vector2(std::remainder(way.x, 360.0f), std::remainder(way.y, 360.0f)),
                                      -RotationRange / 2.0f, RotationRange / 2.0f);
    // A factor of 0 puts it straight on `wanted`, whatever `_turned` still held from an earlier
    // use.
    _turned = wanted + (_turned - wanted) * (Time::Now() < _quickUntil ? 0 : GapLeft(FollowSpeed));
    Host()->SetWorldEulerAngles(Vector3(_original + _turned, 0));
}
