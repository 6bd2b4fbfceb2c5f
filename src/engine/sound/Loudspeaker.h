#pragma once

#include <atomic>
#include <memory>
#include <vector>

#include "engine/App.h"
#include "engine/Time.h"
#include "engine/sound/AudioClip.h"

class AudioSource;

// A clip that is being played. The game sets the atomic members, the sound thread plays it.
struct Voice {
    std::atomic<float> amplitude = 1, pitch = 1;
    std::atomic<bool> loops = false, isStopped = false;

    std::shared_ptr<const Samples> samples;
    double position = 0;  // in steps
    float amplitudeNow = 0;
};

// Advances all sources in real time. This base class is silent.
class Loudspeaker : public Service {
public:
    static std::unique_ptr<Loudspeaker> MakeDefault() { return std::make_unique<Loudspeaker>(); }
    static std::unique_ptr<Loudspeaker> Open();  // the computer's; opens it again whenever it is lost

    void TakeIn() override;
    virtual void SetPaused(bool isPaused);  // sounds resume where they were
    void Add(Handle<AudioSource> source);
    virtual void Play(const std::shared_ptr<Voice>& /*voice*/, const AudioClip& /*clip*/) {}

private:
    std::vector<Handle<AudioSource>> _playing;
    double _now = Time::RealSinceStart();
    bool _hasRested = false;  // paused since `_now`
};
