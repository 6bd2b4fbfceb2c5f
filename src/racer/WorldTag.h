#pragma once

#include "engine/Component.h"
#include "engine/Vector.h"

// Keeps a part of a canvas over the thing in the world that the canvas belongs to.
class WorldTag : public Component {
public:
    void OnLate() override;

    FIELD(Vector3, above);        // metres from that thing to the tag's lower edge
    FIELD(float, fullSizeUntil);  // metres from the camera; farther away the tag shrinks. 0: never

protected:
    float distance = 0;  // metres from the camera, whichever way that looks
    float metre = 0;     // its length on the screen at that distance
};
