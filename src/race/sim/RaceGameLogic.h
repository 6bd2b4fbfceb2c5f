#pragma once

#include <span>

#include "data/RaceCourse.h"
#include "race/sim/Runner.h"

class CourseShapeEntity;

// How racers see each other and move. All tests use the start of each racer's step: those that have already moved are
// seen at their new start, the others at their old one. `field` includes `one`, recognised by its position.
namespace RaceGameLogic {
inline constexpr float COURSE_WIDTH = 21;
inline constexpr float COURSE_EDGE = 1.2f;  // from the course's reference line to the inside rail
inline constexpr float RACER_WIDTH = 1.6f;
inline constexpr float RACER_FRONT_RANGE = 5;
inline constexpr float DELTIME_INTERVAL = 0.2f;  // seconds of one step

using Field = std::span<const Runner>;

bool IsVectorInRange(Vector2 vector, float xMin, float xMax, float yMin, float yMax);  // the bounds are excluded

bool ExistForward(const RunningParameter& one, Field field);
bool ExistInside(const RunningParameter& one, Field field);
bool ExistInsideTight(const RunningParameter& one, Field field);
bool ExistOutside(const RunningParameter& one, Field field);
bool ExistOutsideTight(const RunningParameter& one, Field field);

// The velocity of the slowest racer ahead that is slower than `one`; if there is none, that of `one`.
Vector2 OtherVectorInForward(const RunningParameter& one, Field field);
Vector2 OtherVectorInForwardLong(const RunningParameter& one, Field field);
Vector2 OtherVectorInForwardOutSide(const RunningParameter& one, Field field);

// Whether `one` should turn in, turn out, or slow down. The variants with 500 apply to the last 500 m.
bool IsInsideVector(const RunningParameter& one, Field field);
bool IsOutsideVector(const RunningParameter& one, Field field);
bool IsInsideVector500(const RunningParameter& one, Field field);
bool IsOutsideVector500(const RunningParameter& one, Field field);
bool IsSpeedDownVector(const RunningParameter& one, Field field);

// The factor on a racer's speed, below 1 in a turn: the farther out it runs, the smaller.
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
