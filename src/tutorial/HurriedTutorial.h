#pragma once

#include "engine/Routine.h"

// In place of what has no screens yet: the first training, meal, race, draw and mating happen by themselves, from
// wherever the player stands, and a race or the ending that he has left is over. False when the server cannot be asked;
// he knows it then.
RoutineOf<bool> HurryThroughTutorial();
