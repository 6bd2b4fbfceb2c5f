/*
 * Adds racers of classes 3, 9 and 12 with ids ten times as high, so that the numbers on the debug
 * canvas tell which classes it lists.
 */
#include "data/UserRacerModel.h"
#include "support/PlayerTest.h"
#include "ui/CanvasTemplate.h"

struct DebugRacersPresenterTest : PlayerTest {};

TEST_F(DebugRacersPresenterTest, ListsThoseWhoRace)
{
    for (const int racerClass : {3, 9, 12})
        UserRacerModel::Get()->UpdateAndAdd(ValueMap{{"id", racerClass * 10}, {"cli", racerClass}, {"n", "ポンタ"}});
    CanvasTemplate{"Prefabs/Debug/Canvas - DebugRacers"}();
    Play(0.1);
    EXPECT_TRUE(Sees("30"));
    EXPECT_TRUE(Sees("90"));
    EXPECT_FALSE(Sees("120"));
}
