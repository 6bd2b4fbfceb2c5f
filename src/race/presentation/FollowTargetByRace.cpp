#include "race/presentation/FollowTargetByRace.h"

#include <glm/geometric.hpp>

#include "engine/Damping.h"
#include "framework/GameDataManager.h"
#include "race/course/Course.h"
#include "race/presentation/WayToBoth.h"
#include "race/sim/GameRacerModel.h"

namespace {
const ComponentType<FollowTargetByRace> kType;

constexpr float kTurnSeconds = 0.35f, kRideSeconds = 2;
constexpr float kNearest = 20, kFarthest = 48;  // metres
constexpr float kPatience = 1.2f;               // who is shown may fall back a little
constexpr float kToMiddle = 1;                  // from a slug's place to the middle of its body
constexpr Vector3 kHead(0, 1.6f, 0);

// Where its body is when a slug arrives.
float Goal() { return GameDataManager::Instance()->_goalPosition - kToMiddle; }

Vector3 OnCourse(Vector2 place) { return Course::Find()->At(place); }
}

void FollowTargetByRace::OnEnable()
{
    _racer = GameRacerModel::Get()->FindFirstRacer();
    _own = _other = {};
    TurnToBoth();
    _isAtGoal = false;
    _ahead = Ahead();
    Ride();
}

void FollowTargetByRace::SetTarget(int ranking)
{
    _racer = GameRacerModel::Get()->FindById(GameDataManager::Instance()->_realTimeRankingList.at(ranking - 1));
}

float FollowTargetByRace::EndFor(const GameRacerEntity& racer) const { return Goal() + (racer.IsPlayer() ? RunOut : 0); }

Vector2 FollowTargetByRace::PlaceOf(const GameRacerEntity& racer) const
{
    return {std::min(racer.presentPosition.x - kToMiddle, EndFor(racer)), racer.presentPosition.y};
}

// After the goal, whoever comes in next.
FollowTargetByRace::Racer FollowTargetByRace::OrNext(const Racer& racer) const
{
    if (PlaceOf(*racer).x < EndFor(*racer)) return racer;
    for (const auto& next : GameRacerModel::Get()->OrderByPositionX())
        if (PlaceOf(*next).x < Goal()) return next;
    return racer;
}

// The player's slug and the one that it follows; if that is the player's, the leader or the pursuer.
std::pair<FollowTargetByRace::Racer, FollowTargetByRace::Racer> FollowTargetByRace::Both() const
{
    const auto field = GameRacerModel::Get();
    const auto player = field->FindPlayer(), leader = field->FindFirstRacer();
    const auto other = !_racer->IsPlayer() ? _racer : leader->IsPlayer() ? field->FindSecondRacer() : leader;
    const auto near = OrNext(player), far = OrNext(other);
    const float reach = _own.racer != _other.racer ? Reach * kPatience : Reach;
    if (std::abs(PlaceOf(*far).x - PlaceOf(*near).x) < reach) return {near, far};
    const auto alone = ShowsTarget ? OrNext(_racer) : near;
    return {alone, alone};
}

void FollowTargetByRace::TurnToBoth()
{
    const auto [own, other] = Both();
    Turn(_own, own);
    Turn(_other, other);
}

void FollowTargetByRace::Turn(Shown& from, const Racer& to) const
{
    const Vector2 jump = from.racer ? PlaceOf(*from.racer) - PlaceOf(*to) : Vector2(0, 0);
    from.racer = to;
    from.gapToCome = (from.gapToCome + jump) * GapLeft(kTurnSeconds);  // twice, so that it also begins to turn gently
    from.gap = from.gapToCome + (from.gap + jump - from.gapToCome) * GapLeft(kTurnSeconds);
}

float FollowTargetByRace::Start() const
{
    if (_isAtGoal) return Goal();
    return IsBeforeBoth ? std::max(PlaceOf(_own).x, PlaceOf(_other).x) : PlaceOf(_own).x;
}

Vector3 FollowTargetByRace::EyeAt(float run) const { return OnCourse({run, Outward}) + Vector3(0, Height, 0); }

// It moves away along the track until both fit: no farther than the last place that is too near.
float FollowTargetByRace::Ahead() const
{
    const float start = Start(), way = IsBeforeBoth || PlaceOf(_other).x < PlaceOf(_own).x ? 1 : -1;
    const Vector3 own = OnCourse(PlaceOf(_own)), other = OnCourse(PlaceOf(_other));
    const Vector3 nearest = OnCourse({start, PlaceOf(_own).y});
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
    const Vector3 up = kHead + Vector3(0, LookAbove, 0);
    const Vector3 way = WayToBoth(camera, OnCourse(PlaceOf(_own)) + up, OnCourse(PlaceOf(_other)) + up);
    Host()->TurnTo(Host()->WorldPosition() + way);
}

void FollowTargetByRace::OnLate()
{
    if (!KeepsTarget) _racer = GameRacerModel::Get()->FindFirstRacer();
    TurnToBoth();
    _isAtGoal = _isAtGoal || Start() >= Goal();  // and does not leave it again
    const float ahead = _isAtGoal ? _ahead : Ahead();
    _ahead = ahead + (_ahead - ahead) * GapLeft(kRideSeconds);
    Ride();
}
