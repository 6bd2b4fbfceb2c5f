#pragma once

#include "engine/Component.h"

// A box parallel to the axes.
struct Bounds {
    Vector3 center, size;

    Vector3 Corner(int index) const  // index from 0 to 7
    {
        return center + size * Vector3(index & 1 ? 0.5f : -0.5f, index & 2 ? 0.5f : -0.5f, index & 4 ? 0.5f : -0.5f);
    }
};

// The visible part of an object in the world: a box around it. Derived classes add what is painted.
class Renderer : public Component {
public:
    Renderer() { size = {1, 1, 1}; }

    Bounds WorldBounds() const;

    FIELD(Vector3, center, size);  // in the object's coordinates
};
