/*
 * Works out what a racer sees around it, how it should react, and where it stands on the course
 * and in the world. The sight tests come down to Sees, which checks whether another racer's offset
 * lies in a box around this one; Exist and SlowestVector apply it to the field, and the steering
 * tests combine their answers. In a position, x runs along the course and y outward from the
 * inside rail. No state is kept here: the answers depend on the arguments alone.
 */
#include "race/sim/RaceGameLogic.h"

#include <algorithm>
#include <cmath>

#include "data/CourseShapeEntity.h"

namespace {
// How far a racer looks, ahead and outward from itself.
struct Range { float xMin, xMax, yMin, yMax; };

constexpr float kWidth = RaceGameLogic::RACER_WIDTH;
constexpr float kTightWidth = 1.12f;
constexpr float kFront = RaceGameLogic::RACER_FRONT_RANGE;

// False for `one` itself, which is recognised by its position.
bool Sees(const RunningParameter& one, const RunningParameter& other, const Range& range)
{
    const Vector2 way = other.position - one.position;
    const bool isItself = std::abs(way.x) < 0.001f && std::abs(way.y) < 0.001f;
    return RaceGameLogic::IsVectorInRange(way, range.xMin, range.xMax, range.yMin, range.yMax) && !isItself;
}

bool Exist(const RunningParameter& one, RaceGameLogic::Field field, const Range& range)
{
    return std::ranges::any_of(field, [&](const Runner& r) { return Sees(one, r.prevRunningParameter, range); });
}

bool RunsStraight(Vector2 vector) { return std::abs(vector.y) < 0.01f; }

Vector2 SlowestVector(const RunningParameter& one, RaceGameLogic::Field field, const Range& range, bool needsStraight)
{
    // Starts from the racer's own velocity, so only slower racers can replace it, and callers see
    // that nobody was found when x equals their own. At 17 with others at 16.5 and 16 in range,
    // the result is the one at 16.
    Vector2 slowest = one.vector;
    for (const Runner& racer : field) {
        const RunningParameter& other = racer.prevRunningParameter;
        if (other.vector.x >= slowest.x || !Sees(one, other, range)) continue;
        if (!needsStraight || RunsStraight(other.vector)) slowest = other.vector;
    }
    return slowest;
}

constexpr float kPi = 3.1415927f;
float Radians(float degrees) { return degrees * kPi / 180; }

float DistanceIn(const CourseShapeEntity& block, Vector2 position)
{
    // TotalLength counts up to the end of the block. With a total of 600 and a block of 200, x =
    // 450 lies 50 m into it.
    return position.x - (block.TotalLength() - block.MeasureBlockDistance());
}
}

bool RaceGameLogic::IsVectorInRange(Vector2 vector, float xMin, float xMax, float yMin, float yMax)
{
    return xMin < vector.x && vector.x < xMax && yMin < vector.y && vector.y < yMax;
}

bool RaceGameLogic::ExistForward(const RunningParameter& one, Field field)
{
    return Exist(one, field, {0, 6, -kWidth, kWidth});
}

bool RaceGameLogic::ExistInside(const RunningParameter& one, Field field)
{
    return std::ranges::any_of(field, [&](const Runner& racer) {
        const RunningParameter& other = racer.prevRunningParameter;
        // A racer beside or just behind bars the way in at any speed. One farther ahead does so
        // only if it runs straight and is being caught by more than 0.1 m/s: 4 m ahead, 16.0
        // against 16.2 bars the way, 16.15 does not.
        if (Sees(one, other, {-kFront, 3, -kWidth, 0})) return true;
        return Sees(one, other, {0, kFront, -kWidth, 0}) && one.vector.x > other.vector.x + 0.1f &&
               RunsStraight(other.vector);
    });
}

bool RaceGameLogic::ExistInsideTight(const RunningParameter& one, Field field)
{
    return Exist(one, field, {-3, kFront, -kTightWidth, 0});
}

bool RaceGameLogic::ExistOutside(const RunningParameter& one, Field field)
{
    return Exist(one, field, {-kFront, kFront, 0, kWidth});
}

bool RaceGameLogic::ExistOutsideTight(const RunningParameter& one, Field field)
{
    return Exist(one, field, {-kFront, kFront, 0, kTightWidth});
}

Vector2 RaceGameLogic::OtherVectorInForward(const RunningParameter& one, Field field)
{
    return SlowestVector(one, field, {0, kFront, -kWidth, kWidth}, true);
}

Vector2 RaceGameLogic::OtherVectorInForwardLong(const RunningParameter& one, Field field)
{
    return SlowestVector(one, field, {0, 50, -kWidth, kWidth}, false);
}

Vector2 RaceGameLogic::OtherVectorInForwardOutSide(const RunningParameter& one, Field field)
{
    // The range reaches 100 m outward, more than the width of the course, so everyone farther out
    // counts, but only 0.8 m inward.
    return SlowestVector(one, field, {-2, 30, -0.8f, 100}, false);
}

bool RaceGameLogic::IsInsideVector(const RunningParameter& one, Field field)
{
    // A racer within 1 cm of the rail has nowhere to go, so it does not turn in.
    return one.position.y > 0.01f && !ExistInside(one, field);
}

bool RaceGameLogic::IsOutsideVector(const RunningParameter& one, Field field)
{
    // A racer close on the inside is enough to move out, before the outer edge is even checked.
    if (ExistInsideTight(one, field)) return true;
    const Vector2 other = OtherVectorInForward(one, field);
    return one.position.y < COURSE_WIDTH && other.x < one.vector.x && RunsStraight(other);
}

bool RaceGameLogic::IsInsideVector500(const RunningParameter& one, Field field)
{
    // Near the goal a racer turns in only from the outermost 2 m of the course, and only when
    // someone slower is ahead.
    return one.position.y > 19 && one.vector.x > OtherVectorInForward(one, field).x + 0.01f &&
           !ExistInsideTight(one, field);
}

bool RaceGameLogic::IsOutsideVector500(const RunningParameter& one, Field field)
{
    if (ExistInsideTight(one, field)) return true;
    // Looks up to 50 m ahead instead of 5, so it pulls out early, but only when nobody is close on
    // the outside.
    return one.position.y < COURSE_WIDTH && OtherVectorInForwardLong(one, field).x < one.vector.x &&
           !ExistOutsideTight(one, field);
}

bool RaceGameLogic::IsSpeedDownVector(const RunningParameter& one, Field field)
{
    // With nobody slower ahead, the velocity returned is the racer's own and the strict comparison
    // fails.
    return one.vector.x > OtherVectorInForward(one, field).x && ExistForward(one, field);
}

float RaceGameLogic::DeclineDistanceRateInCurve(Vector2 position, const RaceCourse& course)
{
    const CourseBlock* const block = course.GetCurrentCourseShape(position.x);
    if (!block || block->isStraight) return 1;
    // In a turn the length serves as the radius. Only a third of the loss from the wider arc is
    // charged: with length 100 and y = 8.8, 100 / 110 is 0.909 and the factor 0.970. At the rail
    // it is 0.996, because of COURSE_EDGE.
    return (block->length / (position.y + COURSE_EDGE + block->length) + 2) / 3;
}

bool RaceGameLogic::IsLastStraight(float prevPositionX, const RaceCourse& course)
{
    const CourseBlock* const block = course.GetCurrentCourseShape(prevPositionX);
    // A position without a block counts as the last straight.
    return !block || block->isLastStraight;
}

// The result may drop below 0, and that is what ends the spurt in Push.
float RaceGameLogic::UseSpirit(float prevSpirit, float rate) { return prevSpirit - DELTIME_INTERVAL * rate; }

Vector2 RaceGameLogic::CalcPresentPosition(const RunningParameter& prev, const RunningParameter& next, float time)
{
    // The velocity changes evenly over the step. From 16 to 17, after 0.1 s the change is 0.5 and
    // the distance (32 + 0.5) * 0.05 = 1.625 m. At the full 0.2 s this meets the position set by
    // UpdateNextPosition, so the motion has no jumps between steps.
    const Vector2 change = (next.vector - prev.vector) * (time / DELTIME_INTERVAL);
    const Vector2 position = prev.position + (2.0f * prev.vector + change) * (time * 0.5f);
    return {position.x, std::max(position.y, 0.0f)};
}

Vector2 RaceGameLogic::CalcPresentVector(const RunningParameter& prev, const RunningParameter& next, float time)
{
    return prev.vector + (next.vector - prev.vector) * (time / DELTIME_INTERVAL);
}

Vector3 RaceGameLogic::ToGlobalPosition(Vector2 position, const CourseShapeEntity& block, bool isClockRotation)
{
    const float distance = DistanceIn(block, position);
    const float side = position.y + COURSE_EDGE;
    if (block.IsCourner()) {
        // Arc over radius gives radians: 50 m into a bend of length 100 is 0.5. The reference
        // point is the centre of the bend, and y only widens the radius, so racers with equal x
        // stand on one line from the centre.
        const float turned = distance / block.Length();
        const float angle = Radians(block.StartDegree()) + (isClockRotation ? -turned : turned);
        const float radius = side + block.Length();
        return block.ReferencePoint() + Vector3(radius * std::cos(angle), 0, radius * std::sin(angle));
    }
    const float heading = Radians(block.Degree());
    // The sideways step is at right angles to the heading; its sign flips with the direction of
    // the course, so that y points away from the inside either way.
    const float outward = isClockRotation ? side : -side;
    return block.ReferencePoint() + Vector3(distance * std::cos(heading), 0, distance * std::sin(heading)) +
           Vector3(-outward * std::sin(heading), 0, outward * std::cos(heading));
}

Vector3 RaceGameLogic::ToGlobalRotation(Vector2 position, const CourseShapeEntity& block, bool isClockRotation)
{
    if (block.IsStraight()) return {0, 180 - block.Degree(), 0};
    const float turned = DistanceIn(block, position) / block.Length() * 180 / kPi;
    // On a bend the heading is at right angles to the radius: the angle less 90 when clockwise,
    // plus 90 otherwise. Put into 180 - heading, as for a straight, this gives the 270 and the 90.
    return {0, isClockRotation ? 270 - block.StartDegree() + turned : 90 - block.StartDegree() - turned, 0};
}

float RaceGameLogic::RotateWithCurve(float speed, int weight, const CourseShapeEntity& block, bool isClockRotation)
{
    if (block.IsStraight()) return 0;
    const float force = static_cast<float>(weight) * 1000 * speed * speed / block.Length();
    // atan2 stays below pi / 2, so the lean stays under 7.9 degrees at any speed and weight.
    const float lean = std::atan2(force, 9.8f) * 5;
    return isClockRotation ? lean : -lean;
}
