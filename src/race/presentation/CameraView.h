#pragma once

#include "engine/space/Camera.h"
#include "engine/ui/Graphic.h"

// Shows on a canvas what another camera sees.
class CameraView : public Graphic {
public:
    void Paint(Painter& painter, const Area& area) const override;

    Handle<Camera> camera;
};
