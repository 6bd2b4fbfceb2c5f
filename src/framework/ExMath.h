#pragma once

#include <algorithm>
#include <cmath>

namespace ExMath {
constexpr float ToAngle(float radian) { return radian * 57.29578f; }
constexpr float ToRadian(float angle) { return angle * 0.017453292f; }

// Of an arc. Races rely on this order of the operations.
constexpr float LengthOfCircumference(float radius, float degree) { return radius * 3.1415927f * degree / 180; }

// The volume that a mixer takes for one from 0 to 1.
inline float ToDecibel(float amplitude) { return std::clamp(20 * std::log10(amplitude), -80.0f, 0.0f); }
}
