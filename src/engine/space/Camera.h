#pragma once

#include <vector>

#include "engine/Color.h"
#include "engine/Component.h"

struct Bounds;

struct Ray { Vector3 from, direction; };

// Looks at the world along its object's forward axis. Of several cameras that are on, the one with the highest `depth`
// is on top.
class Camera : public Component {
public:
    Camera();

    static Handle<Camera> Main();  // the first that is on, on an object tagged "MainCamera"; or null
    static std::vector<Handle<Camera>> Shown();  // all that are on, by depth: the topmost is last

    // x and y go from 0 at the bottom left to 1 at the top right of the picture, z is the distance in front of the
    // camera. If z is negative, the place is behind the camera, and x and y are meaningless.
    Vector3 WorldToViewport(Vector3 place) const;
    Vector3 ViewportToWorld(Vector3 place) const;
    Vector3 WorldToScreen(Vector3 place) const;  // x and y in units of the window
    Ray RayFromScreen(Vector2 place) const;
    bool Sees(const Bounds& bounds) const;

    FIELD(float, depth);
    FIELD(float, fieldOfView);       // in degrees, from the bottom to the top
    FIELD(bool, isOrthographic);
    FIELD(float, orthographicSize);  // half the visible height, in metres
    FIELD(Color, background);

private:
    Vector2 HalfSize(float distance) const;  // half the visible size at that distance
};
