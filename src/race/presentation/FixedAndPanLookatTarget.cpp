#include "race/presentation/FixedAndPanLookatTarget.h"

#include "race/course/Course.h"
#include "race/sim/GameRacerModel.h"

namespace {
const ComponentType<FixedAndPanLookatTarget> kType;
constexpr Vector3 kHead(0, 2, 0);
}

void FixedAndPanLookatTarget::OnEnable()
{
    _racer = GameRacerModel::Get()->FindFirstRacer();
    const auto course = Course::Find();
    const Vector2 leader = _racer->presentPosition;
    Host()->SetWorldPosition(course->At(leader + Vector2(Ahead, Outward)) + Vector3(0, Height, 0));
    Host()->TurnTo(course->At(leader + Vector2(LookAhead, 0)) + kHead);
}

void FixedAndPanLookatTarget::OnLate()
{
    if (IsTurning) Host()->TurnTo(Course::Find()->At(_racer->presentPosition) + kHead);
}
