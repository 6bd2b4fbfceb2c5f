/*
 * Turns a play count into a linear fade, clamped between silence and full volume.
 */
#include "care/FadingVolume.h"

#include <algorithm>

float FadingVolume(int count, int fullUntil, float step)
{
    // With `fullUntil` 3 and `step` 0.25, a count of 5 gives 0.5; counts below 3 would exceed 1
    // and are cut.
    return std::clamp(1 - static_cast<float>(count - fullUntil) * step, 0.0f, 1.0f);
}
