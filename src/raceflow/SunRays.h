#pragma once

#include "engine/draw/World.h"

// A low sun behind whoever is celebrated. Its rays turn slowly over the whole sky.
class SunRays : public Scenery {
public:
    SunRays();
    void Paint(View& view) const override;

    FIELD(Color, ray, disc);
    FIELD(float, radius);  // of the sun, in units of the window; 0: it is hidden
};
