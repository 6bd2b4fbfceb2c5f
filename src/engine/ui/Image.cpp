#include "engine/ui/Image.h"

namespace {
const ComponentType<Image> kType;
}

void Image::SetNativeSize() { Host()->SetSize(sprite.Size()); }

void Image::Paint(Painter& painter, const Area& area) const { painter.Picture(area, sprite, color, isMirrored); }
