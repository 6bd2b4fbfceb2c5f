/*
 * Drives the audio manager through fades, stops, effect limits, saved switches, downloaded clips
 * and volumes, with time advanced by Play() instead of a real clock. The fixture gives the shared
 * manager a few clips of known length, so each test can tell from the elapsed seconds what must
 * still be audible. Later tests replace the stored setting, the downloaded files or the data
 * folder beneath the manager and check what it falls back to.
 */
#include "framework/AudioManager2.h"

#include "data/UserAudioSettingModel.h"
#include "engine/Files.h"
#include "engine/sound/AudioMixer.h"
#include "framework/GameConstants.h"
#include "store/PlayerPrefRepository.h"
#include "store/master/MasterDownloadModel.h"
#include "support/PlayerTest.h"

namespace {
struct AudioManager2Test : PlayerTest {
    AudioManager2Test()
    {
        // All clips last 60 seconds; the waits of 40 and 70 seconds below are chosen against that
        // length.
        for (const char* name : {"se_16", "se_32", "bgm_01", "bgm_02", "bgm_03"}) sound->AddClip(AudioClip(name, 60));
    }
    std::string Music() const { return sound->IsBGMPlaying() ? sound->CurrentBGMClip().Name() : ""; }

    // Initialised before the constructor body runs, which already adds clips to it.
    Handle<AudioManager2> sound = AudioManager2::Instance();
};
}

TEST_F(AudioManager2Test, TheLastRequestPlaysWhenTheFadeIsOver)
{
    sound->PlayBGM("bgm_01");
    sound->PlayBGM("bgm_02", false);
    // bgm_01 is fading out and bgm_02 waits; this request replaces the waiting one. The change
    // comes between 0.9 and 1.1 seconds.
    sound->PlayBGM("bgm_03");
    Play(0.9);
    EXPECT_EQ(Music(), "bgm_01");
    Play(0.2);
    EXPECT_EQ(Music(), "bgm_03");

    sound->PlayBGM("bgm_01");
    sound->PlayBGM("bgm_03", false);  // the music that is fading out
    // Long enough for the fade and one full run of 60 seconds. Played without looping, bgm_03 then
    // falls silent but remains the current clip.
    Play(70);
    EXPECT_EQ(Music(), "");
    EXPECT_EQ(sound->CurrentBGMClip().Name(), "bgm_03");
}

TEST_F(AudioManager2Test, AStopEndsTheFadeAndForgetsWhatWaits)
{
    sound->PlayBGM("bgm_01");
    sound->PlayBGM("bgm_02");
    Play(0.5);
    sound->StopBGM();
    Play(2);
    EXPECT_EQ(Music(), "");

    sound->ResumeBGM();
    sound->FadeOutBGM(1);
    Play(0.5);
    sound->StopBGM();
    // What is left of the stopped fade must not silence this new music.
    sound->PlayBGM("bgm_03");
    Play(2);
    EXPECT_EQ(Music(), "bgm_03");
}

TEST_F(AudioManager2Test, ASixthEffectIsDroppedUnlessItIsForced)
{
    for (int i = 0; i < 6; ++i) sound->PlaySE("se_16");
    // Five effects already play, so this one is dropped like the sixth se_16.
    sound->PlaySE("se_32", true);
    EXPECT_EQ(sound->playingSESourceList().size(), 5u);
    Play(40);
    sound->PlaySE("se_32", true, 1, true);
    // At 80 seconds the se_16 effects from the start have ended at 60, while the forced se_32
    // began at 40 and still runs.
    Play(40);
    ASSERT_EQ(sound->playingSESourceList().size(), 1u);
    EXPECT_EQ(sound->playingSESourceList()[0]->clip.Name(), "se_32");
    sound->StopSE("se_32");
    EXPECT_FALSE(sound->IsSEPlaying());
}

TEST_F(AudioManager2Test, OnlyASwitchThatIsOffSilences)
{
    for (const auto& [value, plays] : std::map<std::string, bool>{{"True", true}, {"False", false}, {"damaged", true}}) {
        PlayerPrefRepository::SetValue(GameConstants::OPTION_SE, value, "");
        // The map yields "True" before "damaged", so without this stop the effect of the former
        // would still be heard and hide a failure of the latter.
        sound->StopAllSE();
        sound->PlaySE("se_16");
        EXPECT_EQ(sound->IsSEPlaying(), plays) << value;
    }
}

TEST_F(AudioManager2Test, WhatWasDownloadedTakesThePlaceOfWhatCameWithTheGame)
{
    struct Bundle : AssetBundle {
        Sprite LoadSprite(const std::string&) const override { return {}; }
        // A length of 7 marks a clip from a bundle, 60 one that the fixture added.
        AudioClip LoadAudioClip(const std::string& name) const override { return AudioClip(name, 7); }
    };
    AssetBundle::open = [](const std::string& path) -> std::shared_ptr<AssetBundle> {
        return path.ends_with("se_32") ? nullptr : std::make_shared<Bundle>();  // se_32 is damaged
    };
    const std::string folder = Files::PersistentDataPath() + "/contents/audios";
    Files::MakeFolder(folder);
    for (const char* name : {"/se_32", "/se_16", "/bgm_01"}) Files::Write(folder + name, "");
    ValueList files;
    // bgm_02 is listed without a file on disk, so like the damaged se_32 it must keep its 60
    // seconds.
    for (const char* name : {"se_32", "se_16", "bgm_01", "bgm_02"})
        files.push_back(ValueMap{{"id", static_cast<int>(files.size()) + 1}, {"category", 5}, {"fileName", name}});
    MasterDownloadModel::Get()->UpdateAndAdd(files);

    // Two overlapping runs must end with the same clips as one.
    for (int i = 0; i < 2; ++i) sound->Start(sound->LoadAudioClipRoutine());
    Play(0.2);
    AssetBundle::open = nullptr;
    EXPECT_EQ(sound->SeAudioClipList().at("se_16").Length(), 7);
    EXPECT_EQ(sound->SeAudioClipList().at("se_32").Length(), 60);
    EXPECT_EQ(sound->BgmAudioClipList().at("bgm_01").Length(), 7);
    EXPECT_EQ(sound->BgmAudioClipList().at("bgm_02").Length(), 60);
}

TEST_F(AudioManager2Test, VolumesAreAmplitudes)
{
    EXPECT_EQ(app.service<AudioMixer>().Volume("SE"), 0);  // by default at full volume: 0 dB
    // 20 * log10(0.5) = -6.02 and 20 * log10(0.001) = -60. Zero has no logarithm and gets the
    // floor of -80; anything above 1 is held at 0 dB.
    for (const auto& [amplitude, decibels] : std::map<float, float>{{0.5f, -6.02f}, {0.001f, -60}, {0, -80}, {2, 0}}) {
        UserAudioSettingModel::Get()->First()->ChangeSEVolume(amplitude);
        EXPECT_NEAR(app.service<AudioMixer>().Volume("SE"), decibels, 0.01f);
    }
}

TEST_F(AudioManager2Test, SoundsPlayEvenIfNothingCanBeSaved)
{
    sound->Host()->DestroyNow();
    CacheManager::ClearAllCacheClass();
    Files::DeleteFolder(Files::PersistentDataPath());
    // A plain file now stands where the folder was, so nothing can be created beneath it.
    Files::Write(Files::PersistentDataPath(), "where the tables were to lie");
    ExpectError("Not a directory");
    EXPECT_FALSE(AudioManager2::Instance()->SeAudioClipList().empty());
}
