/*
 * Turns and measures vectors, with angles in degrees outside and radians inside. RotateVector
 * turns one plane, the three-angle Rotation chains it over three planes, and GetAround uses that
 * for its circle. Direction supplies the unit vectors and lets a zero vector through as zero.
 */
#include "framework/ExVector.h"

#include <algorithm>
#include <cmath>
#include <glm/geometric.hpp>
#include <glm/gtc/quaternion.hpp>

#include "engine/Random.h"
#include "framework/ExMath.h"

namespace {
Vector3 Direction(Vector3 vector)
{
    // Dividing by a zero length would give NaN, which would spread into the callers' results.
    const float length = glm::length(vector);
    return length > 0 ? vector / length : Vector3(0);
}
}

Vector2 ExVector::RotateVector(Vector2 origin, float angle)
{
    // With y pointing up, (1, 0) turned by 90 becomes (0, -1).
    const float sin = std::sin(ExMath::ToRadian(angle)), cos = std::cos(ExMath::ToRadian(angle));
    return {origin.x * cos + origin.y * sin, origin.y * cos - origin.x * sin};
}

Vector3 ExVector::Rotation(Vector3 origin, float xAngle, float yAngle, float zAngle)
{
    // The order is z, x, y, and each step takes up what the last one turned. With x and z at 90,
    // (1, 0, 0) goes to (0, 1, 0) and then (0, 0, 1); x first would end at (0, 1, 0).
    const Vector2 z = RotateVector({origin.x, origin.y}, -zAngle);
    const Vector2 x = RotateVector({z.y, origin.z}, -xAngle);
    const Vector2 y = RotateVector({z.x, x.y}, yAngle);
    return {y.x, x.x, y.y};
}

Vector3 ExVector::Rotation(Vector3 origin, Vector3 target, float angle)
{
    // The axis stands at right angles to both vectors. Nothing stops the turn at origin, so a
    // large angle goes past it. Parallel vectors give a zero axis, and target comes back
    // unchanged.
    return glm::angleAxis(ExMath::ToRadian(angle), Direction(glm::cross(target, origin))) * target;
}

// Compare it with a squared limit: points 5 apart give 25.
float ExVector::GetDistance(Vector3 origin, Vector3 target) { return glm::dot(target - origin, target - origin); }

float ExVector::GetDistance2D(Vector3 origin, Vector3 target)
{
    return GetDistance({origin.x, 0, origin.z}, {target.x, 0, target.z});
}

float ExVector::GetAngle(Vector3 origin, Vector3 target)
{
    // Rounding can push the product just past 1, where acos gives NaN. A zero vector gives 90
    // degrees.
    return ExMath::ToAngle(std::acos(std::clamp(glm::dot(Direction(origin), Direction(target)), -1.0f, 1.0f)));
}

Vector3 ExVector::GetTowardNormalizedVector(Vector3 origin, Vector3 target) { return Direction(target - origin); }

Vector3 ExVector::GetAround(Vector3 origin, float radius)
{
    // Just the y angle turns, so the circle lies flat at the height of origin.
    return origin + Rotation({0, 0, radius}, 0, static_cast<float>(Random::Range(-180, 180)), 0);
}

Vector3 ExVector::NearestPointOnLine(Vector3 lineDirection, Vector3 point, Vector3 pointOnLine)
{
    const Vector3 direction = Direction(lineDirection);
    // The product is a length along the line because direction has length 1. The line has no ends,
    // and a zero lineDirection gives pointOnLine.
    return pointOnLine + direction * glm::dot(point - pointOnLine, direction);
}
