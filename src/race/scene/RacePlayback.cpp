/*
 * Plays a simulated race back step by step. Begin takes the race over and has to come before
 * PlaceRacers, which makes the objects; from then on OnFrame moves the clock and places everybody.
 * UpdateSkipPosition brings the state of a step into the racers' rows, and Move works out from
 * there where each one is, by the time that has passed since the step. GoTo jumps to a step and
 * sets that time back to 0.
 */
#include "race/scene/RacePlayback.h"

#include <algorithm>
#include <ranges>

#include "data/UserHoldRaceModel.h"
#include "engine/Time.h"
#include "framework/state/GameDataManager.h"
#include "race/presentation/RaceStateProcessor.h"
#include "race/scene/RacerObjects.h"
#include "race/sim/GameRacerModel.h"
#include "race/sim/RaceGameLogic.h"
#include "race/sim/RaceUtils.h"
#include "racer/SlugRunner.h"
#include "store/master/MasterRaceCardEntity.h"
#include "store/master/MasterRacecoursePlaceModel.h"

using RaceGameLogic::DELTIME_INTERVAL;

namespace {
const ComponentType<RacePlayback> kType;

constexpr std::size_t kWatched = 5;  // the first ones arrive in slow motion
constexpr float kArriving = 7, kSlow = 0.13f;
constexpr float kSpent = 0.6f;  // lost speed in m/s at which a slug looks most tired

float SpeedOf(const ForSkipParameter& racer) { return racer.prevRunningParameter.vector.x; }

// Lost speed in m/s: against the racer's own best in the last straight or the quickest racer now, whichever is slower.
float LostPace(const RaceSteps& steps, int step, std::size_t racer)
{
    // Walks back from the current step until the racer was not yet in the last straight. Before
    // the straight best stays 0, so the result is not above 0 for a racer moving forward, and
    // ShowWeariness clamps it to 0. With a best of 17.5, a quickest of 17.2 and an own speed of
    // 16.9 the loss is 0.3, which gives a weariness of 0.5.
    const float straight = GameDataManager::Instance()->_distanceToLastStraight;
    float best = 0;
    for (int before = step; before > 0; --before) {
        const ForSkipParameter& then = steps.At(before)[racer];
        if (then.prevRunningParameter.position.x < straight) break;
        best = std::max(best, SpeedOf(then));
    }
    const float quickest = SpeedOf(*std::ranges::max_element(steps.At(step), {}, SpeedOf));
    return std::min(best, quickest) - SpeedOf(steps.At(step)[racer]);
}
}

void RacePlayback::Begin(SimulatedRace race)
{
    _race = std::move(race);
    _isClockwise = UserHoldRaceModel::Get()->First()->MasterRaceCard()->RacecoursePlaceEntity()->IsClockwise();
    GoTo(0);
}

void RacePlayback::PlaceRacers()
{
    _racers = RacerObjects::Make();
    Move();
}

void RacePlayback::GoToLastBlock() { GoTo(LastBlock()); }
void RacePlayback::GoToFinish() { GoTo(_race.skipSteps.at(kSkipToGoal)); }

void RacePlayback::GoTo(int step)
{
    _step = step;
    _time = 0;
    // The rows must hold the new step before Move reads them.
    GameRacerModel::Get()->UpdateSkipPosition(_race.steps, _step);
    ShowWeariness();
    Move();
}

void RacePlayback::OnFrame()
{
    if (!RaceStateProcessor::DidStart() || _racers.empty()) return;
    // Set in each frame of a replay, so the normal pace comes back by itself when nobody is
    // arriving.
    if (RaceStateProcessor::Value() == RaceStateEnum::Replay) Time::SetScale(IsAnyoneArriving() ? kSlow : 1);
    Advance(Time::Delta());
    Move();
    // The test for Started lets this happen once and keeps a replay from reporting the goal again.
    // It needs at least one finisher, the last of them at the back.
    if (RaceStateProcessor::Value() == RaceStateEnum::Started && _step >= _race.finishers.back().step)
        RaceStateProcessor::ChangeState(RaceStateEnum::Goaled);
}

void RacePlayback::Stop()
{
    _racers.clear();
    // The time scale is not this object's own: without this line the slow motion would outlast the
    // playback.
    Time::SetScale(1);
}

void RacePlayback::OnDestroy() { Stop(); }

void RacePlayback::Advance(float seconds)
{
    const int last = _race.steps.Count() - 1, before = _step;
    _time += seconds;
    // A long frame can pass several steps: 2.5 intervals move the step on by 2 and leave half an
    // interval. Only the step reached at the end goes into the rows.
    for (; _time >= DELTIME_INTERVAL && _step < last; _time -= DELTIME_INTERVAL) ++_step;
    _time = std::min(_time, DELTIME_INTERVAL);  // after the last step everybody stands still
    if (_step == before) return;
    GameRacerModel::Get()->UpdateSkipPosition(_race.steps, _step);
    ShowWeariness();
}

// Tiring slugs look tired, so that the player sees who will be caught.
void RacePlayback::ShowWeariness() const
{
    for (std::size_t i = 0; i < _racers.size(); ++i) {
        // The index serves both for the object and for the racer within a step, so both have to be
        // in the same order.
        const float weariness = LostPace(_race.steps, _step, i) / kSpent;
        _racers[i]->Find("slug")->Get<SlugRunner>()->weariness = std::clamp(weariness, 0.0f, 1.0f);
    }
}

void RacePlayback::Move() const
{
    for (const auto& racer : GameRacerModel::Get()->FindAll()) {
        racer->UpdatePresentPosition(_time);
        racer->UpdatePresentVector(_time);
        // GetGlobalPosition and GetGlobalRotation look up the shape of the course by this block,
        // so it is set before them.
        racer->CurrentBlockId = RaceUtils::GetCurrentBlock(racer->prevRunningParameter.position.x);
        // Begin comes here before there are objects; the rows and the ranking are brought up to
        // date all the same.
        if (_racers.empty()) continue;
        // Ids count from 1: racer 1 has index 0.
        const auto& object = _racers.at(static_cast<std::size_t>(racer->Id() - 1));
        object->SetWorldPosition(racer->GetGlobalPosition(_isClockwise, false));
        object->SetWorldEulerAngles(racer->GetGlobalRotation(_isClockwise));
    }
    GameDataManager::Instance()->_realTimeRankingList = RaceUtils::GetRannkingList();
}

bool RacePlayback::IsAnyoneArriving() const
{
    const float goal = GameDataManager::Instance()->_goalPosition;
    return std::ranges::any_of(_race.finishers | std::views::take(kWatched), [goal](const Finisher& finisher) {
        const float run = GameRacerModel::Get()->FindById(finisher.id)->prevRunningParameter.position.x;
        // With the goal at 1600 m this holds between 1593 m and 1600 m, both ends excluded.
        return run > goal - kArriving && run < goal;
    });
}
