#pragma once

#include <map>
#include <memory>
#include <string>

#include "engine/App.h"

// How loud each group of sources is: music, effects. In decibels: 0 is full, -80 is silence.
class AudioMixer : public Service {
public:
    using Snapshot = std::map<std::string, float>;  // what it takes from or adds to each group
    static constexpr float kSilence = -80;

    static std::unique_ptr<AudioMixer> MakeDefault() { return std::make_unique<AudioMixer>(); }

    void SetVolume(const std::string& group, float decibels) { _volumes[group] = decibels; }
    float Volume(const std::string& group) const;

    void AddSnapshot(const std::string& name, Snapshot snapshot) { _snapshots[name] = std::move(snapshot); }
    // Moves all groups to a snapshot, in real time. One that nobody added changes nothing: the normal one.
    void TransitionTo(const std::string& snapshot, double seconds);

    float Amplitude(const std::string& group) const;  // of all that together, from 0

private:
    float Moving(const std::string& group) const;  // from one snapshot to the next, as an amplitude

    Snapshot _volumes;
    std::map<std::string, Snapshot> _snapshots;
    Snapshot _from, _to;  // as amplitudes
    double _begin = 0, _seconds = 0;
};
