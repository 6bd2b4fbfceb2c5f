#include "race/presentation/FollowTargetByRace.h"

#include <glm/geometric.hpp>

#include "engine/App.h"
#include "framework/GameDataManager.h"
#include "race/course/Course.h"
#include "race/presentation/Damping.h"
#include "race/presentation/WayToBoth.h"
#include "race/sim/GameRacerModel.h"

namespace {
const ComponentType<FollowTargetByRace> kType;

constexpr float kTurnSeconds = 0.35f, kRideSeconds = 2;
constexpr float kNearest = 20, kFarthest = 48;  // metres
constexpr float kToMiddle = 1;                  // from a slug's place to the middle of its body
constexpr Vector3 kHead(0, 1.6f, 0);

// Where its body is when a slug arrives.
float Goal() { return GameDataManager::Instance()->_goalPosition - kToMiddle; }

// Behind the goal it does not count who is farther.
Vector2 PlaceOf(const GameRacerEntity& racer)
{
    return {std::min(racer.presentPosition.x - kToMiddle, Goal()), racer.presentPosition.y};
}

Vector3 OnCourse(Vector2 place) { return App::Current().stage().FindComponent<Course>()->At(place); }
}

void FollowTargetByRace::OnEnable()
{
    _racer = GameRacerModel::Get()->FindFirstRacer();
    _companion = Companion();
    _gap = _gapToCome = {0, 0};
    _ahead = Ahead();
    Ride();
}

void FollowTargetByRace::SetTarget(int ranking)
{
    _racer = GameRacerModel::Get()->FindById(GameDataManager::Instance()->_realTimeRankingList.at(ranking - 1));
}

// The one that it follows; if that is the player's, the leader or the pursuer. Nobody, if that one is out of reach.
Row<GameRacerEntity> FollowTargetByRace::Companion() const
{
    if (Reach == 0) return _racer;
    const auto field = GameRacerModel::Get();
    const auto player = field->FindPlayer(), leader = field->FindFirstRacer();
    const auto other = !_racer->IsPlayer() ? _racer : leader->IsPlayer() ? field->FindSecondRacer() : leader;
    return std::abs(PlaceOf(*other).x - PlaceOf(*player).x) < Reach ? other : player;
}

Vector2 FollowTargetByRace::Own() const { return Reach == 0 ? Other() : PlaceOf(*GameRacerModel::Get()->FindPlayer()); }
Vector2 FollowTargetByRace::Other() const { return PlaceOf(*_companion) + _gap; }
float FollowTargetByRace::Start() const { return IsBeforeBoth ? std::max(Own().x, Other().x) : Own().x; }
Vector3 FollowTargetByRace::EyeAt(float run) const { return OnCourse({run, Outward}) + Vector3(0, Height, 0); }

// It moves away along the track until both fit: no farther than the last place that is too near.
float FollowTargetByRace::Ahead() const
{
    const float start = Start(), way = IsBeforeBoth || Other().x < Own().x ? 1 : -1;
    const Vector3 own = OnCourse(Own()), other = OnCourse(Other()), nearest = OnCourse({start, Own().y});
    const Camera& camera = *Host()->GetBelow<Camera>().front();
    float ahead = 0;
    for (float step = kFarthest / 2; step >= 1; step /= 2) {
        const Vector3 eye = EyeAt(start + way * (ahead + step));
        if (glm::distance(eye, nearest) < kNearest || !FitsBoth(camera, eye, own, other)) ahead += step;
    }
    return way * ahead;
}

// As fast as the slugs; before the goal faster and then slower, so that it rests when the first one is there.
float FollowTargetByRace::Arriving() const
{
    const float goal = Goal(), part = (goal - Start()) / RestBefore;
    return part < 1 ? goal - part * part * (2 - part) * RestBefore : Start();
}

void FollowTargetByRace::Ride()
{
    Host()->SetWorldPosition(EyeAt(Arriving() + _ahead));
    const Camera& camera = *Host()->GetBelow<Camera>().front();
    const Vector3 way = WayToBoth(camera, OnCourse(Own()) + kHead, OnCourse(Other()) + kHead);
    Host()->TurnTo(Host()->WorldPosition() + way);
}

void FollowTargetByRace::OnLate()
{
    if (!KeepsTarget) _racer = GameRacerModel::Get()->FindFirstRacer();
    const auto before = std::exchange(_companion, Companion());
    const Vector2 jump = PlaceOf(*before) - PlaceOf(*_companion);
    _gapToCome = (_gapToCome + jump) * GapLeft(kTurnSeconds);  // twice, so that it also begins to turn gently
    _gap = _gapToCome + (_gap + jump - _gapToCome) * GapLeft(kTurnSeconds);
    const float ahead = Start() < Goal() ? Ahead() : _ahead;  // it does not leave the goal again
    _ahead = ahead + (_ahead - ahead) * GapLeft(kRideSeconds);
    Ride();
}
