#include "race/presentation/FollowTargetByRace.h"

#include "engine/App.h"
#include "engine/StreamSources.h"
#include "engine/Tween.h"
#include "framework/GameDataManager.h"
#include "race/presentation/Damping.h"
#include "race/presentation/RaceStateProcessor.h"
#include "race/scene/Course.h"
#include "race/sim/GameRacerModel.h"

namespace {
const ComponentType<FollowTargetByRace> kType;

constexpr float kGlideSeconds = 1;
constexpr double kQuietSeconds = 0.1;  // two racers may change places several times
constexpr float kSlowest = 10;         // m/s, at which the first one arrives
}

FollowTargetByRace::FollowTargetByRace()
{
    FollowSpeed = 0.05f;
    RestBefore = 25;
}

void FollowTargetByRace::OnEnable()
{
    _racer = GameRacerModel::Get()->FindFirstRacer();
    _gap = {0, 0};
    _place = Target();
    _isResting = false;
}

void FollowTargetByRace::OnStart()
{
    if (KeepsTarget) return;
    Watch(this, [] { return GameRacerModel::Get()->FindFirstRacer()->Id(); })
        .Debounce(kQuietSeconds)
        .Where([this](int leader) { return IsOn() && RaceStateProcessor::DidStart() && leader != _racer->Id(); })
        .Subscribe(this, [this] { SetTarget(1); });
}

Vector2 FollowTargetByRace::Target() const
{
    const Vector2 racer = _racer->presentPosition;
    return Vector2(racer.x, KeepsToRail ? 0 : racer.y) + _gap;
}

void FollowTargetByRace::SetTarget(int ranking)
{
    if (_isResting) return;
    const Vector2 seen = Target();
    _racer = GameRacerModel::Get()->FindById(GameDataManager::Instance()->_realTimeRankingList.at(ranking - 1));
    _gap = {0, 0};
    _gap = seen - Target();
    Tween::Value(this, [this] { return _gap; }, [this](Vector2 gap) { _gap = gap; }, {0, 0}, kGlideSeconds,
                 Ease::InOutQuad);
}

void FollowTargetByRace::OnLate()
{
    const float goal = GameDataManager::Instance()->_goalPosition;
    const Vector2 target = Target();
    if (!_isResting) _place = target + (_place - target) * GapLeft(FollowSpeed);
    if (!_isResting && target.x > goal - RestBefore) RestAtGoal();

    const auto course = App::Current().stage().FindComponent<Course>();
    const float aside = IsInCamera ? -DistanceToTarget : DistanceToTarget;
    Host()->SetWorldPosition(course->At(_place + Vector2(0, aside)) + Vector3(0, Height, 0));
    const Vector2 seen(std::min(target.x - LookBehind, goal), target.y);  // once there, it waits for the others
    Host()->TurnTo(course->At(seen) + Vector3(0, LookHeight, 0));
}

// As fast as it came, then slower and slower, until it stands right before the goal line.
void FollowTargetByRace::RestAtGoal()
{
    _isResting = true;
    const float goal = GameDataManager::Instance()->_goalPosition, way = goal - _place.x;
    if (way <= 0) return;
    const float speed = std::max(_racer->presentVector.x, kSlowest);
    Tween::Value(this, [this] { return _place.x; }, [this](float run) { _place.x = run; }, goal, 2 * way / speed,
                 Ease::OutQuad);
}
