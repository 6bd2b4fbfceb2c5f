#pragma once

#include <algorithm>
#include <cmath>

namespace ExMath {
constexpr float ToAngle(float radian) { return radian * 57.29578f; }
constexpr float ToRadian(float angle) { return angle * 0.017453292f; }

// The length of an arc. Keep the order of the operations: races depend on how it rounds.
constexpr float LengthOfCircumference(float radius, float degree) { return radius * 3.1415927f * degree / 180; }

// Converts a volume from 0 to 1 to the mixer's decibels.
inline float ToDecibel(float amplitude) { return std::clamp(20 * std::log10(amplitude), -80.0f, 0.0f); }
}
