/*
 * Holds each volume as a stored field and as a Property, which OnAfterDeserialize brings into line
 * with the field.
 */
#include "data/UserAudioSettingModel.h"

UserAudioSettingEntity::UserAudioSettingEntity()
{
    masterVolume = seVolume = bgmVolume = voiceVolume = 1;
    OnAfterDeserialize();
}

void UserAudioSettingEntity::UpdateField(const ValueMap& values)
{
    BaseEntity::UpdateField(values);
    // Without this the new values would be stored but subscribers would not hear of them.
    OnAfterDeserialize();
}

void UserAudioSettingEntity::OnAfterDeserialize()
{
    _master.Set(masterVolume);
    _se.Set(seVolume);
    _bgm.Set(bgmVolume);
    _voice.Set(voiceVolume);
}

void UserAudioSettingModel::Initialize()
{
    UpdateAndSave(ValueMap{{"id", 0}, {"masterVolume", 1}, {"seVolume", 1}, {"bgmVolume", 1}, {"voiceVolume", 1}});
}
