/*
 * Finds a direction of view for two points and tells whether both fit into a narrow cone, judging
 * by the angle between them as seen from the eye.
 */
#include "race/presentation/WayToBoth.h"

#include <algorithm>
#include <cmath>
#include <glm/common.hpp>
#include <glm/geometric.hpp>
#include <glm/trigonometric.hpp>

namespace {
constexpr float kInside = 0.15f;  // of the angle from its top to its bottom: the picture is narrow, and slugs are long

// Both must have length 1. Rounding can lift their product just above 1, where acos gives NaN.
float AngleBetween(Vector3 a, Vector3 b) { return std::acos(std::clamp(glm::dot(a, b), -1.0f, 1.0f)); }
}

bool FitsBoth(const Camera& camera, Vector3 eye, Vector3 player, Vector3 other)
{
    const float apart = AngleBetween(glm::normalize(player - eye), glm::normalize(other - eye));
    return apart < glm::radians(camera.fieldOfView * 2 * kInside);
}

Vector3 WayToBoth(const Camera& camera, Vector3 player, Vector3 other)
{
    const Vector3 eye = camera.Host()->WorldPosition();
    const Vector3 toPlayer = glm::normalize(player - eye), toOther = glm::normalize(other - eye);
    const float apart = AngleBetween(toPlayer, toOther), most = glm::radians(camera.fieldOfView * kInside);
    // With a field of view of 40 degrees, most is 6. Points up to 12 degrees apart are centred; at
    // 30 degrees the view turns 6 / 30 = 0.2 of the way. The result is not normalised.
    return glm::mix(toPlayer, toOther, apart > 2 * most ? most / apart : 0.5f);
}
