/*
 * Lets the commentator speak through one race and records the phases it passes. The fixture clones
 * the Hud and takes the commentary parts from it; the test sets the first two phases itself, and
 * from there the commentator moves on alone while the race runs.
 */
#include "race/presentation/RaceCommentaryManager.h"

#include <gmock/gmock.h>

#include "engine/Templates.h"
#include "race/presentation/RaceCommentaryWindowPresenter.h"
#include "race/presentation/RaceScreenTest.h"

struct RaceCommentaryManagerTest : RaceScreenTest {
    RaceCommentaryManagerTest()
    {
        const auto canvas = Templates::Load("Prefabs/ForRaceScene/RaceUI/Hud")->Clone();
        const auto part = canvas->FindDescendant("Race - Commentary");
        commentator = part->Get<RaceCommentaryManager>();
        window = part->Get<RaceCommentaryWindowPresenter>();
        label = part->FindDescendant("CommentValue")->Get<Text>();
    }

    Handle<RaceCommentaryManager> commentator;
    Handle<RaceCommentaryWindowPresenter> window;
    Handle<Text> label;
};

TEST_F(RaceCommentaryManagerTest, SpeaksThroughAWholeRace)
{
    using enum RaceCommentaryPhaseEnum;
    Hold(518);
    PlaceCourse();
    std::vector<RaceCommentaryPhaseEnum> phases;
    // Subscribed before the first phase is set, so that none is missed.
    RaceCommentaryPhaseStateProcessor::State().Subscribe(commentator, [&](RaceCommentaryPhaseEnum phase) {
        phases.push_back(phase);
    });
    Play(1);
    EXPECT_EQ(label->text, "");
    commentator->ChangeState(Phase1);
    Play(3);
    EXPECT_EQ(label->text, "世代の頂点へ一生に一度の晴れ舞台！\n「なめなめダービー」！\n");
    Run();
    commentator->ChangeState(Phase2);
    // Stops at the last phase, or after 200 seconds, so a commentator who gets stuck fails the
    // check below instead of holding up the test.
    for (int seconds = 0; seconds < 200 && RaceCommentaryPhaseStateProcessor::Value() != Phase15; ++seconds) {
        Play(1);
        LookFrom(-20);
        if (seconds % 20 == 10) Photograph("race/commentary_" + std::to_string(seconds));
    }
    Play(3);
    Photograph("race/commentary_goal");

    // Neither order nor repetition matters here, and further phases may occur: Phase7 and Phase8
    // are not required.
    EXPECT_THAT(phases, testing::IsSupersetOf({Phase1, Phase2, Phase3, Phase4, Phase5, Phase6, Phase9, Phase10, Phase11,
                                               Phase12, Phase13, Phase14, Phase15}));
}
