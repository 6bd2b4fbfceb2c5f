#pragma once

#include "engine/Vector.h"

namespace ExVector {
Vector2 RotateVector(Vector2 origin, float angle);  // clockwise
Vector3 Rotation(Vector3 origin, float xAngle, float yAngle, float zAngle);  // as an object with these angles is turned
Vector3 Rotation(Vector3 origin, Vector3 target, float angle);               // the target, on its way to the origin

float GetDistance(Vector3 origin, Vector3 target);  // squared
float GetDistance2D(Vector3 origin, Vector3 target);  // squared, seen from above
float GetAngle(Vector3 origin, Vector3 target);
Vector3 GetTowardNormalizedVector(Vector3 origin, Vector3 target);
Vector3 GetAround(Vector3 origin, float radius);  // somewhere on that circle
Vector3 NearestPointOnLine(Vector3 lineDirection, Vector3 point, Vector3 pointOnLine);
}
