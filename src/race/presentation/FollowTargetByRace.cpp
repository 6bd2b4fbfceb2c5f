#include "race/presentation/FollowTargetByRace.h"

#include <cmath>
#include <glm/common.hpp>
#include <glm/geometric.hpp>
#include <glm/trigonometric.hpp>

#include "data/RaceResultModel.h"
#include "engine/Damping.h"
#include "engine/ui/Screen.h"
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
constexpr float kAroundBoth = 6;                           // metres
constexpr float kLastEffort = 150, kArriving = 30, kRunOut = 20, kBack = 80;  // before the goal, and behind it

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
    const float start = PlaceOf(_own).x, way = PlaceOf(_other).x < start ? 1 : -1;
    const Vector3 own = OnCourse(PlaceOf(_own)), other = OnCourse(PlaceOf(_other));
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
    if (IsAbreast) return RideAbreast();
    const float ahead = Ahead();
    _ahead = ahead + (_ahead - ahead) * gapLeft;
    Host()->SetWorldPosition(EyeAt(PlaceOf(_own).x + _ahead));
    const Camera& camera = *Host()->GetBelow<Camera>().front();
    const Vector3 way = WayToBoth(camera, OnCourse(PlaceOf(_own)) + kHead, OnCourse(PlaceOf(_other)) + kHead);
    Host()->TurnTo(Host()->WorldPosition() + way);
}

// Over the line with the one that it shows, and then back there, where the others come in. From two that are apart it
// moves away, and up, until both fit. At the goal it is nearer, and looks down on both: neither covers the other.
void FollowTargetByRace::RideAbreast()
{
    const Vector2 own = PlaceOf(_own), other = PlaceOf(_other);
    const float scale = 1 - Nearer * glm::smoothstep(Goal() - kLastEffort, Goal() - kArriving, own.x), width = Width * scale;
    const float apart = std::abs(own.x - other.x), away = std::max((apart + kAroundBoth) / width, 1.0f);
    const float middle = (own.x + other.x) / 2, back = glm::smoothstep(Goal() + kRunOut, Goal() + kBack, own.x);
    const float run = StopsAtGoal ? std::min(middle, Goal()) : std::lerp(middle, Goal(), back);
    const float lane = (own.y + other.y) / 2, ahead = std::max(LookAhead * scale - apart / 2, 0.0f) * (1 - back);
    const Vector3 foot = OnCourse({run, lane}), eye = EyeAt(run) + Vector3(0, Height / scale - Height, 0) - foot;
    const Vector3 seen = OnCourse({run + ahead, lane}) - foot + Vector3(0, LookAbove * scale, 0);
    Host()->SetWorldPosition(foot + eye * away);
    Host()->TurnTo(foot + seen * away);

    const float high = width * Screen::kSize.y / Screen::kSize.x;
    Host()->GetBelow<Camera>().front()->fieldOfView = glm::degrees(2 * std::atan(high / 2 / glm::distance(eye, seen)));
}

void FollowTargetByRace::OnLate()
{
    if (!KeepsTarget) _racer = GameRacerModel::Get()->FindFirstRacer();
    TurnToBoth();
    Ride(GapLeft(kRideSeconds));
}
