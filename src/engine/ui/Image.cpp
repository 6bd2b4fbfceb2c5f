#include "engine/ui/Image.h"

namespace {
const ComponentType<Image> kType;
}

void Image::Paint(Painter& painter, const Area& area) const { painter.Picture(area, sprite, color, isMirrored); }
