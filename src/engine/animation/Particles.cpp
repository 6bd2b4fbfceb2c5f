/*
 * Stores just a start time on the game clock; a negative one means stopped, even for loops.
 */
#include "engine/animation/Particles.h"

#include "engine/Time.h"

namespace {
const ComponentType<Particles> kType;
}

void Particles::Play() { _begin = Time::Now(); }
double Particles::Age() const { return Time::Now() - _begin; }
bool Particles::IsPlaying() const { return _begin >= 0 && (loops || Age() < duration); }
