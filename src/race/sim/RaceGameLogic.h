#pragma once

#include <span>

#include "data/RaceCourse.h"
#include "race/sim/Runner.h"

class CourseShapeEntity;

// Who runs where. All tests look at the start of everybody's step: those who have moved in this step are seen at
// their new start, the others at their old one. `one` itself is among the field, and is skipped by its place.
namespace RaceGameLogic {
inline constexpr float COURSE_WIDTH = 21;
inline constexpr float COURSE_EDGE = 1.2f;  // from the course's reference line to the inside rail
inline constexpr float RACER_WIDTH = 1.6f;
inline constexpr float RACER_FRONT_RANGE = 5;
inline constexpr float DELTIME_INTERVAL = 0.2f;  // seconds of one step

using Field = std::span<const Runner>;

bool IsVectorInRange(Vector2 vector, float xMin, float xMax, float yMin, float yMax);  // the bounds do not belong to it

bool ExistForward(const RunningParameter& one, Field field);
bool ExistInside(const RunningParameter& one, Field field);
bool ExistInsideTight(const RunningParameter& one, Field field);
bool ExistOutside(const RunningParameter& one, Field field);
bool ExistOutsideTight(const RunningParameter& one, Field field);

// The velocity of the slowest racer ahead that is slower than `one`; without such a one, its own.
Vector2 OtherVectorInForward(const RunningParameter& one, Field field);
Vector2 OtherVectorInForwardLong(const RunningParameter& one, Field field);
Vector2 OtherVectorInForwardOutSide(const RunningParameter& one, Field field);

// Whether `one` should turn in, turn out, or slow down; with 500 m left it fights for its way differently.
bool IsInsideVector(const RunningParameter& one, Field field);
bool IsOutsideVector(const RunningParameter& one, Field field);
bool IsInsideVector500(const RunningParameter& one, Field field);
bool IsOutsideVector500(const RunningParameter& one, Field field);
bool IsSpeedDownVector(const RunningParameter& one, Field field);

// What is left of the way ahead on a turn, the less the farther out.
float DeclineDistanceRateInCurve(Vector2 position, const RaceCourse& course);
bool IsLastStraight(float prevPositionX, const RaceCourse& course);
float UseSpirit(float prevSpirit, float rate);

// Within a step, `time` seconds after its start.
Vector2 CalcPresentPosition(const RunningParameter& prev, const RunningParameter& next, float time);
Vector2 CalcPresentVector(const RunningParameter& prev, const RunningParameter& next, float time);

// Where a racer stands in the world, which way it looks, and how far it leans into a turn. Angles are in degrees.
Vector3 ToGlobalPosition(Vector2 position, const CourseShapeEntity& block, bool isClockRotation);
Vector3 ToGlobalRotation(Vector2 position, const CourseShapeEntity& block, bool isClockRotation);
float RotateWithCurve(float speed, int weight, const CourseShapeEntity& block, bool isClockRotation);
}
