#pragma once

#include "engine/draw/World.h"

// The big screen beside the course. It shows the race through a camera of its own, but leaves itself out.
class TurfVisionRenderedChecker : public Scenery {
public:
    TurfVisionRenderedChecker();
    void Paint(View& view) const override;

    Handle<Camera> camera;  // the screen is dark while this is null or switched off
    FIELD(Vector2, size);   // in metres; it stands on two posts

private:
    // Set while the screen paints its own picture, so that Paint does not recurse.
    mutable bool _isShown = false;
};
