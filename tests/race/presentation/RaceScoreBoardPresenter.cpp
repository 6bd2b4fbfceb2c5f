/*
 * Reads the five number fields of the score board beside the course, both during the race and
 * after it. In the race the board follows the race state and the ranking by itself. The final
 * result comes from ScoreBoardRoutine, which a test starts and lets play on while it compares the
 * numbers second by second. A touch or the enter key ends that routine.
 */
#include "race/presentation/RaceScoreBoardPresenter.h"

#include "data/RaceResultModel.h"
#include "engine/Templates.h"
#include "race/presentation/RaceScreenTest.h"

struct RaceScoreBoardPresenterTest : RaceScreenTest {
    RaceScoreBoardPresenterTest()
    {
        PlaceCourse();
        board = Templates::Load("Prefabs/ForRaceScene/ScoreBoard")->Clone();
        Play(0.1);
    }
    std::string Numbers() const
    {
        std::string numbers;
        // A space follows each field, even an empty one, so a blank board reads as five spaces.
        for (const auto& text : board->GetBelow<Text>())
            if (text->Host()->Name() == "NumberList") numbers += text->text + " ";
        return numbers;
    }

    Handle<Object> board;
};

TEST_F(RaceScoreBoardPresenterTest, ShowsWhoLeadsInASlowRhythmUntilTheGoal)
{
    Run();
    // The board is blank for two seconds, shows the leaders for less than two, and goes blank
    // again. The checks fall at 1.9, 2.1, 4.1 and 5.1 seconds.
    Play(1.9);
    EXPECT_EQ(Numbers(), "     ");
    Play(0.2);
    EXPECT_NE(Numbers(), "     ");
    Play(2);
    EXPECT_EQ(Numbers(), "     ");
    Play(1);
    EXPECT_NE(Numbers(), "     ");
    RaceStateProcessor::ChangeState(RaceStateEnum::Goaled);
    // The first check comes before any time has passed, so the numbers must vanish together with
    // the change of state.
    for (int i = 0; i < 4; ++i, Play(1)) EXPECT_EQ(Numbers(), "     ");
}

// The second slug arrives 0.8 m behind the winner, the others 2 m apart.
TEST_F(RaceScoreBoardPresenterTest, ACloseFinishBlinksBeforeItIsConfirmed)
{
    RaceResultModel::Get()->DeleteAll();
    // Slug 12 wins, 11 is second, and so on down to 7 in sixth place, which the five fields leave
    // out.
    for (const int order : {1, 2, 3, 4, 5, 6})
        RaceResultModel::Get()->UpdateAndAdd(ValueMap{{"id", 13 - order}, {"order", order},
                                                      {"goaledMargin", order == 2 ? 0.8f : 2}});
    const auto routine = board->Get<RaceScoreBoardPresenter>();
    // Converts to true as long as the routine runs, which tells below that it waits for the
    // player.
    const Running result = routine->Start(routine->ScoreBoardRoutine());
    Play(2.5);
    EXPECT_EQ(Numbers(), "12 11 10 9 8 ");
    Photograph("race/score_board");
    // Only the two slugs that finished close together blink. Their fields are empty in the first
    // and third text, which leaves the two spaces at the front.
    for (const char* blinking : {"  10 9 8 ", "12 11 10 9 8 ", "  10 9 8 "}) {
        EXPECT_FALSE(board->FindDescendant("ConfirmObj")->IsActive());
        Play(1);
        EXPECT_EQ(Numbers(), blinking);
    }
    Play(1);
    EXPECT_TRUE(board->FindDescendant("ConfirmObj")->IsActive());
    Photograph("race/score_board_confirmed");
    EXPECT_TRUE(result);
    PressEnter();  // continues, as a touch does
    Play(1);
    EXPECT_FALSE(result);
}

// Otherwise its sounds would be heard on the result screen.
TEST_F(RaceScoreBoardPresenterTest, WhoLeavesAtOnceLeavesItSilent)
{
    const auto routine = board->Get<RaceScoreBoardPresenter>();
    routine->Start(routine->ScoreBoardRoutine());
    Play(1);
    Touch();
    // Long enough for the whole sequence of the test above, so a routine that went on after the
    // touch would have filled the board.
    Play(10);
    EXPECT_EQ(Numbers(), "     ");
    EXPECT_FALSE(board->FindDescendant("ConfirmObj")->IsActive());
}
