#pragma once

#include <vector>

#include "engine/Handle.h"

class Object;

// The slugs of a race with their riders, as they stand in its world.
namespace RacerObjects {
std::vector<Handle<Object>> Make();  // in the order of their numbers, below "Racer"
}
