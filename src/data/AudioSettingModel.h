/*
 * Keeps three volumes in one row, which the static methods of the model read and write. They use
 * the first row without a check, so it must exist before they are called. The range is not
 * enforced here.
 */
#pragma once

#include "store/BaseModel.h"

// Volumes from 0 to 1. Not used yet: the game plays at those of UserAudioSettingModel.
class AudioSettingEntity : public BaseEntity {
public:
    float SeVolume() const { return seVolume; }
    float BgmVolume() const { return bgmVolume; }
    float VoiceVolume() const { return voiceVolume; }

private:
    FIELD(float, seVolume, bgmVolume, voiceVolume);
};

class AudioSettingModel : public BaseModel<AudioSettingEntity, AudioSettingModel> {
public:
    static Row<AudioSettingEntity> AudioSetting() { return Get()->First(); }

    // The field is named by text, so renaming it means changing this key too.
    static void UpdateSeVolume(float volume) { AudioSetting()->UpdateField({{"seVolume", volume}}); }
    static void UpdateBgmVolume(float volume) { AudioSetting()->UpdateField({{"bgmVolume", volume}}); }
    static void UpdateVoiceVolume(float volume) { AudioSetting()->UpdateField({{"voiceVolume", volume}}); }
    // Sets the three volumes in a single update.
    static void UpdateVolume(float seVolume, float bgmVolume, float voiceVolume)
    {
        AudioSetting()->UpdateField({{"seVolume", seVolume}, {"bgmVolume", bgmVolume}, {"voiceVolume", voiceVolume}});
    }
};
