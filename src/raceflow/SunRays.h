#pragma once

#include "engine/draw/World.h"

// A low sun behind whoever is celebrated. Its rays turn slowly over the whole sky.
class SunRays : public Scenery {
public:
    void Paint(View& view) const override;
};
