#pragma once

#include <map>
#include <memory>
#include <string>

#include "engine/App.h"

// The volume of each group of sources, such as music or effects, in decibels: 0 is full, -80 is silent.
class AudioMixer : public Service {
public:
    using Snapshot = std::map<std::string, float>;  // added to the volume of each group, in decibels
    static constexpr float kSilence = -80;

    static std::unique_ptr<AudioMixer> MakeDefault() { return std::make_unique<AudioMixer>(); }

    void SetVolume(const std::string& group, float decibels) { _volumes[group] = decibels; }
    float Volume(const std::string& group) const;

    void AddSnapshot(const std::string& name, Snapshot snapshot) { _snapshots[name] = std::move(snapshot); }
    // Fades all groups to a snapshot, in real time. An unknown name stands for the normal volumes.
    void TransitionTo(const std::string& snapshot, double seconds);

    float Amplitude(const std::string& group) const;  // volume and snapshot together, as a factor from 0

private:
    float Moving(const std::string& group) const;  // of the snapshots during a fade, as a factor

    Snapshot _volumes;
    std::map<std::string, Snapshot> _snapshots;
    Snapshot _from, _to;  // as factors
    double _begin = 0, _seconds = 0;
};
