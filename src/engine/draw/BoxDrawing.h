#pragma once

#include "engine/draw/Painter.h"

using CairoContext = struct _cairo;

namespace BoxDrawing {
// The area that a box of that size at (0, 0) covers, with its waves, tip and shadow.
Area Bounds(Vector2 size, const BoxLook& look);
void Draw(CairoContext* context, Vector2 size, const BoxLook& look);
}
