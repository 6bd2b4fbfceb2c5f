#pragma once

#include <string>
#include <vector>

#include "engine/Component.h"
#include "engine/sound/AudioClip.h"
#include "engine/sound/Loudspeaker.h"

// Plays its own clip, and others once over it. Clips take their time even if there is no sound device.
class AudioSource : public Component {
public:
    void Play();                           // plays `clip` from its beginning
    void PlayOnce(const AudioClip& clip);  // in addition to what it plays
    void Stop();                           // all sounds
    bool IsPlaying() const { return !_sounds.empty(); }

    AudioClip clip;
    bool loops = false;  // only `clip`
    float pitch = 1, volume = 1;
    std::string group;   // in the mixer

    void OnDestroy() override { Stop(); }

private:
    friend class Loudspeaker;
    struct Sound {
        AudioClip clip;
        bool isOwn;  // the source's clip, which may loop
        double position;
        std::shared_ptr<Voice> voice;
    };
    void Begin(const AudioClip& played, bool isOwn);
    void GoOn(double seconds);
    void Tune(Voice& voice, bool isOwn) const;

    std::vector<Sound> _sounds;
};
