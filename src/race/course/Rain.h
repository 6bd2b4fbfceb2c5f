#pragma once

#include "engine/draw/World.h"

// Rain, right before every camera that looks.
class Rain : public Scenery {
public:
    void Paint(View& view) const override;
};
