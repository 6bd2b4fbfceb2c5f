/*
 * Moves one racer forward by one step. Push finds what it adds to its speed and acceleration,
 * CalcNextVectorSize turns that into a speed and charges the stamina, and Steer gives the speed a
 * direction according to the neighbours. The start of the step is only read, and the results go to
 * nextRunningParameter. Stamina is read and lowered there in place, so it must already hold the
 * racer's current value when the step begins.
 */
#include "race/sim/RaceMotion.h"

#include <algorithm>
#include <cmath>
#include <glm/geometric.hpp>

#include "race/sim/RaceGameLogic.h"

using namespace RaceGameLogic;

namespace {
constexpr int kFullField = 12;  // the strategies assume a full field, however few run
constexpr float kBraking = 30;

// Constants instead of std::sin and std::cos, whose results differ between libraries: a race must be reproducible.
struct Turn { float cos, sin; };
// A positive sine makes y fall, which is toward the rail: 16 m/s straight ahead becomes about
// 15.98 ahead and 0.84 inward.
constexpr Turn kIn{0x1.ff4c5ep-1f, 0x1.acbc76p-5f};       // 3 degrees toward the rail
constexpr Turn kOut{0x1.ff4c5ep-1f, -0x1.acbc76p-5f};
constexpr Turn kFarOut{0x1.fe6bf2p-1f, -0x1.415e54p-4f};  // 4.5 degrees

struct Offset { float speed, accel; };

Vector2 Rotate(Vector2 v, Turn turn) { return {v.x * turn.cos + v.y * turn.sin, v.y * turn.cos - v.x * turn.sin}; }
float Sign(float value) { return value >= 0 ? 1.0f : -1.0f; }

// Mind the names: both are true while more than that distance is left.
bool IsRemaining500m(const Runner& racer, const RaceCourse& course)
{
    return racer.prevRunningParameter.position.x < course.goalPosition - 500;
}

bool IsRemaining90m(const Runner& racer, const RaceCourse& course)
{
    return racer.prevRunningParameter.position.x < course.lastAdjustDistance;
}

// Pushes a racer toward the place that its strategy wants, and the leader back into the field.
float AdjustByOrder(const Runner& racer, std::span<const Runner> field, const RaceCourse& course)
{
    const float adjust = racer.OrderAdjustSpeed;
    const int order = racer.PresentOrder;
    // The leader loses any push above 0.1 at once and then 0.4 more in each step: 0.8 becomes
    // -0.4, then -0.8.
    if (order == 1) return (adjust > 0.1f ? 0 : adjust) - 0.4f;

    const auto count = [&](StrategyEnum strategy) {
        return static_cast<int>(std::ranges::count(field, strategy, &Runner::strategy));
    };
    if (IsRemaining500m(racer, course)) {
        const bool hasStamina = racer.prevRunningParameter.stamina > 1;
        switch (racer.strategy) {
        case StrategyEnum::Nige:
            // Front runners push on while their place is behind those that belong ahead. With 2
            // Nige and 3 Senkou, a Nige pushes from third place on and a Senkou from sixth, as
            // long as stamina is above 1.
            if (hasStamina && order > count(StrategyEnum::Nige)) return adjust + 0.8f;
            break;
        case StrategyEnum::Senkou:
            if (hasStamina && order > count(StrategyEnum::Nige) + count(StrategyEnum::Senkou)) return adjust + 0.4f;
            break;
        case StrategyEnum::Sashi:
            // Back runners hold back while they are too far forward. With 4 Sashi and 3 Oikomi, a
            // Sashi slows down ahead of fifth place and an Oikomi ahead of ninth.
            if (order < kFullField - count(StrategyEnum::Oikomi) - count(StrategyEnum::Sashi)) return adjust - 0.4f;
            break;
        case StrategyEnum::Oikomi:
            if (order < kFullField - count(StrategyEnum::Oikomi)) return adjust - 0.8f;
            break;
        default:
            break;
        }
    }
    // In all other cases 1.2 comes off an adjustment of 0 or more and is added to a negative one:
    // 2 becomes 0.8.
    return adjust + Sign(adjust) * -6 * DELTIME_INTERVAL;
}

void UpdateOrderAdjust(Runner& racer, std::span<const Runner> field, const RaceCourse& course)
{
    float& adjust = racer.OrderAdjustSpeed;
    adjust = AdjustByOrder(racer, field, course);
    // The adjustment is cleared in the last 500 m until lastAdjustDistance is reached. From there
    // AdjustByOrder applies again, and whoever leads loses 12 more: from 0 it goes to -12.4.
    if (!IsRemaining90m(racer, course)) {
        if (racer.PresentOrder == 1) adjust -= 12;
    } else if (!IsRemaining500m(racer, course)) {
        adjust = 0;
    }

    const bool isInFront = racer.strategy == StrategyEnum::Nige || racer.strategy == StrategyEnum::Senkou;
    if (!isInFront && adjust >= 0) return;
    // Pushing costs front runners stamina and holding back returns some: 0.004 either way for an
    // adjustment of 4 or -4. The others pay nothing for a push and gain half as much, 0.002 at -4.
    racer.nextRunningParameter.stamina += Sign(adjust) * std::sqrt(std::abs(adjust)) * (isInFront ? -0.002f : -0.001f);
}

float CalcNextVectorSize(Runner& racer, Offset offset, std::span<const Runner> field, const RaceCourse& course)
{
    UpdateOrderAdjust(racer, field, course);

    const float target = racer.MaxSpeed() + offset.speed;
    const float speed = glm::length(racer.prevRunningParameter.vector);
    float& stamina = racer.nextRunningParameter.stamina;
    // Running at full speed costs 0.15 a step, or 0.75 a second; at half that speed, half as much.
    stamina -= DELTIME_INTERVAL * 0.75f * glm::length(racer.presentVector) / racer.MaxSpeed();
    stamina = std::max(0.0f, stamina);

    // Speed moves toward the target without passing it, by at most 6 m/s a step when braking.
    if (speed > target) return std::max(speed - kBraking * DELTIME_INTERVAL, target);
    return std::min(speed + (racer.maxAccel + offset.accel) * DELTIME_INTERVAL, target);
}

// What a racer adds to its speed and acceleration. Lost stamina costs speed. To this comes the spurt of the last 500 m,
// or a quick run, or what its start and its strategy give.
Offset Push(Runner& racer, const RaceCourse& course)
{
    const RunningParameter& prev = racer.prevRunningParameter;
    const float stamina = racer.nextRunningParameter.stamina;
    // With half its stamina a racer loses 5% of its maximum speed, and almost 10% just above 1. At
    // 1 or less the loss jumps to 20%.
    float speed = stamina <= 1 ? -0.2f * racer.MaxSpeed()
                               : (stamina / racer.maxStamina - 1) * (0.1f * racer.MaxSpeed());

    // The spurt is tested first, so it goes before a quick run. It ends once the spirit is below
    // 0. The maxAccel returned here is added to the racer's own, which doubles its acceleration.
    if (!IsRemaining500m(racer, course) && prev.spirit >= 0) {
        racer.nextRunningParameter.spirit = UseSpirit(prev.spirit, 1);
        speed += racer.SpiritOffset();
        if (racer.strategy == StrategyEnum::Sashi) speed += 0.07f * racer.PlusSpeed();
        if (racer.strategy == StrategyEnum::Oikomi) speed += 0.14f * racer.PlusSpeed();
        return {speed, racer.maxAccel};
    }
    if (racer.isQuickRun && racer.quickRunTime < Runner::TIME_QUICK_RUN &&
        racer.activatedQuickRun(course.goalPosition)) {
        // Counts the time used, so the quick run ends after TIME_QUICK_RUN even if its other
        // conditions still hold.
        racer.quickRunTime += DELTIME_INTERVAL;
        return {speed + 4, 0};
    }
    float accel = 0;
    // A rocket start helps over the first 100 m, while a late start hurts only over the first 3. A
    // racer with both gets the rocket start.
    if (prev.position.x < 100 && racer.isRocketStart) accel = 0.5f * racer.maxAccel;
    else if (prev.position.x < 3 && racer.isLateStart) accel = -0.5f * racer.maxAccel;
    return {speed, accel + ExStrategyEnum::CorrectionMiddleAccel(racer.strategy) * racer.maxAccel};
}

Vector2 Steer(Vector2 vector, const RunningParameter& one, bool isRemaining500m, std::span<const Runner> field)
{
    // Turning in goes before turning out, and a racer brakes behind another only when it does
    // neither.
    if (isRemaining500m) {
        if (IsInsideVector(one, field)) return Rotate(vector, kIn);
        if (IsOutsideVector(one, field)) return Rotate(vector, kOut);
    } else {
        if (IsInsideVector500(one, field)) return Rotate(vector, kIn);
        if (IsOutsideVector500(one, field)) return Rotate(vector, kFarOut);
    }
    if (IsSpeedDownVector(one, field)) vector.x = std::min(vector.x, OtherVectorInForward(one, field).x);
    return vector;
}

Vector2 CalcNextVector(Runner& racer, std::span<const Runner> field, const RaceCourse& course)
{
    // Push must come before CalcNextVectorSize, which lowers the stamina that Push reads.
    const Offset offset = Push(racer, course);
    const RunningParameter& prev = racer.prevRunningParameter;
    const float speed = CalcNextVectorSize(racer, offset, field, course) *
                        DeclineDistanceRateInCurve(prev.position, course);

    // The direction starts out straight in each step, so a turn lasts only while its reason does.
    // The minimum of 0.1 keeps an exhausted racer moving toward the goal.
    Vector2 vector = Steer({speed > 0 ? speed : 0.1f, 0}, prev, IsRemaining500m(racer, course), field);
    // At either edge the sideways part that would lead off the course is dropped.
    if (prev.position.y >= COURSE_WIDTH) vector.y = std::min(vector.y, 0.0f);
    else if (prev.position.y <= 0) vector.y = std::max(vector.y, 0.0f);
    return vector;
}
}

void RaceMotion::UpdateNextPosition(Runner& racer, std::span<const Runner> field, const RaceCourse& course)
{
    const RunningParameter& prev = racer.prevRunningParameter;
    RunningParameter& next = racer.nextRunningParameter;
    next.vector = CalcNextVector(racer, field, course);
    // Uses the mean of the old and the new velocity: from 16 to 17 m/s gives 16.5 * 0.2 = 3.3 m.
    next.position = prev.position + (prev.vector + next.vector) * (DELTIME_INTERVAL * 0.5f);
    // Close to the rail one step inward can overshoot it, for example from y = 0.05, so y is cut
    // off at 0.
    next.position.y = std::max(next.position.y, 0.0f);
}
