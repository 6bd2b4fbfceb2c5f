#pragma once

#include "engine/Routine.h"

// Plays all steps of the guided run at once, with choices that its screens allow. False when the server refuses one.
RoutineOf<bool> SkipTutorial();
