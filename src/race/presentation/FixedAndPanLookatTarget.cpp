#include "race/presentation/FixedAndPanLookatTarget.h"

#include "engine/App.h"
#include "race/course/Course.h"
#include "race/presentation/WayToBoth.h"
#include "race/sim/GameRacerModel.h"

namespace {
const ComponentType<FixedAndPanLookatTarget> kType;
constexpr Vector3 kHead(0, 2, 0);
constexpr float kMiddleOfTrack = 5;  // where most of them run

Vector3 PlaceOnCourse(Vector2 place) { return App::Current().stage().FindComponent<Course>()->At(place); }
}

void FixedAndPanLookatTarget::OnEnable()
{
    _racer = GameRacerModel::Get()->FindFirstRacer();
    const float run = _racer->presentPosition.x;
    Host()->SetWorldPosition(PlaceOnCourse({run + Ahead, Outward}) + Vector3(0, Height, 0));
    Host()->TurnTo(PlaceOnCourse({run + LookAhead, kMiddleOfTrack}) + kHead);
}

void FixedAndPanLookatTarget::OnLate()
{
    if (!IsTurning) return;
    const Vector3 player = PlaceOnCourse(GameRacerModel::Get()->FindPlayer()->presentPosition) + kHead;
    const Vector3 leader = PlaceOnCourse(_racer->presentPosition) + kHead;
    Host()->TurnTo(Host()->WorldPosition() + WayToBoth(*Host()->Get<Camera>(), player, leader));
}
