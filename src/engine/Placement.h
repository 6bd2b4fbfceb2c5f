#pragma once

#include "engine/Vector.h"

struct Rotation { float x = 0, y = 0, z = 0, w = 1; };

// An object's place relative to its parent: in space or, on a canvas, depending on the parent's size.
struct Placement {
    Vector3 position{0, 0, 0};
    Rotation rotation;
    Vector3 eulerAngles{0, 0, 0};
    Vector3 scale{1, 1, 1};

    bool isOnCanvas = false;  // true: the members below replace x and y of `position`
    Vector2 size{0, 0};
    Vector2 anchor{0.5f, 0.5f};
    Vector2 pivot{0.5f, 0.5f};
    Vector2 anchoredPosition{0, 0};

    // The anchor relative to the parent's pivot.
    static Vector2 AnchorPoint(const Placement& parent, Vector2 anchor) { return (anchor - parent.pivot) * parent.size; }
};
