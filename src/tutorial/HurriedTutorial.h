#pragma once

#include "engine/Routine.h"

// In place of what has no screens yet: the first training, meal, race, draw and mating happen by themselves, from
// wherever the player stands, and a race or the ending that he has left is over. When the server cannot be asked, he
// learns why, and is back at the title.
Routine HurryToFarm();
