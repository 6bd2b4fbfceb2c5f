#pragma once

#include "engine/draw/World.h"

// The big screen beside the course: to whoever sees it, it shows the race as a camera of its own films it, but never
// itself.
class TurfVisionRenderedChecker : public Scenery {
public:
    TurfVisionRenderedChecker();
    void Paint(View& view) const override;

    Handle<Camera> camera;  // dark without one that is on
    FIELD(Vector2, size);   // in metres; it stands on two posts

private:
    mutable bool _isShown = false;
};
