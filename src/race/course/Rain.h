#pragma once

#include "engine/draw/World.h"

// Rain in front of every camera.
class Rain : public Scenery {
public:
    void Paint(View& view) const override;
};
