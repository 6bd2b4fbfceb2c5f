#include "breeding/MatingMusic.h"

#include "framework/AudioManager2.h"

namespace {
constexpr const char *kMating = "bgm_35", *kFarm = "bgm_02";

// Runs longer than the screen that started it. By the end the player may have left the farm, where other music plays.
Routine PlayBoth()
{
    const auto audio = AudioManager2::Instance();
    co_await Seconds(0.5);
    audio->PlayBGM(kMating);
    const auto clip = audio->BgmAudioClipList().find(kMating);
    co_await Seconds(clip == audio->BgmAudioClipList().end() ? 0 : clip->second.Length());
    if (audio->CurrentBGMClip().Name() == kMating) audio->PlayBGM(kFarm);
}
}

void PlayMatingMusic() { AudioManager2::Instance()->Start(PlayBoth()); }
