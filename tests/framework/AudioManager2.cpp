#include "framework/AudioManager2.h"

#include "framework/GameConstants.h"
#include "store/PlayerPrefRepository.h"
#include "support/GameTest.h"

namespace {
struct AudioManager2Test : GameTest {
    AudioManager2Test()
    {
        for (const char* name : {"se_16", "se_32", "bgm_01", "bgm_02", "bgm_03"}) sound->AddClip(AudioClip(name, 60));
    }
    std::string Music() const { return sound->IsBGMPlaying() ? sound->CurrentBGMClip().Name() : ""; }

    Handle<AudioManager2> sound = AudioManager2::Instance();
};
}

TEST_F(AudioManager2Test, TheLastRequestPlaysWhenTheFadeIsOver)
{
    sound->PlayBGM("bgm_01");
    sound->PlayBGM("bgm_02", false);
    sound->PlayBGM("bgm_03");
    Play(0.9);
    EXPECT_EQ(Music(), "bgm_01");
    Play(0.2);
    EXPECT_EQ(Music(), "bgm_03");

    sound->PlayBGM("bgm_01");
    sound->PlayBGM("bgm_03", false);  // back to what is fading out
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
    sound->PlayBGM("bgm_03");
    Play(2);
    EXPECT_EQ(Music(), "bgm_03");
}

TEST_F(AudioManager2Test, ASixthEffectIsDroppedUnlessItIsForced)
{
    for (int i = 0; i < 6; ++i) sound->PlaySE("se_16");
    sound->PlaySE("se_32", true);
    EXPECT_EQ(sound->playingSESourceList().size(), 5u);
    Play(40);
    sound->PlaySE("se_32", true, 1, true);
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
        sound->StopAllSE();
        sound->PlaySE("se_16");
        EXPECT_EQ(sound->IsSEPlaying(), plays) << value;
    }
}
