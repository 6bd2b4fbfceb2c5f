#pragma once

#include "shared/SlugEnums.h"

namespace Rules {
// The colour of a slug, of what it has from its two sides: yellow, red, blue, and gold, which gives way to any other.
// What is none of these makes white.
ColorEnum MixColors(ColorEnum one, ColorEnum other);
}
