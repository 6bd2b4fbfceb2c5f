#pragma once

#include <vector>

#include "engine/Color.h"
#include "engine/Component.h"

struct Bounds;

struct Ray { Vector3 from, direction; };

// Looks along its object's forward axis at the world. Its name is its object's; of several that are on, the one with the
// higher depth draws over the others.
class Camera : public Component {
public:
    Camera();

    static Handle<Camera> Main();  // the first that is on and whose object is tagged "MainCamera"; may be none
    static std::vector<Handle<Camera>> Shown();  // all that are on, in the order in which they draw

    // x and y go from 0 at the bottom left to 1 at the top right of the picture, z is the distance before the camera. A
    // place behind it gives what it gives.
    Vector3 WorldToViewport(Vector3 place) const;
    Vector3 ViewportToWorld(Vector3 place) const;
    Vector3 WorldToScreen(Vector3 place) const;  // x and y in units of the window
    Ray RayFromScreen(Vector2 place) const;
    bool Sees(const Bounds& bounds) const;

    FIELD(float, depth);
    FIELD(float, fieldOfView);       // in degrees, from the bottom to the top
    FIELD(bool, isOrthographic);
    FIELD(float, orthographicSize);  // half the height of what it sees
    FIELD(Color, background);

private:
    Vector2 HalfSize(float distance) const;  // of what it sees there
};
