#pragma once

#include <string>

#include "engine/Color.h"

// All that is painted of a slug follows from the colour of its body: a style sheet for the pictures of slugs.
std::string SlugColors(Color body);
