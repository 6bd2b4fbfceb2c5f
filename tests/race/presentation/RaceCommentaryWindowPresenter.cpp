/*
 * Feeds comments into the commentary window of a cloned race HUD and reads back the text of its
 * label. The fixture plays a tenth of a second before the first comment, and Shown then lets three
 * seconds pass so that the typing is over. The tests check wrapping, scrolling, queueing and the
 * typing speed.
 */
#include "race/presentation/RaceCommentaryWindowPresenter.h"

#include "engine/LettersOf.h"
#include "engine/Templates.h"
#include "race/presentation/RaceScreenTest.h"

struct RaceCommentaryWindowPresenterTest : RaceScreenTest {
    RaceCommentaryWindowPresenterTest()
    {
        const auto canvas = Templates::Load("Prefabs/ForRaceScene/RaceUI/Hud")->Clone();
        window = canvas->FindDescendant("Race - Commentary")->Get<RaceCommentaryWindowPresenter>();
        label = canvas->FindDescendant("CommentValue")->Get<Text>();
        Play(0.1);
    }
    std::string Shown(const std::string& comment)
    {
        window->AddComment(comment, 0, 0);
        Play(3);
        return label->text;
    }

    Handle<RaceCommentaryWindowPresenter> window;
    Handle<Text> label;
};

TEST_F(RaceCommentaryWindowPresenterTest, CutsWhatDoesNotFitAndKeepsThreeLines)
{
    // These 22 letters just fill a line, so the 23rd wraps. The next two lines push the full one
    // out, and an empty comment still takes up a line of its own.
    const std::string most = "あいうえおかきくけこさしすせそたちつてとなに";
    EXPECT_EQ(Shown(most + "ぬ"), most + "\nぬ\n");
    EXPECT_EQ(Shown("ね\nの"), "ぬ\nね\nの\n");
    EXPECT_EQ(Shown(""), "ね\nの\n\n");
}

TEST_F(RaceCommentaryWindowPresenterTest, TakesTheNextCommentWhileTheLastLineIsSpoken)
{
    window->AddComment("いち\nに\nさん\nよん", 0, 4);
    EXPECT_FALSE(window->IsAddMessageAvailable());
    Play(0.3);
    EXPECT_TRUE(window->IsAddMessageAvailable());
    EXPECT_EQ(window->commentQueueCount(), 0);
    window->Clear();
    // The four lines from before Clear must not come back in front of the new one.
    EXPECT_EQ(Shown("ご"), "ご\n");
}

TEST_F(RaceCommentaryWindowPresenterTest, SpeaksAtOnePaceHoweverFastTheComputerDraws)
{
    for (const int framesPerSecond : {60, 30, 10}) {
        window->Clear();
        window->AddComment("あいうえおかきくけこさしすせそたちつてと", 0, 0);
        // Half a second is 30, 15 or 5 frames. A window that typed one letter per frame would show
        // 5 letters at the slowest rate instead of about 15.
        for (int frame = 0; frame < framesPerSecond / 2; ++frame) app.Tick(1.0 / framesPerSecond);
        EXPECT_NEAR(static_cast<double>(LettersOf(label->text).size()), 15, 3) << framesPerSecond << " frames a second";
    }
}
