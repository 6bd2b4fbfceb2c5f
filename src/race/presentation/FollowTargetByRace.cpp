#include "race/presentation/FollowTargetByRace.h"

#include <cmath>
#include <glm/common.hpp>
#include <glm/geometric.hpp>

#include "engine/Damping.h"
#include "engine/StreamSources.h"
#include "engine/Time.h"
#include "engine/Tween.h"
#include "framework/state/GameDataManager.h"
#include "race/course/Course.h"
#include "race/sim/GameRacerModel.h"

namespace {
const ComponentType<FollowTargetByRace> kType;

constexpr double kQuietSeconds = 0.1;  // without another change of the lead
constexpr float kSwitchSeconds = 1;
constexpr float kLower = 4;  // metres: it looks this much lower at the finish line than at a racer
constexpr float kWidest = 17;    // metres before the goal: there the picture is widest
constexpr float kWidening = 30;  // metres on which it widens before, and narrows after that

float Goal() { return GameDataManager::Instance()->_goalPosition; }

bool IsFirstGoaled()
{
    const int first = GameDataManager::Instance()->_realTimeRankingList.front();
    return GameRacerModel::Get()->FindById(first)->presentPosition.x >= Goal();
}

Vector3 OnCourse(Vector2 place, float height) { return Course::Find()->At(place) + Vector3(0, height, 0); }
}

void FollowTargetByRace::OnStart()
{
    _camera = Host()->GetFirstBelow<Camera>();
    _fieldOfView = _camera->fieldOfView;
    if (KeepsTarget) return;
    Watch(this, [] { return GameRacerModel::Get()->FindFirstRacer(); }).Debounce(kQuietSeconds)
        .Where([this](const auto&) { return Host()->IsActiveInHierarchy(); })
        .Subscribe(this, [this](const auto&) { SetTarget(1); });
}

void FollowTargetByRace::OnEnable()
{
    _target = GameRacerModel::Get()->FindFirstRacer();
    Follow(0);
}

// Glides from its current place, even halfway to the previous target. Does nothing once a racer has finished.
void FollowTargetByRace::SetTarget(int ranking)
{
    if (IsFirstGoaled()) return;
    const Vector2 before = PlaceOfTarget();
    _target = GameRacerModel::Get()->FindById(GameDataManager::Instance()->_realTimeRankingList.at(ranking - 1));
    _wayLeft += before - PlaceOfTarget();
    Tween::KillAll(this);
    Tween::Value(this, [this] { return _wayLeft; }, [this](Vector2 now) { _wayLeft = now; }, {0, 0}, kSwitchSeconds,
                 Ease::InOutQuad);
}

Vector2 FollowTargetByRace::PlaceOfTarget() const
{
    const Vector2 place = _target->presentPosition;
    return Vector2(place.x, IsStraight ? 0 : place.y) + _wayLeft;
}

// How much wider the picture is near the goal, from 0 to 1: the line is to be seen before the winner reaches it.
float FollowTargetByRace::Widening() const
{
    return 1 - glm::smoothstep(0.0f, kWidening, std::abs(Goal() - PlaceOfTarget().x - kWidest));
}

void FollowTargetByRace::Follow(float gapLeft)
{
    const Vector2 place = PlaceOfTarget(), beside(CameraRigOffset.x, IsInCamera ? -DistanceToTarget : DistanceToTarget);
    const Vector3 rig = OnCourse(place + beside, CameraRigOffset.y);
    Host()->SetWorldPosition(rig + (Host()->WorldPosition() - rig) * gapLeft);
    const float behind = SlugCenterOffsetX - AheadAtGoal * Widening();
    Host()->TurnTo(OnCourse(place - Vector2(behind, 0), CameraOffsetPositionY));
}

// Near the goal it follows until it is level with the line, then turns to the line, so that all are seen finishing.
void FollowTargetByRace::OnLate()
{
    _camera->fieldOfView = _fieldOfView + WiderAtGoal * Widening();
    const Vector3 goal = OnCourse({Goal(), 0}, 0), ahead = goal - OnCourse({Goal() - 1, 0}, 0);
    const bool isBeside = glm::dot(Host()->WorldPosition() - goal, ahead) >= 0;
    if (IsReadyStopCamera && isBeside) {
        const Vector3 line = goal + Vector3(0, CameraOffsetPositionY - kLower, 0);
        Host()->TurnTo(line, std::min(GoalBoardLookAtSpeed * Time::Delta(), 1.0f));
    } else if (IsReadyStopCamera || !IsFirstGoaled()) {
        Follow(GapLeft(FollowSpeed));
    }
}
