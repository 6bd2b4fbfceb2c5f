#include "race/presentation/RaceDistanceCameraController.h"

#include <glm/geometric.hpp>
#include <glm/trigonometric.hpp>

#include "data/UserHoldRaceModel.h"
#include "engine/App.h"
#include "engine/Damping.h"
#include "engine/space/Camera.h"
#include "framework/GameDataManager.h"
#include "race/presentation/RaceStateProcessor.h"
#include "race/sim/GameRacerModel.h"
#include "store/master/MasterRaceCardEntity.h"
#include "store/master/MasterRacecoursePlaceModel.h"

namespace {
const ComponentType<RaceDistanceCameraController> kType;

constexpr float kMoveSeconds = 0.05f;
constexpr float kBelowMiddle = 0.05f;  // where the field stands in the low and wide picture; in parts of a whole window
constexpr float kWindowShape = 640.0f / 1136, kRoomAround = 4, kSmallestSize = 6.5f;
}

void RaceDistanceCameraController::OnStart()
{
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

    const Vector3 up(0, IsInCamera == _isClockwise ? 1 : -1, 0), aside = glm::cross(last - first, up);
    const Vector3 side = first == last ? Vector3(0, 0, 0) : glm::normalize(aside) * DistanceToTarget;
    const Vector3 goal = center + side + ManualPositionOffset;
    Host()->SetWorldPosition(goal + (Host()->WorldPosition() - goal) * GapLeft(kMoveSeconds));

    const auto camera = Host()->Get<Camera>();
    Host()->TurnTo(center + Vector3(0, DistanceToTarget * glm::radians(kBelowMiddle * camera->fieldOfView), 0));

    // A size in metres serves as the angle in degrees: from this far away they are nearly the same.
    const float size = FindRequiredSize(center);
    camera->fieldOfView =
        std::clamp(size + (camera->fieldOfView - size) * GapLeft(SmoothDampTime), MinFieldOfView, MaxFieldOfView);
}

// Its place along the course, beside whoever runs nearest to this camera.
Vector3 RaceDistanceCameraController::OnLine(const Object& racer) const
{
    const auto fromInside = GameRacerModel::Get()->OrderFromInsideByPositionY();
    const Object& nearest = RacerObject((IsInCamera ? fromInside.front() : fromInside.back())->Id());
    const Vector3 across = racer.Forward();
    return racer.WorldPosition() + across * glm::dot(nearest.WorldPosition() - racer.WorldPosition(), across);
}

float RaceDistanceCameraController::FindRequiredSize(Vector3 center) const
{
    float size = 0;
    for (const auto& racer : _racers) {
        const Vector3 away = Host()->ToLocal(racer->WorldPosition()) - Host()->ToLocal(center);
        size = std::max({size, std::abs(away.y), std::abs(away.x) / kWindowShape});
    }
    return std::max(size + kRoomAround, kSmallestSize);
}
