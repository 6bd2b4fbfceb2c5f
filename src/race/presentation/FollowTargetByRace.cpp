#include "race/presentation/FollowTargetByRace.h"

#include <glm/geometric.hpp>

#include "engine/App.h"
#include "engine/StreamSources.h"
#include "engine/Tween.h"
#include "framework/GameDataManager.h"
#include "race/presentation/Damping.h"
#include "race/presentation/RaceStateProcessor.h"
#include "race/presentation/WayToBoth.h"
#include "race/scene/Course.h"
#include "race/sim/GameRacerModel.h"

namespace {
const ComponentType<FollowTargetByRace> kType;

constexpr float kGlideSeconds = 1;
constexpr double kQuietSeconds = 0.1;   // two racers may change places several times
constexpr float kFar = 15;              // metres along the course
constexpr float kPursuit = 25;          // metres
constexpr float kAheadForLanes = 1.5f;  // for each metre that lies between them across it
constexpr float kLookAhead = 0.4f;      // toward the goal, so that it is seen in time

bool HasWinner()
{
    return GameRacerModel::Get()->FindFirstRacer()->presentPosition.x >= GameDataManager::Instance()->_goalPosition;
}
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
    _place = Place();
    _companion = Companion();
    _companionGap = {0, 0};
}

void FollowTargetByRace::OnStart()
{
    if (KeepsTarget) return;
    Watch(this, [] { return GameRacerModel::Get()->FindFirstRacer()->Id(); })
        .Debounce(kQuietSeconds)
        .Where([this](int leader) { return IsOn() && RaceStateProcessor::DidStart() && leader != _racer->Id(); })
        .Subscribe(this, [this] { SetTarget(1); });
}

Vector2 FollowTargetByRace::Target() const { return _racer->presentPosition + _gap; }
Vector2 FollowTargetByRace::Place() const { return {Arriving(RestBehind), KeepsToRail ? 0 : Target().y}; }

void FollowTargetByRace::SetTarget(int ranking)
{
    if (HasWinner()) return;
    Tween::KillAll(this);
    const Vector2 seen = Target();
    _racer = GameRacerModel::Get()->FindById(GameDataManager::Instance()->_realTimeRankingList.at(ranking - 1));
    _gap = {0, 0};
    _gap = seen - Target();
    Tween::Value(this, [this] { return _gap; }, [this](Vector2 gap) { _gap = gap; }, {0, 0}, kGlideSeconds,
                 Ease::InOutQuad);
}

// As fast as its racer; before the goal faster and then slower, so that both arrive at once.
float FollowTargetByRace::Arriving(float restsBehind) const
{
    const float goal = GameDataManager::Instance()->_goalPosition, run = Target().x;
    const float part = std::max(goal - run, 0.0f) / RestBefore;
    if (part >= 1) return run;
    return goal + restsBehind - part * part * ((2 - part) * RestBefore + (3 - 2 * part) * restsBehind);
}

// The player's slug. Beside that one the leader, or the pursuer, unless it runs all alone.
Row<GameRacerEntity> FollowTargetByRace::Companion() const
{
    const auto field = GameRacerModel::Get();
    if (!_racer->IsPlayer()) return field->FindPlayer();
    const auto leader = field->FindFirstRacer(), second = field->FindSecondRacer();
    if (!leader->IsPlayer()) return leader;
    return leader->presentPosition.x - second->presentPosition.x < kPursuit ? second : leader;
}

// Behind the goal it does not count who is farther.
Vector2 FollowTargetByRace::ToCompanion() const
{
    if (FarAhead == 0) return {0, 0};
    const float goal = GameDataManager::Instance()->_goalPosition;
    const Vector2 companion = _companion->presentPosition + _companionGap, target = Target();
    return {std::min(companion.x, goal) - std::min(target.x, goal), companion.y - target.y};
}

// The farther apart they are, the more it looks along the course: so the picture is wide enough for both.
Vector2 FollowTargetByRace::Seat(Vector2 toCompanion) const
{
    const float part = std::min(std::abs(toCompanion.x) / kFar, 1.0f), aside = std::lerp(DistanceToTarget, FarAside, part);
    return {std::lerp(Ahead, FarAhead + kAheadForLanes * std::abs(toCompanion.y), part), IsInCamera ? -aside : aside};
}

void FollowTargetByRace::OnLate()
{
    const Vector2 place = Place(), target = Target();
    _place = place + (_place - place) * GapLeft(FollowSpeed);
    const auto before = std::exchange(_companion, Companion());
    _companionGap += before->presentPosition - _companion->presentPosition;
    _companionGap *= GapLeft(kGlideSeconds);

    const auto course = App::Current().stage().FindComponent<Course>();
    const Vector2 toCompanion = ToCompanion(), seat = Seat(toCompanion);
    const Vector3 eye = course->At(_place + seat + Vector2(std::max(toCompanion.x, 0.0f), 0));
    Host()->SetWorldPosition(eye);

    const float goal = GameDataManager::Instance()->_goalPosition, run = std::min(target.x, goal);
    const float behind = LookBehind * std::min((goal - run) / RestBefore, 1.0f);
    const Vector2 seen(std::lerp(run, Arriving(0), kLookAhead) - behind, target.y);
    Vector3 player = course->At(seen + toCompanion), other = course->At(seen);
    if (_racer->IsPlayer()) std::swap(player, other);
    const Vector3 way = WayToBoth(*Host()->GetBelow<Camera>().front(), player, other);
    const float fall = (Height - LookHeight) / glm::length(seat);  // the horizon keeps its height
    const Vector3 up(0, Height, 0);
    Host()->SetWorldPosition(eye + up);
    Host()->TurnTo(eye + up + way - Vector3(0, fall * glm::length(way), 0));
}
