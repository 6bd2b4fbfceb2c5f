#pragma once

#include "engine/Vector.h"

namespace ExVector {
Vector2 RotateVector(Vector2 origin, float angle);  // clockwise
Vector3 Rotation(Vector3 origin, float xAngle, float yAngle, float zAngle);  // turns it as an Object's angles do
Vector3 Rotation(Vector3 origin, Vector3 target, float angle);               // turns `target` towards `origin`

float GetDistance(Vector3 origin, Vector3 target);  // squared
float GetDistance2D(Vector3 origin, Vector3 target);  // squared, without the height
float GetAngle(Vector3 origin, Vector3 target);
Vector3 GetTowardNormalizedVector(Vector3 origin, Vector3 target);
Vector3 GetAround(Vector3 origin, float radius);  // a random point on that circle
Vector3 NearestPointOnLine(Vector3 lineDirection, Vector3 point, Vector3 pointOnLine);
}
