/*
 * Gathers the fields of a box into a look and paints it, sunk by as much as a button on the same
 * object is pressed.
 */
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

void Box::Paint(Painter& painter, const Area& area) const { Paint(painter, area, Look(), *Host()); }

// Lowers the face of a pressed button onto its lip.
void Box::Paint(Painter& painter, Area area, BoxLook look, const Object& host)
{
    if (const auto button = host.Get<Button>()) {
        // With a lip of 6 and a depth of 2, the face moves by 2 and the lip shrinks to 4, while
        // the far edge stays.
        const float sunk = button->Sunk();
        look.lipHeight -= sunk;
        area.y += sunk;
        area.height -= sunk;
    }
    painter.Box(area, look);
}
