#pragma once

#include <cstdint>
#include <span>

#include "engine/draw/Bitmap.h"

namespace ShapeDrawing {
// Fills a polygon, with smooth edges. `color` is premultiplied by its alpha.
void Fill(std::uint32_t* target, int stride, std::span<const Vector2> corners, std::uint32_t color,
          const PixelRect& clip);
}
