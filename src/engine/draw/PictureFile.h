#pragma once

#include "engine/draw/Sprite.h"

using CairoContext = struct _cairo;

// The picture files below assets/Pictures: SVG drawings, or PNG.
namespace PictureFile {
bool Exists(const Sprite& sprite);
// Scaled to fit into a box of that size at (0, 0), and centred. If the file is missing: a panel with its name.
void Draw(CairoContext* context, Vector2 size, const Sprite& sprite, bool isMirrored);
}
