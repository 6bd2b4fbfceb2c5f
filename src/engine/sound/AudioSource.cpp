/*
 * Starts voices on the loudspeaker and keeps a list of them with its own count of their positions.
 * GoOn advances that count and passes on changes of volume, pitch and looping, so the end of a
 * sound is found without asking the sound thread.
 */
#include "engine/sound/AudioSource.h"

#include <algorithm>
#include <cmath>

#include "engine/sound/AudioMixer.h"

namespace {
const ComponentType<AudioSource> kType;
}

void AudioSource::Play()
{
    // Drops only the source's own clip; sounds from PlayOnce go on.
    std::erase_if(_sounds, [](const Sound& sound) {
        if (sound.isOwn) sound.voice->isStopped = true;
        return sound.isOwn;
    });
    if (clip) Begin(clip, true);
}

void AudioSource::PlayOnce(const AudioClip& played)
{
    if (played) Begin(played, false);
}

void AudioSource::Begin(const AudioClip& played, bool isOwn)
{
    const auto voice = std::make_shared<Voice>();
    Tune(*voice, isOwn);
    auto& loudspeaker = App::Current().service<Loudspeaker>();
    // Must come before the sound is added, as an empty list is the sign that the source may not be
    // registered yet.
    if (_sounds.empty()) loudspeaker.Add(this);
    _sounds.push_back({played, isOwn, 0, voice});
    loudspeaker.Play(voice, played);
}

void AudioSource::Stop()
{
    for (const Sound& sound : _sounds) sound.voice->isStopped = true;
    _sounds.clear();
}

void AudioSource::GoOn(double seconds)
{
    for (Sound& sound : _sounds) {
        Tune(*sound.voice, sound.isOwn);
        sound.position += seconds * pitch;
        // At 2.5 seconds, a clip of 2 seconds goes on from 0.5 and so never counts as over below.
        if (sound.isOwn && loops && sound.clip.Length() > 0) sound.position = std::fmod(sound.position, sound.clip.Length());
    }
    std::erase_if(_sounds, [](const Sound& sound) { return sound.position >= sound.clip.Length() - 1e-9; });
}

void AudioSource::Tune(Voice& voice, bool isOwn) const
{
    voice.amplitude = volume * App::Current().service<AudioMixer>().Amplitude(group);
    voice.pitch = pitch;
    voice.loops = isOwn && loops;
}
