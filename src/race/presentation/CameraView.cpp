/*
 * Paints the world through its camera into the given area, or nothing without a camera.
 */
#include "race/presentation/CameraView.h"

#include "engine/draw/World.h"

namespace {
const ComponentType<CameraView> kType;
}

void CameraView::Paint(Painter& painter, const Area& area) const
{
    if (camera) World::Paint(painter, *camera, area);
}
