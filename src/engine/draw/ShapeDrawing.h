#pragma once

#include <cstdint>
#include <span>

#include "engine/draw/Bitmap.h"

namespace ShapeDrawing {
// Fills the area between these corners, with smooth edges. The colour is multiplied by its alpha.
void Fill(std::uint32_t* target, int stride, std::span<const Vector2> corners, std::uint32_t color,
          const PixelRect& clip);
}
