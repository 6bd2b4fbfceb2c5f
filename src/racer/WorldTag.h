#pragma once

#include "engine/Component.h"
#include "engine/Vector.h"

// Keeps a part of a canvas over the thing in the world that the canvas belongs to.
class WorldTag : public Component {
public:
    void OnLate() override;

    FIELD(Vector3, above);        // the place of its lower edge, seen from that thing
    FIELD(float, fullSizeUntil);  // metres from the camera; from there on it shrinks as things do. 0: never

protected:
    float distance = 0;  // from the camera: it stays the same when that turns
    float metre = 0;     // as long as one is drawn there
};
