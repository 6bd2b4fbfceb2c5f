#include "engine/device/Notifications.h"
#include "framework/AudioManager2.h"
#include "framework/GameConstants.h"
#include "social/MenuTest.h"
#include "store/PlayerPrefRepository.h"

struct MenuOptionPresenterTest : MenuTest {
    static bool Saved(const char* option)
    {
        // Loads the stored options again, so that the check does not rest on a value that is only
        // in memory.
        PlayerPrefRepository::Get()->LoadSync();
        return PlayerPrefRepository::GetBool(option).value();
    }
};

TEST_F(MenuOptionPresenterTest, MusicStopsAtOnceAndComesBack)
{
    const auto audio = AudioManager2::Instance();
    audio->PlayBGM("bgm_02");
    Play(1);
    Tap("設定");
    Play(0.5);
    EXPECT_FALSE(Sees("お知らせ"));  // a computer has no notifications
    Tap("BgmButton");
    Play(0.1);
    EXPECT_FALSE(audio->IsBGMPlaying());
    EXPECT_FALSE(Saved(GameConstants::OPTION_BGM));
    Tap("BgmButton");
    Play(0.1);
    EXPECT_TRUE(audio->IsBGMPlaying());
    EXPECT_EQ(audio->CurrentBGMClip().Name(), "bgm_02");

    Tap("SeButton");
    Play(0.1);
    EXPECT_FALSE(audio->IsSEPlaying());
    EXPECT_FALSE(Saved(GameConstants::OPTION_SE));
    Tap("SeButton");
    // Looks very soon, while the sound is still playing.
    Play(0.02);
    EXPECT_TRUE(audio->IsSEPlaying());
}

TEST_F(MenuOptionPresenterTest, WhoCameInSilenceHearsTheMusicOfThePlace)
{
    // Music is switched off before it is asked for. The manager must still remember the piece, so
    // that the button can start it later.
    PlayerPrefRepository::SetValue(GameConstants::OPTION_BGM, false, "");
    const auto audio = AudioManager2::Instance();
    audio->PlayBGM("bgm_02");
    Play(1);
    EXPECT_FALSE(audio->IsBGMPlaying());
    Tap("設定");
    Play(0.5);
    Tap("BgmButton");
    Play(0.1);
    EXPECT_TRUE(audio->IsBGMPlaying());
    EXPECT_EQ(audio->CurrentBGMClip().Name(), "bgm_02");
}

TEST_F(MenuOptionPresenterTest, APhoneIsAskedForItsNotices)
{
    struct PhoneNotices : Notifications {
        bool IsAvailable() const override { return true; }
    };
    app.Use<Notifications>(std::make_unique<PhoneNotices>());
    Notifications::Get().Set({});
    Tap("設定");
    Play(0.5);
    Photograph("options of a phone");
    Tap("ApMaxButton");
    Play(0.1);
    EXPECT_TRUE(Notifications::Get().All().empty());
    EXPECT_FALSE(Saved(GameConstants::OPTION_APMAX));
}
