#pragma once

#include "engine/draw/World.h"

// The racecourse's big board, on its posts in the meadow before the goal. What stands on it is painted from a canvas.
class ScoreBoard : public Scenery {
public:
    void OnStart() override;
    void Paint(View& view) const override;

private:
    FIELD(Handle<Object>, Face);
    FIELD(float, breadth);  // in metres
};
