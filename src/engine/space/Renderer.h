#pragma once

#include "engine/Component.h"

// A box along the axes of the world.
struct Bounds {
    Vector3 center, size;

    Vector3 Corner(int index) const  // of eight
    {
        return center + size * Vector3(index & 1 ? 0.5f : -0.5f, index & 2 ? 0.5f : -0.5f, index & 4 ? 0.5f : -0.5f);
    }
};

// What cameras see of an object: a box around it, and what its drawing needs in derived types.
class Renderer : public Component {
public:
    Renderer() { size = {1, 1, 1}; }

    Bounds WorldBounds() const;

    FIELD(Vector3, center, size);  // below its object
};
