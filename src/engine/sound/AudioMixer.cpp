/*
 * Computes the factor for each group's loudness from its own volume and the current fade between
 * two snapshots. Volumes and snapshots are kept in decibels, but a fade runs between factors, and
 * its state is computed from the clock whenever it is asked for.
 */
#include "engine/sound/AudioMixer.h"

#include <cmath>

#include "engine/Time.h"

namespace {
float ToAmplitude(float decibels) { return decibels <= AudioMixer::kSilence ? 0 : std::pow(10.0f, decibels / 20); }

float Find(const AudioMixer::Snapshot& values, const std::string& group, float otherwise)
{
    const auto found = values.find(group);
    return found == values.end() ? otherwise : found->second;
}
}

float AudioMixer::Volume(const std::string& group) const { return Find(_volumes, group, 0); }

void AudioMixer::TransitionTo(const std::string& snapshot, double seconds)
{
    // Begins at the factors reached by now, so that a fade that interrupts another does not jump.
    Snapshot now;
    for (const Snapshot* side : {&_from, &_to})
        for (const auto& [group, amplitude] : *side) now[group] = Moving(group);
    _from = std::move(now);
    _to.clear();
    for (const auto& [group, decibels] : _snapshots[snapshot]) _to[group] = ToAmplitude(decibels);
    _begin = Time::RealSinceStart();
    _seconds = seconds;
}

float AudioMixer::Moving(const std::string& group) const
{
    // A group that a snapshot does not name has factor 1. Halfway from there to -20 decibels,
    // which is 0.1, the result is 0.55.
    const float from = Find(_from, group, 1), to = Find(_to, group, 1);
    const double passed = Time::RealSinceStart() - _begin;
    return passed < _seconds ? from + (to - from) * static_cast<float>(passed / _seconds) : to;
}

float AudioMixer::Amplitude(const std::string& group) const { return ToAmplitude(Volume(group)) * Moving(group); }
