#pragma once

#include <map>
#include <string>
#include <vector>

#include "engine/sound/AudioSource.h"
#include "framework/Singleton.h"

// Plays one piece of music, and a few sound effects at a time. Clips are found by name. If a clip is missing, or the
// player has switched its kind off, nothing is played.
class AudioManager2 : public Singleton<AudioManager2> {
public:
    using Clips = std::map<std::string, AudioClip>;

    // Does nothing if all channels are busy, unless `isForcePlay`: then it uses the first one.
    void PlaySE(const std::string& clipName, bool isLoop = false, float pitch = 1, bool isForcePlay = false,
                float volume = 1);
    void StopSE(const std::string& clipName);  // only works for looping ones
    void StopAllSE();
    void FadeOutAllSE(float fadeTime);

    // Fades out another piece first. If it is called again meanwhile, the last call wins. `fadeSpeedRate` is the volume
    // lost per second: 1 is all of it.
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
    Routine LoadAudioClipRoutine();  // also the downloaded ones
    void AddClip(const AudioClip& clip);  // "se_17" or "bgm_02"; replaces one of the same name

    void OnCreate() override;
    void OnFrame() override;

private:
    static constexpr const char *kBgm = "BGM", *kSe = "SE";  // mixer groups, and folders of clips

    Handle<AudioSource> AddSource(const char* group);
    void FollowVolumes();  // in data/SoundTables.cpp, which knows the player's settings
    static bool IsWanted(const char* option);
    void StartBGM(const AudioClip& clip, bool isLoop);

    Handle<AudioSource> _bgmSource;
    std::vector<Handle<AudioSource>> _seSourceList;
    Clips _bgmAudioClipList, _seAudioClipList;

    bool _isFadeOut = false;
    float _bgmFadeSpeedRate = 1;
    std::string _nextBGMClipName;  // to be played after the fade
    bool _isNextBGMLoop = true;
};
