#pragma once

#include "engine/ui/Graphic.h"

// A panel, a plank, a bar: the background of other parts. `color` is that of its face.
class Box : public Graphic {
public:
    BoxLook Look() const;
    void Paint(Painter& painter, const Area& area) const override;
    float LipHeight() const override { return lipHeight; }
    static void Paint(Painter& painter, Area area, BoxLook look, const Object& host);

    FIELD(BoxShape, shape);
    FIELD(Color, edge, lip, shine);
    FIELD(float, radius, edgeWidth, lipHeight, shineWidth, shadow);
};
