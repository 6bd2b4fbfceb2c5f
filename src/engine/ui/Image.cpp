/*
 * Paints a sprite as a box if its name is that of a look, otherwise as a picture, or as a plain
 * fill when there is none.
 */
#include "engine/ui/Image.h"

#include "engine/Templates.h"
#include "engine/ui/Box.h"

namespace {
const ComponentType<Image> kType;
}

void Image::Paint(Painter& painter, const Area& area) const
{
    if (const BoxLook* const look = Templates::FindLook(sprite)) Box::Paint(painter, area, *look, *Host());
    else if (sprite) painter.Picture(area, sprite, color, isMirrored);
    else if (color != Color()) painter.Fill(area, color);  // white, the default: its picture is set later
}

float Image::LipHeight() const
{
    // A button with a plain picture does not sink, as only looks have a lip.
    const BoxLook* const look = Templates::FindLook(sprite);
    return look ? look->lipHeight : 0;
}
