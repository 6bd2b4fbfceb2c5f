/*
 * Runs the whole race in steps of 200 ms and records the field after each one; all results are
 * read from these records afterwards. Run puts the racers in the gate, moves them and renews their
 * order. Finishers, PassingOrder and SkipSteps then scan the records from step 1, because record 0
 * is the gate. They rely on two things: each step holds the whole field, and the race goes on
 * until the last racer is well past the goal.
 */
#include "race/sim/SimulateRace.h"

#include <algorithm>
#include <cmath>
#include <stdexcept>

#include "race/sim/RaceGameLogic.h"
#include "race/sim/RaceMotion.h"

using RaceGameLogic::DELTIME_INTERVAL;

namespace {
constexpr float kGateWidth = 1.51f;
constexpr float kNose = 1.05f;  // ahead of a racer's position
constexpr float kRunOut = 50;
constexpr int kMostSteps = 5 * 3600;

void SetRacerPositionInStartGate(Runner& racer)
{
    // Gate 1 is at the rail, gate 3 at 2 * 1.51 = 3.02 m. Both parameters get the place, since the
    // first UpdateShiftPoint copies next over prev.
    const Vector2 gate{0, static_cast<float>(racer.id - 1) * kGateWidth};
    racer.prevRunningParameter.position = racer.nextRunningParameter.position = gate;
}

void UpdateOrder(std::span<Runner*> ranking)
{
    std::ranges::sort(ranking, [](const Runner* a, const Runner* b) {
        const float ahead = a->nextRunningParameter.position.x - b->nextRunningParameter.position.x;
        // Level racers are compared by address. All pointers lead into the same field, so this
        // means entry order, and the sort gets the strict ordering it requires.
        return ahead != 0 ? ahead > 0 : a < b;
    });
    for (int order = 1; Runner* racer : ranking) racer->PresentOrder = order++;
}

void AddParamList(RaceSteps& steps, std::span<const Runner> field)
{
    for (const Runner& racer : field)
        steps.Append({racer.id, racer.presentPosition, racer.presentVector, racer.prevRunningParameter,
                      racer.nextRunningParameter, racer.CurrentBlockId, racer.quickRunTime});
}

RaceSteps Run(std::span<Runner> field, const RaceCourse& course)
{
    const float end = course.goalPosition + kRunOut;
    // Looks at the start of the last step, so one more step follows after the last racer has
    // reached the end. Those who are already there keep moving until then.
    const auto isUnderWay = [=](const Runner& racer) { return racer.prevRunningParameter.position.x < end; };
    // Only a reservation, at 3 m a step: a goal at 2000 m gives 2050 / 3, about 683 steps. The
    // upper bound keeps a very long course from reserving more than the loop may use.
    const float expectedSteps = std::min(end / 3, static_cast<float>(kMostSteps));
    RaceSteps steps(field.size(), static_cast<std::size_t>(expectedSteps));
    std::vector<Runner*> ranking;
    for (Runner& racer : field) ranking.push_back(&racer);

    std::ranges::for_each(field, SetRacerPositionInStartGate);
    AddParamList(steps, field);
    while (std::ranges::any_of(field, isUnderWay)) {
        // Count includes the gate, so 18,000 steps can be run and the next one throws.
        if (steps.Count() > kMostSteps) throw std::runtime_error("a racer does not reach the goal");
        // The order matters: later racers see the earlier ones already at the start of this step.
        for (Runner& racer : field) {
            racer.UpdateShiftPoint();
            RaceMotion::UpdateNextPosition(racer, field, course);
        }
        // Waits until all have moved, so that throughout the next step the places come from one
        // and the same moment.
        UpdateOrder(ranking);
        AddParamList(steps, field);
    }
    return steps;
}

// Of those who pass in the same step, the one with the lower number counts as the first.
std::map<int, int> PassingOrder(const RaceSteps& steps, float position)
{
    // emplace keeps an existing entry, so the first step at or past the position decides. With a
    // goal at 500 m, the 600 m mark lies at -100: everybody passes it in step 1 and is numbered in
    // entry order.
    std::map<int, int> order;
    for (int step = 1; step < steps.Count(); ++step)
        for (const ForSkipParameter& racer : steps.At(step))
            if (racer.nextRunningParameter.position.x >= position)
                order.emplace(racer.id, static_cast<int>(order.size()) + 1);
    return order;
}

std::map<int, int> SkipSteps(const RaceSteps& steps, const RaceCourse& course)
{
    std::map<int, int> skipSteps{{kSkipToStart, 0}};
    int highestBlock = 0;
    for (int step = 1; step < steps.Count(); ++step) {
        for (const ForSkipParameter& racer : steps.At(step)) {
            const float position = racer.prevRunningParameter.position.x;
            const int block = GetCurrentBlock(course.blocks, position);
            // The number only grows, so the first racer to enter a block sets its step and later
            // ones change nothing.
            if (block > highestBlock) skipSteps[highestBlock = block] = step;
            if (position >= course.goalPosition - 28) skipSteps.emplace(kSkipToGoal, step);
        }
    }
    return skipSteps;
}

// In milliseconds. `step` counts in full, plus the part of a step that the nose needed to reach the line.
float CalcGoalTime(float goalPosition, int step, const ForSkipParameter& racer)
{
    const float prev = racer.prevRunningParameter.position.x + kNose;
    const float next = racer.nextRunningParameter.position.x + kNose;
    // Finishers asks once for each racer, in the step that first takes its nose over the line. If
    // the goal is more than kNose from the start, the nose moved forward in that step and the
    // divisor is above 0.
    return static_cast<float>(step) * 200 + (goalPosition - prev) * 200 / (next - prev);
}

// Counted back from the end of the step. `time` is in milliseconds, the interval in seconds: margins rely on it.
float GetPosition(float time, const ForSkipParameter& racer)
{
    const float from = racer.nextRunningParameter.position.x;
    const float to = racer.prevRunningParameter.position.x;
    return from + (to - from) * std::fmod(time, DELTIME_INTERVAL) / DELTIME_INTERVAL;
}

const ForSkipParameter& RecordOf(int id, std::span<const ForSkipParameter> racers)
{
    return *std::ranges::find(racers, id, &ForSkipParameter::id);
}

std::vector<Finisher> Finishers(const RaceSteps& steps, float goalPosition)
{
    std::vector<Finisher> finishers;
    for (int step = 1; step < steps.Count(); ++step) {
        const auto racers = steps.At(step);
        const std::size_t arrived = finishers.size();
        for (const ForSkipParameter& racer : racers) {
            const bool isThere = racer.nextRunningParameter.position.x + kNose > goalPosition;
            if (isThere && std::ranges::find(finishers, racer.id, &Finisher::id) == finishers.end())
                finishers.push_back({racer.id, step - 1, CalcGoalTime(goalPosition, step, racer)});
        }
        // Only the new arrivals are sorted; those of earlier steps stay ahead of them. Equal times
        // are settled by the lower id.
        std::ranges::sort(std::span(finishers).subspan(arrived), {},
                          [](const Finisher& finisher) { return std::pair(finisher.runningTime, finisher.id); });

        // Needs the sorted order, as each is measured against the one before. Starting at 1 leaves
        // the winner's margin at 0; with 3 already in, the fourth is compared with the third,
        // whose record for this step exists because it is still running.
        for (std::size_t i = std::max<std::size_t>(arrived, 1); i < finishers.size(); ++i) {
            Finisher& finisher = finishers[i];
            const float ahead = GetPosition(finisher.runningTime, RecordOf(finishers[i - 1].id, racers));
            const float own = GetPosition(finisher.runningTime, RecordOf(finisher.id, racers));
            // Below 0 if it overtook the other in this very step: then they share a place.
            finisher.goaledMargin = std::max(0.0f, ahead - own);
        }
    }
    return finishers;
}
}

SimulatedRace SimulateRace(std::span<Runner> field, const RaceCourse& course)
{
    if (field.empty()) throw std::invalid_argument("nobody runs this race");
    // Written as a negation so that NaN is refused too.
    if (!(course.goalPosition > 0)) throw std::invalid_argument("the course leads nowhere");

    SimulatedRace race;
    race.steps = Run(field, course);
    race.finishers = Finishers(race.steps, course.goalPosition);
    race.remain600mOrder = PassingOrder(race.steps, course.goalPosition - 600);
    race.remain200mOrder = PassingOrder(race.steps, course.goalPosition - 200);
    race.skipSteps = SkipSteps(race.steps, course);
    return race;
}
