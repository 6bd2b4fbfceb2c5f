/*
 * Plays sound effects on a fixed set of sources and music on a single one. Clips are kept in two
 * lists by name, and the play methods look them up there. A change of music goes through a fade:
 * PlayBGM stores the next name, OnFrame lowers the volume, and at zero it stops the source and
 * calls PlayBGM again. StopBGM resets the state of the fade, so the order of these steps matters.
 */
#include "framework/AudioManager2.h"

#include <algorithm>

#include "engine/Files.h"
#include "engine/Stream.h"
#include "engine/Time.h"
#include "engine/sound/AudioMixer.h"
#include "framework/GameConstants.h"

namespace {
constexpr const char* kNormal = "Snapshot";
constexpr const char* kWithoutEffects = "SnapshotNoSE";
constexpr int kChannels = 5;

AudioMixer& Mixer() { return App::Current().service<AudioMixer>(); }

AudioClip Find(const AudioManager2::Clips& clips, const std::string& name)
{
    const auto found = clips.find(name);
    return found == clips.end() ? AudioClip() : found->second;
}
}

void AudioManager2::OnCreate()
{
    if (RemoveSecond()) return;
    for (int i = 0; i < kChannels; ++i) _seSourceList.push_back(AddSource(kSe));
    _bgmSource = AddSource(kBgm);
    // Silences only the group of effects, so music plays on while FadeOutAllSE uses this snapshot.
    Mixer().AddSnapshot(kWithoutEffects, {{kSe, AudioMixer::kSilence}});
    ReLoadAllSounds();
    FollowVolumes();
}

Handle<AudioSource> AudioManager2::AddSource(const char* group)
{
    const auto source = Host()->Add<AudioSource>();
    source->group = group;
    return source;
}

// ---- Clips

void AudioManager2::ReLoadAllSounds()
{
    // Also drops clips that were added later through AddClip.
    _bgmAudioClipList.clear();
    _seAudioClipList.clear();
    for (const char* group : {kBgm, kSe})
        for (const AudioClip& clip : AudioClip::LoadFolder(Files::AssetsPath() + "/Sounds/" + group)) AddClip(clip);
}

void AudioManager2::AddClip(const AudioClip& clip)
{
    // The name decides, not the folder: a clip with both parts in its name enters both lists, and
    // one with neither is left out.
    if (clip.Name().find("se") != std::string::npos) _seAudioClipList[clip.Name()] = clip;
    if (clip.Name().find("bgm") != std::string::npos) _bgmAudioClipList[clip.Name()] = clip;
}

// ---- Effects

void AudioManager2::PlaySE(const std::string& clipName, bool isLoop, float pitch, bool isForcePlay, float volume)
{
    const AudioClip clip = Find(_seAudioClipList, clipName);
    if (!clip || !IsWanted(GameConstants::OPTION_SE)) return;
    // With isForcePlay the test holds for the first source at once, even if that one is playing.
    const auto source =
        std::ranges::find_if(_seSourceList, [=](const auto& one) { return isForcePlay || !one->IsPlaying(); });
    if (source == _seSourceList.end()) return;

    AudioSource& taken = **source;
    taken.loops = isLoop;
    taken.pitch = pitch;
    // StopSE compares the clip of the source, so a looping effect has to be set there.
    if (isLoop) {
        taken.clip = clip;
        taken.Play();
    } else {
        taken.volume = volume;
        taken.PlayOnce(clip);
    }
}

std::vector<Handle<AudioSource>> AudioManager2::playingSESourceList() const
{
    std::vector<Handle<AudioSource>> playing;
    for (const auto& source : _seSourceList)
        if (source->IsPlaying()) playing.push_back(source);
    return playing;
}

void AudioManager2::StopSE(const std::string& clipName)
{
    for (const auto& source : playingSESourceList())
        if (source->clip.Name() == clipName) source->Stop();
}

void AudioManager2::StopAllSE()
{
    for (const auto& source : _seSourceList) source->Stop();
}

void AudioManager2::FadeOutAllSE(float fadeTime)
{
    // Fades the whole group in the mixer and leaves the sources' own volumes alone.
    Mixer().TransitionTo(kWithoutEffects, fadeTime);
    Timer(fadeTime).Subscribe(this, [this] {
        // Stop before the normal snapshot returns, or effects still playing would be heard again.
        // Those begun during the fade are stopped too.
        StopAllSE();
        Mixer().TransitionTo(kNormal, 0);
    });
}

// ---- Music

void AudioManager2::PlayBGM(const std::string& clipName, bool isLoop, float fadeSpeedRate)
{
    const AudioClip clip = Find(_bgmAudioClipList, clipName);
    if (!clip) return;
    if (!IsBGMPlaying()) return StartBGM(clip, isLoop);
    if (!IsWanted(GameConstants::OPTION_BGM)) return;
    // The same piece plays on without a restart. If it is already fading out, it is queued instead
    // and begins anew after the fade.
    if (!_isFadeOut && _bgmSource->clip.Name() == clipName) {
        _bgmSource->loops = isLoop;
        return;
    }
    _nextBGMClipName = clipName;
    _isNextBGMLoop = isLoop;
    FadeOutBGM(fadeSpeedRate);
}

// If the player has switched music off, only sets the clip, for ResumeBGM when it is switched on.
void AudioManager2::StartBGM(const AudioClip& clip, bool isLoop)
{
    StopBGM();
    _bgmSource->clip = clip;
    _bgmSource->loops = isLoop;
    if (IsWanted(GameConstants::OPTION_BGM)) _bgmSource->Play();
}

void AudioManager2::FadeOutBGM(float fadeSpeedRate)
{
    // Leaves a queued piece in place, so one that PlayBGM has stored still follows this fade.
    _isFadeOut = true;
    _bgmFadeSpeedRate = fadeSpeedRate;
}

void AudioManager2::StopBGM()
{
    // Ends a fade and forgets the queued piece. The volume goes back to 1 because a fade has used
    // it up, and the next piece would be silent.
    _isFadeOut = false;
    _nextBGMClipName.clear();
    _bgmSource->Stop();
    _bgmSource->volume = 1;
}

void AudioManager2::ResumeBGM() { _bgmSource->Play(); }

void AudioManager2::OnFrame()
{
    if (!_isFadeOut) return;
    // From full volume, a rate of 0.5 takes two seconds.
    _bgmSource->volume -= Time::Delta() * _bgmFadeSpeedRate;
    if (_bgmSource->volume > 0) return;
    // Copied first, because StopBGM clears the name. As the source is then stopped, PlayBGM starts
    // the piece directly instead of fading again. After a fade with nothing queued the name is
    // empty, no clip is found, and it stays silent.
    const std::string next = _nextBGMClipName;
    StopBGM();
    PlayBGM(next, _isNextBGMLoop);
}
