#pragma once

#include <map>
#include <string>
#include <vector>

#include "engine/sound/AudioSource.h"
#include "framework/Singleton.h"

// All that is heard: one piece of music, and a few sound effects at a time. Clips go by their names; one that is missing,
// or that the player has switched off, is silence.
class AudioManager2 : public Singleton<AudioManager2> {
public:
    using Clips = std::map<std::string, AudioClip>;

    // An effect is dropped when all channels are taken, unless it is forced onto the first.
    void PlaySE(const std::string& clipName, bool isLoop = false, float pitch = 1, bool isForcePlay = false,
                float volume = 1);
    void StopSE(const std::string& clipName);  // one that loops
    void StopAllSE();
    void FadeOutAllSE(float fadeTime);

    // Another piece is faded out first; of several requests meanwhile, the last one plays. The rate is what the volume
    // loses in a second: 1 is all of it.
    void PlayBGM(const std::string& clipName, bool isLoop = true, float fadeSpeedRate = 1);
    void FadeOutBGM(float fadeSpeedRate);
    void StopBGM();
    void ResumeBGM();  // the same piece, from its beginning

    bool IsBGMPlaying() const { return _bgmSource->IsPlaying(); }
    bool IsSEPlaying() const { return !playingSESourceList().empty(); }
    std::vector<Handle<AudioSource>> playingSESourceList() const;
    const AudioClip& CurrentBGMClip() const { return _bgmSource->clip; }
    const Clips& BgmAudioClipList() const { return _bgmAudioClipList; }
    const Clips& SeAudioClipList() const { return _seAudioClipList; }

    void ReLoadAllSounds();          // only those that come with the game
    Routine LoadAudioClipRoutine();  // and those that were downloaded
    void AddClip(const AudioClip& clip);  // "se_17" or "bgm_02", in place of the one that had its name

    void OnCreate() override;
    void OnFrame() override;

private:
    static constexpr const char *kBgm = "BGM", *kSe = "SE";  // as the mixer calls them

    Handle<AudioSource> AddSource(const char* group);
    void FollowVolumes();  // data/SoundTables.cpp knows the player's settings
    static bool IsWanted(const char* option);
    void StartBGM(const AudioClip& clip, bool isLoop);

    Handle<AudioSource> _bgmSource;
    std::vector<Handle<AudioSource>> _seSourceList;
    Clips _bgmAudioClipList, _seAudioClipList;

    bool _isFadeOut = false;
    float _bgmFadeSpeedRate = 1;
    std::string _nextBGMClipName;  // waits for the fade to end
    bool _isNextBGMLoop = true;
};
