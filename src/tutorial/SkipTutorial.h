#pragma once

#include "engine/Routine.h"

// Completes all steps of the tutorial at once, with choices that its screens allow. False if the server refuses one.
RoutineOf<bool> SkipTutorial();
