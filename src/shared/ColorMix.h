#pragma once

#include "shared/SlugEnums.h"

namespace Rules {
// The body colour of a slug that has these two colours in its genes. Yellow, red and blue mix; gold gives way to any of
// them. Returns white if there is any other colour.
ColorEnum MixColors(ColorEnum one, ColorEnum other);
}
