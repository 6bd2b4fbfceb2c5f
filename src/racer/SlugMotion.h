#pragma once

#include "engine/Vector.h"

class Object;

// A slug's pose at this moment: what its animator plays, and its breathing, swaying and blinking. Lengths are in units
// of its canvas; positive degrees lean towards its head.
struct SlugMotion {
    Vector2 way{0, 0}, scale{1, 1};
    float lean = 0;
    float breath = 0;  // how much its back rises, in parts of its height
    float sway = 0;    // degrees, of the eyes
    bool isBlinking = false;

    static SlugMotion Of(const Object& slug);
};
