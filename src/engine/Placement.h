#pragma once

#include "engine/Vector.h"

struct Rotation { float x = 0, y = 0, z = 0, w = 1; };

// Where an object stands below its parent: in space or, for a part of a canvas, by the parent's size.
struct Placement {
    Vector3 position{0, 0, 0};
    Rotation rotation;
    Vector3 eulerAngles{0, 0, 0};
    Vector3 scale{1, 1, 1};

    bool isOnCanvas = false;  // then x and y of `position` follow from these
    Vector2 size{0, 0};
    Vector2 anchor{0.5f, 0.5f};
    Vector2 pivot{0.5f, 0.5f};
    Vector2 anchoredPosition{0, 0};

    // The parent's point that the anchor names, seen from the parent's pivot.
    static Vector2 AnchorPoint(const Placement& parent, Vector2 anchor) { return (anchor - parent.pivot) * parent.size; }
};
