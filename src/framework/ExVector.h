#pragma once

#include "engine/Vector.h"

namespace GameCore::ExVector {
Vector2 RotateVector(Vector2 origin, float angle);  // clockwise
Vector3 Rotation(Vector3 origin, float xAngle, float yAngle, float zAngle);  // as an object with these angles is turned
}

using namespace GameCore;
