#pragma once

#include "engine/Vector.h"

class Object;

// How a slug moves at this moment: what its animator plays, and the life that it has by itself. Lengths are in the units
// of its canvas, degrees lean towards its head.
struct SlugMotion {
    Vector2 way{0, 0}, scale{1, 1};
    float lean = 0;
    float breath = 0;  // how much its back rises, in parts of its height
    float sway = 0;    // of the eyes
    bool isBlinking = false;

    static SlugMotion Of(const Object& slug);
};
