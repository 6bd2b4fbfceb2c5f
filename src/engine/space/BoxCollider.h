#pragma once

#include "engine/Component.h"
#include "engine/space/Camera.h"

// The box in which an object in the world can be touched.
class BoxCollider : public Component {
public:
    BoxCollider() { size = {1, 1, 1}; }

    // The nearest object that the ray hits, or null.
    static Handle<Object> FindNearest(const Ray& ray);

    FIELD(Vector3, center, size);  // in the object's coordinates
    FIELD(bool, facesCamera);      // turned to the camera, as a Standee is
    FIELD(Vector2, hollow);        // size of an untouchable upper corner: the left one, or the right one if x < 0

private:
    Vector3 ToLocal(Vector3 place) const;
    float Hit(const Ray& ray) const;  // distance along the ray; negative if it misses
};
