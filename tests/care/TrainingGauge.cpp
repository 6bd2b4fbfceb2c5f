/*
 * Lets the bar of an ability climb from the old value to the new one, on a fresh clone of the
 * template for each case, and reads the rank during the pause and after the climb.
 */
#include "care/TrainingGauge.h"

#include "engine/Templates.h"
#include "support/GameTest.h"

struct TrainingGaugeTest : GameTest {};

TEST_F(TrainingGaugeTest, ClimbsAfterAPauseAndTellsOfANewRank)
{
    // A rank spans 20 points, so its last step is 19: C begins at 50, and 55 fills 5 / 19; B
    // begins at 90, and 97 fills 7 / 19. A loss, as from 60 to 58, also ends at the new value.
    const struct { int before, after; const char *early, *late; float filled; } cases[] = {
        {45, 55, "D+", "C", 5 / 19.0f},
        {20, 97, "D", "B", 7 / 19.0f},
        {60, 60, "C", "C", 10 / 19.0f},
        {60, 58, "C", "C", 8 / 19.0f},
    };
    for (const auto& [before, after, early, late, filled] : cases) {
        const auto row = Templates::Load("Prefabs/Care/TrainingClimb")->Clone();
        const auto gauge = row->Get<TrainingGauge>();
        const auto rank = row->FindDescendant("RankValue")->Get<Text>();
        gauge->Start(gauge->Climb(before, after, 10));
        Play(0.9);
        EXPECT_EQ(rank->text, early) << before;
        Play(2);
        EXPECT_EQ(rank->text, late) << before;
        EXPECT_FLOAT_EQ(row->FindDescendant("BeforeSlider")->Get<Slider>()->value, filled) << before;
        row->DestroyNow();
    }
}
