/*
 * Exponential decay: two frames of half the length leave as much as one whole frame.
 */
#include "engine/Damping.h"

#include <cmath>

#include "engine/Time.h"

float GapLeft(float seconds) { return std::exp(-Time::Delta() / seconds); }
