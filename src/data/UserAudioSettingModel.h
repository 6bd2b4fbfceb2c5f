#pragma once

#include "engine/Stream.h"
#include "store/BaseModel.h"

// How loud the game is, each from 0 to 1. Whether it plays music and effects at all is one of the player's options.
class UserAudioSettingEntity : public BaseEntity {
public:
    UserAudioSettingEntity();

    const Property<float>& MasterVolumeRP() const { return _master; }
    const Property<float>& SeVolumeRP() const { return _se; }
    const Property<float>& BgmVolumeRP() const { return _bgm; }
    const Property<float>& VoiceVolumeRP() const { return _voice; }

    void ChangeMasterVolume(float amplitude) { UpdateField({{"masterVolume", amplitude}}); }
    void ChangeSEVolume(float amplitude) { UpdateField({{"seVolume", amplitude}}); }
    void ChangeBGMVolume(float amplitude) { UpdateField({{"bgmVolume", amplitude}}); }
    void ChangeVoiceVolume(float amplitude) { UpdateField({{"voiceVolume", amplitude}}); }

    void UpdateField(const ValueMap& values) override;
    void OnAfterDeserialize() override;

private:
    FIELD(float, masterVolume, seVolume, bgmVolume, voiceVolume);
    Property<float> _master, _se, _bgm, _voice;  // the same values, for subscribers
};

class UserAudioSettingModel : public BaseModel<UserAudioSettingEntity, UserAudioSettingModel> {
public:
    void Initialize();  // to full volume
};
