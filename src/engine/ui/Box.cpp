#include "engine/ui/Box.h"

namespace {
const ComponentType<Box> kType;
}

BoxLook Box::Look() const
{
    return {.shape = shape,
            .face = color,
            .edge = edge,
            .lip = lip,
            .shine = shine,
            .radius = radius,
            .edgeWidth = edgeWidth,
            .lipHeight = lipHeight,
            .shineWidth = shineWidth,
            .shadow = shadow};
}

void Box::Paint(Painter& painter, const Area& area) const { painter.Box(area, Look()); }
