#include "race/presentation/FixedAndPanLookatTarget.h"

#include "race/course/Course.h"
#include "race/presentation/WayToBoth.h"
#include "race/sim/GameRacerModel.h"

namespace {
const ComponentType<FixedAndPanLookatTarget> kType;
constexpr Vector3 kHead(0, 2, 0);
}

void FixedAndPanLookatTarget::OnEnable()
{
    _racer = GameRacerModel::Get()->FindFirstRacer();
    const auto course = Course::Find();
    const Vector2 player = GameRacerModel::Get()->FindPlayer()->presentPosition;
    Host()->SetWorldPosition(course->At(player + Vector2(Ahead, Outward)) + Vector3(0, Height, 0));
    Host()->TurnTo(course->At(player + Vector2(LookAhead, 0)) + kHead);
}

void FixedAndPanLookatTarget::OnLate()
{
    if (!IsTurning) return;
    const auto course = Course::Find();
    const Vector3 player = course->At(GameRacerModel::Get()->FindPlayer()->presentPosition) + kHead;
    const Vector3 leader = course->At(_racer->presentPosition) + kHead;
    Host()->TurnTo(Host()->WorldPosition() + WayToBoth(*Host()->Get<Camera>(), player, leader));
}
