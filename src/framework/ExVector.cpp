#include "framework/ExVector.h"

#include <cmath>

#include "framework/ExMath.h"

Vector2 ExVector::RotateVector(Vector2 origin, float angle)
{
    const float sin = std::sin(ExMath::ToRadian(angle)), cos = std::cos(ExMath::ToRadian(angle));
    return {origin.x * cos + origin.y * sin, origin.y * cos - origin.x * sin};
}

Vector3 ExVector::Rotation(Vector3 origin, float xAngle, float yAngle, float zAngle)
{
    const Vector2 z = RotateVector({origin.x, origin.y}, -zAngle);
    const Vector2 x = RotateVector({z.y, origin.z}, -xAngle);
    const Vector2 y = RotateVector({z.x, x.y}, yAngle);
    return {y.x, x.x, y.y};
}
