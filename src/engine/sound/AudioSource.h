#pragma once

#include <string>
#include <vector>

#include "engine/Component.h"
#include "engine/sound/AudioClip.h"
#include "engine/sound/Loudspeaker.h"

// Plays a clip of its own, and others once over it. Its clips last their time also when nothing can be heard.
class AudioSource : public Component {
public:
    void Play();                           // its clip, from the beginning
    void PlayOnce(const AudioClip& clip);  // over whatever it plays
    void Stop();                           // all of it
    bool IsPlaying() const { return !_sounds.empty(); }

    AudioClip clip;
    bool loops = false;  // its clip
    float pitch = 1, volume = 1;
    std::string group;   // of the mixer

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
