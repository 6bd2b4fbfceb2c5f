#pragma once

#include "engine/Routine.h"

// In place of the steps that have no screens yet: the first training, meal, race, draw and mating happen by themselves,
// from wherever the player stands. False when the server cannot be asked; he knows it then.
RoutineOf<bool> HurryThroughTutorial();
