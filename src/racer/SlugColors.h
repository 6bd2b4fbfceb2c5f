#pragma once

#include <string>

#include "engine/Color.h"

// A style sheet for the pictures of slugs. All its colours follow from the colour of the body.
std::string SlugColors(Color body);
