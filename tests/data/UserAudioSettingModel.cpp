/*
 * Checks that volume changes reach subscribers and survive saving and loading.
 */
#include "data/UserAudioSettingModel.h"

#include "store/StoreTest.h"

struct UserAudioSettingModelTest : StoreTest {};

TEST_F(UserAudioSettingModelTest, SubscribersGetTheSavedVolumes)
{
    const auto table = UserAudioSettingModel::Get();
    table->Initialize();
    Living sound;
    std::vector<float> heard;
    table->First()->BgmVolumeRP().Subscribe(&sound, [&](float volume) { heard.push_back(volume); });
    table->First()->ChangeBGMVolume(0.5f);
    table->First()->ChangeMasterVolume(0.2f);
    // Subscribing delivers the current volume of 1 at once, then the change to 0.5. The master
    // volume is a separate value and is not heard here.
    EXPECT_EQ(heard, (std::vector{1, 0.5f}));

    table->Save();
    table->Load();
    EXPECT_EQ(table->First()->BgmVolumeRP().Value(), 0.5f);
    EXPECT_EQ(table->First()->VoiceVolumeRP().Value(), 1);
}
