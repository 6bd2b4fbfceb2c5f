#include "race/presentation/FixedAndPanLookatTarget.h"

#include "engine/App.h"
#include "race/scene/Course.h"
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
    if (IsTurning) Host()->TurnTo(PlaceOnCourse(_racer->presentPosition) + kHead);
}
