/*
 * Checks sound in two ways. The first tests only move the app's clock and ask whether a source
 * still plays or how loud a mixer group is. The later ones open a Loudspeaker on SDL's disk
 * driver, which writes the sound into a file, and examine the samples with Hear. For those,
 * RecordSound must come before Loudspeaker::Open, because SDL reads the driver and file name from
 * the environment when it opens the device.
 */
#include "engine/sound/AudioSource.h"

#include <SDL.h>
#include <fcntl.h>
#include <sys/stat.h>
#include <unistd.h>

#include <algorithm>
#include <csignal>
#include <cstring>
#include <filesystem>
#include <thread>

#include "engine/Files.h"
#include "engine/Time.h"
#include "engine/Workers.h"
#include "engine/sound/AudioMixer.h"
#include "support/AppTest.h"

namespace {
struct AudioSourceTest : AppTest {
    // The recordings and the wave files of these tests are written into this folder, so it has to
    // exist first.
    void SetUp() override { Files::MakeFolder(Files::PersistentDataPath()); }

    Handle<AudioSource> source = Object::Make("music")->Add<AudioSource>();
};

// SDL2 can be a layer over SDL3, as on Debian 14. SDL3 always records two channels.
constexpr bool kIsOverSdl3 = SDL_VERSION_ATLEAST(2, 32, 50);
constexpr std::size_t kChannels = kIsOverSdl3 ? 2 : 1;

// Lets SDL write the sound into a file, about as fast as it would be heard. Returns the file's path.
std::string RecordSound()
{
    const std::string file = Files::PersistentDataPath() + "/heard.raw";
    SDL_setenv("SDL_AUDIODRIVER", "disk", 1);
    SDL_setenv("SDL_DISKAUDIOFILE", file.c_str(), 1);
    SDL_setenv("SDL_DISKAUDIODELAY", "20", 1);
    return file;
}

// Waits up to 10 s until this many steps have been written that are at least so loud. Returns all that has been written.
std::vector<float> Hear(const std::string& file, std::ptrdiff_t steps, float loudness)
{
    std::vector<float> heard;
    const auto isHeard = [=](float step) { return step >= loudness; };
    for (int i = 0; i < 1000 && (heard.empty() || std::ranges::count_if(heard, isHeard) < steps); ++i) {
        std::this_thread::sleep_for(std::chrono::milliseconds(10));
        const std::string bytes = Files::ReadText(file);
        // The file may end in the middle of a step, and the division drops such a rest. Of several
        // channels, only the first is kept.
        heard.resize(bytes.size() / sizeof(float) / kChannels);
        for (std::size_t i = 0; i < heard.size(); ++i)
            std::memcpy(&heard[i], bytes.data() + i * kChannels * sizeof(float), sizeof(float));
    }
    return heard;
}
}

TEST_F(AudioSourceTest, KeepsTimeWithoutBeingHeard)
{
    app.Tick(5);
    source->clip = AudioClip("fanfare", 2);
    // At half pitch the clip of 2 s lasts 4 s, so it still plays after 3.9 s. At 4.1 s only the
    // click from PlayOnce keeps the source playing. At 6.0 s that is over too, even if it lasted
    // twice its length.
    source->pitch = 0.5f;
    source->Play();
    Time::SetScale(0.1f);  // music does not slow down with the game
    EXPECT_TRUE(source->IsPlaying());
    app.Tick(3.9);
    EXPECT_TRUE(source->IsPlaying());
    source->PlayOnce(AudioClip("click", 1));
    app.Tick(0.2);
    EXPECT_TRUE(source->IsPlaying());
    app.Tick(1.9);
    EXPECT_FALSE(source->IsPlaying());
    EXPECT_EQ(source->clip.Name(), "fanfare");
}

TEST_F(AudioSourceTest, StoppedAndPlayedAgainItBeginsAnew)
{
    source->clip = AudioClip("step", 1);
    source->Play();
    source->Stop();
    EXPECT_FALSE(source->IsPlaying());
    source->Play();
    app.Tick(0.6);
    EXPECT_TRUE(source->IsPlaying());
    source->loops = true;
    app.Tick(100);
    EXPECT_TRUE(source->IsPlaying());
    // Ending the loop does not cut the sound off: the current round plays to its end, which is at
    // most 1 s away.
    source->loops = false;
    app.Tick(1);
    EXPECT_FALSE(source->IsPlaying());
}

TEST_F(AudioSourceTest, WaitsForTheWindowToComeBack)
{
    source->clip = AudioClip("fanfare", 2);
    source->Play();
    for (const bool isAway : {true, false}) app.service<Loudspeaker>().SetPaused(isAway);
    // The first tick after the return carries all the time spent away. It must not count for the
    // clip, which then needs its own 2 s.
    app.Tick(3600);
    EXPECT_TRUE(source->IsPlaying());
    app.Tick(2);
    EXPECT_FALSE(source->IsPlaying());
}

TEST_F(AudioSourceTest, GroupsFadeFromWhereTheyAre)
{
    auto& mixer = app.service<AudioMixer>();
    // -20 dB is an amplitude of 10^(-20/20) = 0.1. The fade is linear in amplitude, so after 1 of
    // 2 s it stands at 0.05.
    mixer.SetVolume("SE", -20);
    mixer.AddSnapshot("SnapshotNoSE", {{"SE", AudioMixer::kSilence}});
    EXPECT_NEAR(mixer.Amplitude("SE"), 0.1, 1e-4);
    mixer.TransitionTo("SnapshotNoSE", 2);
    app.Tick(1);
    EXPECT_NEAR(mixer.Amplitude("SE"), 0.05, 1e-4);
    EXPECT_NEAR(mixer.Amplitude("BGM"), 1, 1e-4);
    mixer.TransitionTo("Snapshot", 1);
    // The way back starts at the 0.05 reached so far, without a jump, and ends at the volume set
    // above.
    EXPECT_NEAR(mixer.Amplitude("SE"), 0.05, 1e-4);
    app.Tick(1);
    EXPECT_NEAR(mixer.Amplitude("SE"), 0.1, 1e-4);
}

TEST_F(AudioSourceTest, ADamagedFileIsNoClip)
{
    const std::string file = Files::PersistentDataPath() + "/se_90.wav";
    // The length is given because the text contains zero bytes, at which a plain C string would
    // end.
    std::string wave("RIFF\x28\0\0\0WAVEfmt \x10\0\0\0\x01\0\x01\0\x40\x1f\0\0\x80\x3e\0\0\x02\0\x10\0data\x04\0\0\0\0\x10\0\x20", 48);
    Files::Write(file, wave);
    const AudioClip clip = AudioClip::Load(file);
    EXPECT_EQ(clip.Name(), "se_90");
    EXPECT_EQ(clip.Length(), 2.0 / 8000);
    EXPECT_EQ(clip.GetSamples()->steps, (std::vector<std::int16_t>{0x1000, 0x2000}));

    // The expected error is announced before the call that reports it.
    ExpectError("Missing data chunk");
    Files::Write(file, wave.substr(0, 30));
    EXPECT_FALSE(AudioClip::Load(file));
    ExpectError("se_90.wav.missing");
    EXPECT_FALSE(AudioClip::Load(file + ".missing"));
}

TEST_F(AudioSourceTest, IsHeardThroughTheMachine)
{
    const std::string file = RecordSound();
    app.Use<Loudspeaker>(Loudspeaker::Open());
    // Asking for 0 steps returns as soon as anything has been written.
    Hear(file, 0, 0);  // the device is open
    source->clip = AudioClip("tone", 0.1, [] { return Samples{44100, std::vector<std::int16_t>(4410, 16384)}; });
    source->volume = 0.5f;
    source->Play();
    // A step of 16384 is 16384 / 32768 = 0.5, and half the volume makes 0.25. Finding exactly 4410
    // such steps shows that none was lost or played twice.
    ASSERT_EQ(std::ranges::count(Hear(file, 4410, 0.25f), 0.25f), 4410);
    source->volume = 1;
    const AudioClip loud("cheer", 1, [] { return Samples{44100, std::vector<std::int16_t>(44100, 32767)}; });
    for (int i = 0; i < 3; ++i) source->PlayOnce(loud);
    // Three cheers at full loudness would add up to about 3. The output is held at 3 dB below
    // full, which is 10^(-3/20), or about 0.7.
    EXPECT_NEAR(std::ranges::max(Hear(file, 1, 0.69f)), 0.7, 0.01) << "3 dB stay free";
}

TEST_F(AudioSourceTest, PausesWithoutAClick)
{
    const std::string file = RecordSound();
    app.Use<Loudspeaker>(Loudspeaker::Open());
    source->clip = AudioClip("tone", 10, [] { return Samples{44100, std::vector<std::int16_t>(441000, 16384)}; });
    source->Play();
    Hear(file, 1, 0.49f);
    app.service<Loudspeaker>().SetPaused(true);
    std::this_thread::sleep_for(std::chrono::milliseconds(300));
    // This is the number of loud steps before the pause, so waiting below for one more means that
    // the sound has come back.
    const std::ptrdiff_t loud = std::ranges::count_if(Hear(file, 0, 0), [](float step) { return step >= 0.49f; });
    app.service<Loudspeaker>().SetPaused(false);

    std::vector<float> heard = Hear(file, loud + 1, 0.49f);
    // The silence before the music is cut off, so a zero found afterwards must come from the
    // pause. With at most 0.01 between neighbours, going from 0.5 to silence takes at least 50
    // steps.
    heard.erase(heard.begin(), std::ranges::find_if(heard, [](float step) { return step > 0; }));
    EXPECT_EQ(std::ranges::min(heard), 0) << "it has paused";
    for (std::size_t i = 1; i < heard.size(); ++i) ASSERT_NEAR(heard[i], heard[i - 1], 0.01) << "a click at " << i;
}

TEST_F(AudioSourceTest, IsHeardAgainAfterTheDeviceWasAway)
{
    if (kIsOverSdl3) GTEST_SKIP() << "SDL3 does not tell that the device is lost: it plays on in silence";
    auto& workers = static_cast<ManualWorkers&>(app.Use<Workers>(std::make_unique<ManualWorkers>()));
    const std::string file = RecordSound();
    mkfifo(file.c_str(), 0600);
    // A reader opened without blocking succeeds before there is a writer, and SDL can then open
    // the pipe for writing without waiting.
    const int device = open(file.c_str(), O_RDONLY | O_NONBLOCK);
    std::signal(SIGPIPE, SIG_IGN);  // the device is lost when nobody reads the pipe any more
    const auto start = std::chrono::steady_clock::now();
    app.Use<Loudspeaker>(Loudspeaker::Open());
    source->clip = AudioClip("rising", 10, [] {  // its loudness tells how far it has been played: 0.1 per second
        Samples samples{44100, std::vector<std::int16_t>(441000)};
        for (std::size_t i = 0; i < samples.steps.size(); ++i) samples.steps[i] = static_cast<std::int16_t>(i * 32767 / 441000);
        return samples;
    });
    source->Play();
    workers.RunAll();
    for (char step; read(device, &step, 1) != 1;) std::this_thread::sleep_for(std::chrono::milliseconds(1));
    std::filesystem::remove(file);
    // The link takes the pipe's place before the reader closes. Attempts to reopen the device
    // therefore fail until the folder it points into is made below.
    std::filesystem::create_symlink("missing/heard.raw", file);  // cannot be opened
    close(device);
    std::this_thread::sleep_for(std::chrono::milliseconds(800));
    source->PlayOnce(AudioClip("cheer", 0.1, [] { return Samples{44100, std::vector<std::int16_t>(4410, 32767)}; }));
    workers.RunAll();
    std::this_thread::sleep_for(std::chrono::milliseconds(600));
    Files::MakeFolder(Files::PersistentDataPath() + "/missing");

    const std::vector<float> heard = Hear(file, 4096, 0.1f);
    const std::chrono::duration<double> passed = std::chrono::steady_clock::now() - start;
    ASSERT_FALSE(heard.empty());
    // The two waits without a device last 1.4 s together, and at 0.1 per second the music must
    // have passed 0.14 by then. It cannot be louder than the time since the start allows, whereas
    // the cheer, had it been kept for later, would be far above that.
    EXPECT_GT(std::ranges::max(heard), 0.14) << "the music has gone on meanwhile";
    EXPECT_LT(std::ranges::max(heard), passed.count() / 10 + 0.02) << "the cheer is over";
}

// Whoever minimised the game for the night had a computer that played silence until the morning.
TEST_F(AudioSourceTest, TheDeviceRestsWhileTheWindowIsAway)
{
    const std::string file = RecordSound();
    app.Use<Loudspeaker>(Loudspeaker::Open());
    source->clip = AudioClip("tone", 60, [] { return Samples{44100, std::vector<std::int16_t>(60 * 44100, 16384)}; });
    source->Play();
    Hear(file, 1, 0.49f);
    app.service<Loudspeaker>().SetPaused(true);
    // The pause must last long enough for the device to be closed. Only a device opened anew
    // creates the file again under its old name, where Hear looks for it.
    std::this_thread::sleep_for(std::chrono::seconds(3));
    std::filesystem::remove(file);  // an open device would go on writing into the removed file
    app.service<Loudspeaker>().SetPaused(false);
    EXPECT_GT(std::ranges::count(Hear(file, 1, 0.49f), 0.5f), 0);
}
