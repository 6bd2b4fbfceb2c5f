#pragma once

#include <vector>

#include "engine/draw/World.h"

// Tufts on the ground of a backdrop. The wind bends one after the other, and sometimes a gust goes over all of them.
class Grass : public Scenery {
public:
    void Paint(View& view) const override;

    FIELD(Sprite, picture);
    FIELD(std::vector<Vector3>, places);  // x and y of each foot and its height, in window units
};
