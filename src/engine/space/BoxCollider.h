#pragma once

#include "engine/Component.h"
#include "engine/space/Camera.h"

// Makes an object in the world touchable.
class BoxCollider : public Component {
public:
    BoxCollider() { size = {1, 1, 1}; }

    // The nearest object that the ray hits, however far away; may be none.
    static Handle<Object> FindNearest(const Ray& ray);

    FIELD(Vector3, center, size);  // below its object
    FIELD(bool, facesCamera);      // as a standee does: it is felt where it is seen
    FIELD(Vector2, hollow);        // its empty upper corner: that on the left, or on the right if it is less than 0 wide

private:
    Vector3 ToLocal(Vector3 place) const;
    float Hit(const Ray& ray) const;  // how far along the ray; below 0 when it misses
};
