#include "race/presentation/FollowTargetByRace.h"

#include <cmath>
#include <glm/geometric.hpp>

#include "data/RaceResultModel.h"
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

float Goal() { return GameDataManager::Instance()->_goalPosition; }

Vector3 OnCourse(Vector2 place) { return Course::Find()->At(place); }

// Who will have won, also while another one still leads.
Row<GameRacerEntity> Winner()
{
    const auto result = RaceResultModel::Get()->FindByOrder(1);
    return result ? GameRacerModel::Get()->FindById(result->Id()) : nullptr;
}
}

void FollowTargetByRace::OnEnable()
{
    _racer = KeepsTarget ? Winner() : nullptr;
    if (!_racer) _racer = GameRacerModel::Get()->FindFirstRacer();
    _own = _other = {};
    TurnToBoth();
    Ride(0);
}

void FollowTargetByRace::SetTarget(int ranking)
{
    _racer = GameRacerModel::Get()->FindById(GameDataManager::Instance()->_realTimeRankingList.at(ranking - 1));
}

Vector2 FollowTargetByRace::PlaceOf(const GameRacerEntity& racer)
{
    return {racer.presentPosition.x - kToMiddle, racer.presentPosition.y};
}

// The player's slug and the one that it follows; if that is the player's, the leader or the pursuer.
std::pair<FollowTargetByRace::Racer, FollowTargetByRace::Racer> FollowTargetByRace::Both() const
{
    const auto field = GameRacerModel::Get();
    const auto player = field->FindPlayer(), leader = field->FindFirstRacer();
    const auto other = !_racer->IsPlayer() ? _racer : leader->IsPlayer() ? field->FindSecondRacer() : leader;
    const bool isArriving = leader->presentPosition.x > Goal() - kArriving;  // too late to turn to another one
    const float reach = !ShowsOne() ? Reach * kPatience : isArriving ? 0 : Reach;
    if (std::abs(PlaceOf(*other).x - PlaceOf(*player).x) < reach) return {player, other};
    const auto alone = ShowsTarget ? _racer : player;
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
    if (ShowsTarget && std::abs(jump.x) > Width) {  // on the way there would be nobody
        from = {to};
        return;
    }
    from.racer = to;
    from.gapToCome = (from.gapToCome + jump) * GapLeft(kTurnSeconds);  // twice, so that it also begins to turn gently
    from.gap = from.gapToCome + (from.gap + jump - from.gapToCome) * GapLeft(kTurnSeconds);
}

Vector3 FollowTargetByRace::EyeAt(float run) const { return OnCourse({run, Outward}) + Vector3(0, Height, 0); }

// It moves away along the track until both fit: no farther than the last place that is too near.
float FollowTargetByRace::Ahead() const
{
    const float start = Own().x, way = Other().x < start ? 1 : -1;
    const Vector3 own = OnCourse(Own()), other = OnCourse(Other());
    const Camera& camera = *Host()->GetBelow<Camera>().front();
    float ahead = 0;
    for (float step = kFarthest / 2; step >= 1; step /= 2) {
        const Vector3 eye = EyeAt(start + way * (ahead + step));
        if (glm::distance(eye, own) < kNearest || !FitsBoth(camera, eye, own, other)) ahead += step;
    }
    return way * ahead;
}

void FollowTargetByRace::Ride(float gapLeft)
{
    const float ahead = Ahead();
    _ahead = ahead + (_ahead - ahead) * gapLeft;
    Host()->SetWorldPosition(EyeAt(Own().x + _ahead));
    const Camera& camera = *Host()->GetBelow<Camera>().front();
    const Vector3 way = WayToBoth(camera, OnCourse(Own()) + kHead, OnCourse(Other()) + kHead);
    Host()->TurnTo(Host()->WorldPosition() + way);
}

void FollowTargetByRace::OnLate()
{
    if (!KeepsTarget) _racer = GameRacerModel::Get()->FindFirstRacer();
    TurnToBoth();
    Ride(GapLeft(kRideSeconds));
}
