#pragma once

#include "engine/draw/Painter.h"

using CairoContext = struct _cairo;

namespace BoxDrawing {
// What is touched by a box of that size at (0, 0), with its waves, tip and shadow.
Area Bounds(Vector2 size, const BoxLook& look);
void Draw(CairoContext* context, Vector2 size, const BoxLook& look);
}
