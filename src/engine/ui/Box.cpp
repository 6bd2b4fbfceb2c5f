#include "engine/ui/Box.h"

#include "engine/ui/Button.h"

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

void Box::Paint(Painter& painter, const Area& area) const
{
    BoxLook look = Look();
    const auto button = Host()->Get<Button>();
    const float sunk = button ? button->Sunk() : 0;
    look.lipHeight -= sunk;
    painter.Box({area.x, area.y + sunk, area.width, area.height - sunk}, look);
}
