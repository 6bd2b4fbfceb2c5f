#pragma once

#include <atomic>
#include <memory>
#include <vector>

#include "engine/App.h"
#include "engine/Time.h"
#include "engine/sound/AudioClip.h"

class AudioSource;

// One clip on its way to the ear. The game tunes it, the machine's sound thread plays it.
struct Voice {
    std::atomic<float> amplitude = 1, pitch = 1;
    std::atomic<bool> loops = false, isStopped = false;

    std::shared_ptr<const Samples> samples;
    double position = 0;  // in steps
    float amplitudeNow = 0;
};

// Moves all sources on in real time. This one is silent.
class Loudspeaker : public Service {
public:
    static std::unique_ptr<Loudspeaker> MakeDefault() { return std::make_unique<Loudspeaker>(); }
    static std::unique_ptr<Loudspeaker> Open();  // the machine's; without one a silent one, and a message

    void TakeIn() override;
    virtual void SetPaused(bool isPaused);  // all that plays goes on from there
    void Add(Handle<AudioSource> source);
    virtual void Play(const std::shared_ptr<Voice>& /*voice*/, const AudioClip& /*clip*/) {}

private:
    std::vector<Handle<AudioSource>> _playing;
    double _now = Time::RealSinceStart();
    bool _hasRested = false;  // since then
};
