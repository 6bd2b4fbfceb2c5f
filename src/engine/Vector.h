#pragma once

#include <glm/vec2.hpp>
#include <glm/vec3.hpp>

// Places and directions, in 32-bit numbers: x right, y up, z forward.
using Vector2 = glm::vec2;
using Vector3 = glm::vec3;
