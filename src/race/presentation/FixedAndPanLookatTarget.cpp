#include "race/presentation/FixedAndPanLookatTarget.h"

#include "engine/App.h"
#include "race/course/Course.h"
#include "race/presentation/WayToBoth.h"
#include "race/sim/GameRacerModel.h"

namespace {
const ComponentType<FixedAndPanLookatTarget> kType;
constexpr Vector3 kHead(0, 2, 0);

Vector3 PlaceOnCourse(Vector2 place) { return App::Current().stage().FindComponent<Course>()->At(place); }
}

void FixedAndPanLookatTarget::OnEnable()
{
    _racer = GameRacerModel::Get()->FindFirstRacer();
    const Vector2 player = GameRacerModel::Get()->FindPlayer()->presentPosition;
    Host()->SetWorldPosition(PlaceOnCourse(player + Vector2(Ahead, Outward)) + Vector3(0, Height, 0));
    Host()->TurnTo(PlaceOnCourse(player + Vector2(LookAhead, 0)) + kHead);
}

void FixedAndPanLookatTarget::OnLate()
{
    if (!IsTurning) return;
    const Vector3 player = PlaceOnCourse(GameRacerModel::Get()->FindPlayer()->presentPosition) + kHead;
    const Vector3 leader = PlaceOnCourse(_racer->presentPosition) + kHead;
    Host()->TurnTo(Host()->WorldPosition() + WayToBoth(*Host()->Get<Camera>(), player, leader));
}
