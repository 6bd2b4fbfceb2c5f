/*
 * Plays the title board of a race and checks its pictures, its music and how touches shorten it.
 * Announce prepares the card and runs two routines in turn, loading the title and then showing it.
 * The tests pick up half a second later and let time pass or touch the screen. What remains is
 * read from the object tagged RaceTitle and from the audio manager.
 */
#include "race/presentation/RaceTitlePresenter.h"

#include "framework/AudioManager2.h"
#include "race/presentation/RaceScreenTest.h"
#include "racer/GameRacerView.h"

using namespace std::string_literals;

struct RaceTitlePresenterTest : RaceScreenTest {
    void Announce(int raceCardId)
    {
        Hold(raceCardId);
        // The bundles are expected in the persistent folder, one for ordinary races and one for
        // the card. A single line of text stands in for the contents.
        Files::MakeFolder(Files::PersistentDataPath() + "/contents/raceTitles");
        for (const auto& bundle : {"racetitle_normal"s, "racetitle_" + std::to_string(raceCardId)})
            Files::Write(Files::PersistentDataPath() + "/contents/raceTitles/" + bundle, "slug-farm bundle 1 " + bundle + "\n");
        Object::Make("Scene")->Add<GameRacerView>()->Start([raceCardId]() -> Routine {
            // The title may not be shown before this has finished, so both are awaited in one
            // routine.
            co_await GameRacerView::LoadRaceTitleRoutine(raceCardId);
            co_await App::Current().stage().FindComponent<RaceTitlePresenter>()->RaceTitleRoutine();
        });
        Play(0.5);
    }
    bool IsShown() { return static_cast<bool>(app.stage().FindByTag("RaceTitle")); }
    std::string Music() const { return AudioManager2::Instance()->CurrentBGMClip().Name(); }
};

TEST_F(RaceTitlePresenterTest, EachKindOfRaceHasItsBoard)
{
    // One card for each look of the board. The names serve for the pictures.
    const struct { int raceCardId; const char* name; } cases[] = {
        {102, "ordinary"}, {223, "graded"}, {121, "graded_3"}, {518, "g1"}, {1222, "g1_long"}};
    for (const auto& [raceCardId, name] : cases) {
        Announce(raceCardId);
        Photograph(std::string("race/title_") + name + "_0");
        Play(0.5);
        Photograph(std::string("race/title_") + name + "_1");
        Play(4);
        Photograph(std::string("race/title_") + name);
        Touch();
        // The second touch would not count if it came right after the first.
        Play(0.7);
        Touch();
        Play(2);
        EXPECT_FALSE(IsShown()) << raceCardId;
    }
}

TEST_F(RaceTitlePresenterTest, ThePlankHasRoomForOneLine)
{
    Announce(2101);
    EXPECT_TRUE(Sees("なめなめオーナーズカップ"));
}

TEST_F(RaceTitlePresenterTest, AnOrdinaryBoardGoesAfterItsFanfare)
{
    Announce(102);
    EXPECT_EQ(Music(), "bgm_15");
    while (AudioManager2::Instance()->IsBGMPlaying()) Play(0.1);
    // The board outlasts its fanfare by about three seconds: it is still there after 2.8 and gone
    // after 3.8, when the next music plays.
    Play(2.8);
    EXPECT_TRUE(IsShown());
    Play(1);
    EXPECT_FALSE(IsShown());
    EXPECT_EQ(Music(), "bgm_18");
}

TEST_F(RaceTitlePresenterTest, AGreatRaceIsCheered)
{
    Announce(518);
    EXPECT_EQ(Music(), "bgm_17");
    // With the half second in Announce, the crowd starts between 19 and 19.5 seconds after the
    // beginning.
    Play(18.5);
    EXPECT_FALSE(AudioManager2::Instance()->IsSEPlaying());
    Play(0.5);
    EXPECT_TRUE(AudioManager2::Instance()->IsSEPlaying());
    Play(1);
    Photograph("race/title_g1_crowd");
    Play(6.5);
    EXPECT_TRUE(IsShown());
    Play(2.5);  // the fanfare fades out
    EXPECT_FALSE(IsShown());
    EXPECT_EQ(Music(), "bgm_20");
}

TEST_F(RaceTitlePresenterTest, TheFirstTouchShowsAllOfAGreatNameTheSecondLeavesIt)
{
    Announce(518);
    Touch();
    Play(0.3);
    // Only 0.3 s after the first touch. If it counted as the second, the board would be gone when
    // it is checked three seconds later.
    TapAt({320, 400});  // too soon to count
    Photograph("race/title_g1_touched");
    Play(3);
    EXPECT_TRUE(IsShown());
    Touch();
    Play(1);
    EXPECT_FALSE(IsShown());
}
