/*
 * Yields 1 when x is 0 and falls towards 0 as x grows; the lower bound of the time avoids a
 * division by zero.
 */
#include "race/presentation/Damping.h"

#include <algorithm>

#include "engine/Time.h"

float GapLeft(float smoothTime)
{
    const float x = 2 * Time::Delta() / std::max(smoothTime, 0.0001f);
    return (1 + x) / (1 + x + 0.48f * x * x + 0.235f * x * x * x);
}
