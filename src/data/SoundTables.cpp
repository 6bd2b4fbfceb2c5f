#include "data/UserAudioSettingModel.h"
#include "engine/Stream.h"
#include "engine/sound/AudioMixer.h"
#include "framework/AudioManager2.h"
#include "framework/ExMath.h"
#include "store/PlayerPrefRepository.h"
#include "store/master/MasterDownloadModel.h"

// The functions of AudioManager2 that read tables: sound options, volumes, and downloaded sounds.

// An option that was never set, or cannot be read, counts as on. Never throws: every button with a sound calls this.
bool AudioManager2::IsWanted(const char* option)
{
    try {
        return PlayerPrefRepository::GetBool(option).value_or(true);
    } catch (const ValueError&) {
        return true;
    }
}

void AudioManager2::FollowVolumes()
{
    const auto settings = UserAudioSettingModel::Get();
    if (!settings->First()) settings->Initialize();
    const auto follow = [this](const Property<float>& volume, const char* group) {
        volume.Subscribe(this, [=](float amplitude) {
            App::Current().service<AudioMixer>().SetVolume(group, ExMath::ToDecibel(amplitude));
        });
    };
    follow(settings->First()->SeVolumeRP(), kSe);
    follow(settings->First()->BgmVolumeRP(), kBgm);
}

Routine AudioManager2::LoadAudioClipRoutine()
{
    for (const auto& file : MasterDownloadModel::Get()->FindAllByCategory(NameOf(AssetVersionCategoryType::audios))) {
        const auto bundle = file->ReadAssetBundle();
        const AudioClip clip = bundle ? bundle->LoadAudioClip(file->FileName()) : AudioClip();
        if (!clip) continue;
        AddClip(clip);
        co_await NextFrame();  // one clip a frame keeps the screen moving
    }
}
