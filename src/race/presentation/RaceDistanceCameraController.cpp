/*
 * Follows the middle between the first and the last of the field from beside it. The racers are
 * fetched when the race starts, and until then OnLate does nothing. Its order matters: the host
 * moves and turns first, because FindRequiredSize measures along its local axes, and AdjustCameraY
 * comes last, because it works with the field of view just set.
 */
#include "race/presentation/RaceDistanceCameraController.h"

#include <glm/geometric.hpp>

#include "data/UserHoldRaceModel.h"
#include "engine/App.h"
#include "engine/Damping.h"
#include "engine/Time.h"
#include "framework/state/GameDataManager.h"
#include "race/presentation/RaceStateProcessor.h"
#include "race/sim/GameRacerModel.h"
#include "store/master/MasterRaceCardEntity.h"
#include "store/master/MasterRacecoursePlaceModel.h"

namespace {
const ComponentType<RaceDistanceCameraController> kType;

constexpr float kMoveSeconds = 0.05f, kTurnSpeed = 2;
constexpr float kFarOff = 5;  // metres: from farther off it jumps instead of easing
constexpr float kWindowShape = 640.0f / 1136, kRoomAround = 4, kSmallestSize = 6.5f;
}

void RaceDistanceCameraController::OnStart()
{
    _camera = Host()->GetFirstBelow<Camera>();
    _isClockwise = UserHoldRaceModel::Get()->First()->MasterRaceCard()->RacecoursePlaceEntity()->IsClockwise();
    RaceStateProcessor::Reached(RaceStateEnum::Started).Subscribe(this, [this] {
        _racers = App::Current().stage().Find("Racer")->Children();
    });
}

void RaceDistanceCameraController::OnLate()
{
    if (_racers.empty() || !_racers[0]) return;
    const auto& ranking = GameDataManager::Instance()->_realTimeRankingList;
    const Vector3 first = OnLine(RacerObject(ranking.front())), last = OnLine(RacerObject(ranking.back()));
    const Vector3 center = (first + last) * 0.5f;

    // The cross product gives the level direction at right angles to the field, and the sign of
    // `up` chooses the side, opposite for a camera inside the course and one outside.
    const Vector3 up(0, IsInCamera == _isClockwise ? 1 : -1, 0), aside = glm::cross(last - first, up);
    // Normalizing a zero vector would give NaN, so with first and last on one point there is no
    // sideways offset.
    const Vector3 side = first == last ? Vector3(0, 0, 0) : glm::normalize(aside) * DistanceToTarget;
    const Vector3 goal = center + side + ManualPositionOffset;
    Host()->SetWorldPosition(goal + (Host()->WorldPosition() - goal) * GapLeft(kMoveSeconds));
    Host()->TurnTo(center, std::min(kTurnSpeed * Time::Delta(), 1.0f));

    // A size in metres serves as the angle in degrees: from this far away they are nearly the same.
    const float size = FindRequiredSize(center);
    _camera->fieldOfView =
        std::clamp(size + (_camera->fieldOfView - size) * GapLeft(SmoothDampTime), MinFieldOfView, MaxFieldOfView);
    AdjustCameraY(center);
}

// The racer's place along the course, but in the lane of the racer nearest to this camera.
Vector3 RaceDistanceCameraController::OnLine(const Object& racer) const
{
    const auto fromInside = GameRacerModel::Get()->OrderFromInsideByPositionY();
    const Object& nearest = RacerObject((IsInCamera ? fromInside.front() : fromInside.back())->Id());
    const Vector3 across = racer.Forward();
    // Shifts the point along `across` only: by 3 m if the nearest racer lies 3 m that way.
    // Differences of lane thus do not skew the line from last to first.
    return racer.WorldPosition() + across * glm::dot(nearest.WorldPosition() - racer.WorldPosition(), across);
}

float RaceDistanceCameraController::FindRequiredSize(Vector3 center) const
{
    float size = 0;
    for (const auto& racer : _racers) {
        const Vector3 away = Host()->ToLocal(racer->WorldPosition()) - Host()->ToLocal(center);
        // Dividing by the window's shape turns width into height: 9 m sideways need about as much
        // as 16 m upwards.
        size = std::max({size, std::abs(away.y), std::abs(away.x) / kWindowShape});
    }
    return std::max(size + kRoomAround, kSmallestSize);
}

void RaceDistanceCameraController::AdjustCameraY(Vector3 center) const
{
    const Vector3 camera = _camera->Host()->WorldPosition(), way = center - camera;
    // The height seen at Min_ViewPort_Y at the center's distance, less the center's own. Lowering
    // the camera by it puts the field there; with 2 m and a quarter of the gap left, it sinks by
    // 1.5 m.
    const float below = _camera->ViewportToWorld({0.5f, Min_ViewPort_Y, std::hypot(way.x, way.z)}).y - center.y;
    const float gapLeft = std::abs(below) > kFarOff ? 0 : GapLeft(AdjustCameraYSmoothDampTime);
    _camera->Host()->SetWorldPosition(camera - Vector3(0, below * (1 - gapLeft), 0));
}
