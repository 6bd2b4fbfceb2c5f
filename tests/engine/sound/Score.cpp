/*
 * Writes short scores as text, reads them with Score::Load and measures the samples that Play
 * returns, finding the pitch by counting waves. Wrong scores must throw an error that says what is
 * wrong and where. Each score goes through Write, which needs the folder that SetUp makes.
 */
#include "engine/sound/Score.h"

#include "engine/Files.h"
#include "support/AppTest.h"

namespace {
struct ScoreTest : AppTest {
    void SetUp() override { Files::MakeFolder(Files::PersistentDataPath()); }
    std::string Write(const std::string& name, const std::string& text)
    {
        const std::string file = Files::PersistentDataPath() + "/" + name + ".score";
        Files::Write(file, text);
        return file;
    }
};

// The number of waves between these two times, in seconds.
int Waves(const Samples& samples, double from, double to)
{
    int waves = 0;
    // Starts one past the first sample, because each step looks back at i - 1. A wave counts where
    // it rises through zero, so a steady tone gives its frequency times the seconds.
    for (auto i = static_cast<std::size_t>(from * samples.rate) + 1; i < static_cast<std::size_t>(to * samples.rate); ++i)
        waves += samples.steps[i - 1] < 0 && samples.steps[i] >= 0;
    return waves;
}
}

TEST_F(ScoreTest, PlaysInTuneAndInTime)
{
    const std::string song = Write("song", "# A song\ntempo 120\nplay A B A\n\n[A]\nbass 0.5  a4:2 -:2 | bb4>a5:2\nhorn 0 -\n"
                                           "[B]\nbass 0.5  c4+c4:2\n");
    const Samples played = Score::Load(song).Play();
    // At tempo 120 a beat lasts half a second. A has 6 beats and B has 2, so A B A takes 3 + 1 + 3
    // = 7 seconds.
    EXPECT_EQ(Score::Load(song).Length(), 7);
    EXPECT_NEAR(Waves(played, 0, 1), 440, 2);
    EXPECT_EQ(Waves(played, 1.2, 2), 0);
    // The slide upwards: bb4 alone, at about 466 Hz, would give only 233 waves in this half
    // second.
    EXPECT_GT(Waves(played, 2.5, 3), 300);
    EXPECT_NEAR(Waves(played, 3.2, 4), 0.8 * 261.6, 2);
    EXPECT_NEAR(Waves(played, 4.2, 5), 0.8 * 440, 2);

    const std::string slower = Write("slower", "like song\ntempo 60\nshift 12\nplay A\n");
    EXPECT_EQ(Score::Load(slower).Length(), 6);
    EXPECT_NEAR(Waves(Score::Load(slower).Play(), 0, 1), 880, 2);
}

TEST_F(ScoreTest, EndsWithoutACrack)
{
    const Samples played = Score::Load(Write("cut", "flute 1 a4:1.01\n")).Play();
    EXPECT_LT(std::abs(played.steps.back()), 100);
    // The fade at the end must be short: the last twentieth of a second is still loud.
    EXPECT_GT(*std::max_element(played.steps.end() - played.rate / 20, played.steps.end()), 5000);
}

TEST_F(ScoreTest, AMistakeNamesItsLine)
{
    // Each text is written to wrong.score, so "like wrong" names its own file. In the last case
    // 999 is a valid length for a note, but at tempo 10 it takes 999 * 6 = 5994 seconds.
    const struct { const char* text; const char* error; } cases[] = {
        {"tempo 120\n\nflute 0.5 h4", "wrong.score:3: unknown note h4"},
        {"flute 0.5 c4\ntuba 0.5 c4", "wrong.score:2: unknown instrument tuba"},
        {"play A B\n[A]\nflute 0.5 c4", "no part is called [B]"},
        {"like nothing", "nothing.score: cannot be read"},
        {"like wrong", "wrong.score: is like itself"},
        {"flute 0.5 c4:4 c4:-8", "wrong.score:1: \"-8\" is no number from 0.01 to 1000"},
        {"tempo 0\nflute 0.5 c4", "wrong.score:1: \"0\" is no number from 10 to 1000"},
        {"flute nan c4", "wrong.score:1: \"nan\" is no number from 0 to 10"},
        {"tempo 10\nflute 0.5 c4:999", "wrong.score: lasts longer than ten minutes"},
    };
    for (const auto& [text, error] : cases) {
        try {
            Score::Load(Write("wrong", text));
            ADD_FAILURE() << text;
        } catch (const std::runtime_error& thrown) {
            EXPECT_NE(std::string(thrown.what()).find(error), std::string::npos) << thrown.what();
        }
    }
}

TEST_F(ScoreTest, AllThatComesWithTheGameCanBeRead)
{
    for (const std::string folder : {"SE", "BGM"}) {
        const std::string path = Files::AssetsPath() + "/Sounds/" + folder;
        const auto clips = AudioClip::LoadFolder(path);
        // A file that LoadFolder skipped would show here as a missing clip.
        EXPECT_EQ(clips.size(), Files::List(path).size());
        for (const AudioClip& clip : clips) EXPECT_GT(clip.Length(), 0) << clip.Name();
    }
}
