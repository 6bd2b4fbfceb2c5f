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
constexpr float kPatience = 1.2f;               // who is shown may fall back a little
constexpr float kToMiddle = 1;                  // from a slug's place to the middle of its body
constexpr float kRunOut = 10;                   // behind the goal
constexpr Vector3 kHead(0, 1.6f, 0);

// Where its body is when a slug arrives.
float Goal() { return GameDataManager::Instance()->_goalPosition - kToMiddle; }

// One sees the player's slug run on a little.
float EndFor(const GameRacerEntity& racer) { return racer.IsPlayer() ? Goal() + kRunOut : Goal(); }

Vector2 PlaceOf(const GameRacerEntity& racer)
{
    return {std::min(racer.presentPosition.x - kToMiddle, EndFor(racer)), racer.presentPosition.y};
}

// After it, whoever comes in next.
Row<GameRacerEntity> OrNext(const Row<GameRacerEntity>& racer)
{
    if (PlaceOf(*racer).x < EndFor(*racer)) return racer;
    for (const auto& next : GameRacerModel::Get()->OrderByPositionX())
        if (PlaceOf(*next).x < Goal()) return next;
    return racer;
}

Vector3 OnCourse(Vector2 place) { return App::Current().stage().FindComponent<Course>()->At(place); }
}

void FollowTargetByRace::Shown::Become(const Row<GameRacerEntity>& other)
{
    const Vector2 jump = racer ? PlaceOf(*racer) - PlaceOf(*other) : Vector2(0, 0);
    racer = other;
    gapToCome = (gapToCome + jump) * GapLeft(kTurnSeconds);  // twice, so that it also begins to turn gently
    gap = gapToCome + (gap + jump - gapToCome) * GapLeft(kTurnSeconds);
}

Vector2 FollowTargetByRace::Shown::Place() const { return PlaceOf(*racer) + gap; }

void FollowTargetByRace::OnEnable()
{
    _racer = GameRacerModel::Get()->FindFirstRacer();
    _own = _other = {};
    const auto [own, other] = Both();
    _own.Become(own);
    _other.Become(other);
    _isAtGoal = false;
    _ahead = Ahead();
    Ride();
}

void FollowTargetByRace::SetTarget(int ranking)
{
    _racer = GameRacerModel::Get()->FindById(GameDataManager::Instance()->_realTimeRankingList.at(ranking - 1));
}

// The player's slug and the one that it follows; if that is the player's, the leader or the pursuer. One of them twice,
// if the other is out of reach.
std::pair<Row<GameRacerEntity>, Row<GameRacerEntity>> FollowTargetByRace::Both() const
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

float FollowTargetByRace::Start() const
{
    if (_isAtGoal) return Goal();
    return IsBeforeBoth ? std::max(_own.Place().x, _other.Place().x) : _own.Place().x;
}

Vector3 FollowTargetByRace::EyeAt(float run) const { return OnCourse({run, Outward}) + Vector3(0, Height, 0); }

// It moves away along the track until both fit: no farther than the last place that is too near.
float FollowTargetByRace::Ahead() const
{
    const float start = Start(), way = IsBeforeBoth || _other.Place().x < _own.Place().x ? 1 : -1;
    const Vector3 own = OnCourse(_own.Place()), other = OnCourse(_other.Place());
    const Vector3 nearest = OnCourse({start, _own.Place().y});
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
    const Vector3 way = WayToBoth(camera, OnCourse(_own.Place()) + kHead, OnCourse(_other.Place()) + kHead);
    Host()->TurnTo(Host()->WorldPosition() + way);
}

void FollowTargetByRace::OnLate()
{
    if (!KeepsTarget) _racer = GameRacerModel::Get()->FindFirstRacer();
    const auto [own, other] = Both();
    _own.Become(own);
    _other.Become(other);
    _isAtGoal = _isAtGoal || Start() >= Goal();  // and does not leave it again
    const float ahead = _isAtGoal ? _ahead : Ahead();
    _ahead = ahead + (_ahead - ahead) * GapLeft(kRideSeconds);
    Ride();
}
