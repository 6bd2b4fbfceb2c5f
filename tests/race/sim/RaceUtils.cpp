/*
 * Checks the helpers that turn race values into texts and frame numbers, and those that tell where
 * the leader is. The former need nothing but their argument. The latter read the shared course and
 * racer models, so a test has to fill these before it asks.
 */
#include "race/sim/RaceUtils.h"

#include <gtest/gtest.h>

#include <cmath>

#include "engine/App.h"
#include "race/sim/GameRacerModel.h"
#include "race/sim/GoldenRaceTables.h"

TEST(RaceUtils, MarginTextsTurnAtTheirBounds)
{
    // An upper bound belongs to the smaller text: 0.8 is still "クビ", 0.81 is "1/2". NaN, which
    // compares false with every bound, ends up with the largest margins.
    const struct { float margin; const char* text; } cases[] = {
        {-0.1f, "同着"}, {0, "同着"}, {0.01f, "ツノ"}, {0.8f, "クビ"}, {0.81f, "1/2"}, {2.5f, "１ 1/4"},
        {20, "10"}, {20.01f, "大差"}, {NAN, "大差"},
    };
    for (const auto& [margin, text] : cases) EXPECT_EQ(RaceUtils::CalculateMargin(margin), text) << margin;
}

TEST(RaceUtils, RunningTimesHaveMinutesSecondsAndHundredths)
{
    // Times are in milliseconds: 95432.6 is 1 min 35.43 s. Hours are dropped, so a full hour reads
    // as zero, while 0 itself and values that are not finite give an empty text.
    const struct { float time; const char* text; } cases[] = {
        {0, ""}, {95'432.6f, "01:35:43"}, {61'005, "01:01:00"}, {3'600'000, "00:00:00"}, {INFINITY, ""}, {NAN, ""},
    };
    for (const auto& [time, text] : cases) EXPECT_EQ(RaceUtils::RunningtimeText(time), text) << time;
}

TEST(RaceUtils, TwoGatesShareAFrameFromTheFifthOn)
{
    // Gates 1 to 4 have a frame each, then 5 and 6 share frame 5, up to gate 12 in frame 8.
    // Numbers outside 1 to 12 fall back to frame 1.
    const struct { int gate, frame; } cases[] = {{-1, 1}, {0, 1}, {1, 1}, {4, 4}, {5, 5}, {6, 5}, {12, 8}, {13, 1}};
    for (const auto& [gate, frame] : cases) EXPECT_EQ(RaceUtils::GetGateFrameNumber(gate), frame) << gate;
}

TEST(RaceUtils, WhereTheLeaderIsOnTheCourse)
{
    App app;
    GoldenRace::BuildCourse();
    EXPECT_NEAR(RaceUtils::GetDistanceTo3rdCorner(), 914.159f, 0.001f);
    EXPECT_NEAR(RaceUtils::GetDistanceTo4thCorner(), 1071.239f, 0.001f);
    EXPECT_NEAR(RaceUtils::GetDistanceToLastStraight(), 1228.319f, 0.001f);
    EXPECT_EQ(RaceUtils::GetCurrentBlock(300), 1);
    // A distance beyond the end still gives a block.
    EXPECT_EQ(RaceUtils::GetCurrentBlock(9999), 5);

    GameRacerModel::Get()->InitializeField(ValueList{ValueMap{}, ValueMap{}});
    const auto leader = GameRacerModel::Get()->FindById(2);
    leader->prevRunningParameter.position.x = 899;
    leader->presentPosition.x = 900;
    leader->nextRunningParameter.position.x = 901;
    // Passing is judged between the previous and the present position, here 899 and 900. So 900.5
    // does not count yet, although the next position is already 901.
    EXPECT_TRUE(RaceUtils::IsTopRacerThroughXXXm(900));
    EXPECT_FALSE(RaceUtils::IsTopRacerThroughXXXm(900.5f));
    EXPECT_TRUE(RaceUtils::IsTopRacerThroughRemainXXXm(729));
    EXPECT_FALSE(RaceUtils::IsTopRacerThroughRemainXXXm(728));
    EXPECT_TRUE(RaceUtils::IsBackStraight());
    // The back straight ends at the third corner, at 914.159 m, and here the next position
    // decides: 901 is before it, 915 is past it.
    leader->nextRunningParameter.position.x = 915;
    EXPECT_FALSE(RaceUtils::IsBackStraight());
}

TEST(RaceUtils, ACourseWithoutCornersHasAllOfThemAfterItsFirstBlock)
{
    // Empties the shared model first, so that these two straights are the whole course.
    CourseShapeModel::Get()->DeleteAll();
    CourseShapeModel::Get()->InitializeField(ValueList{ValueMap{{"isStraight", true}, {"length", 600}},
                                                       ValueMap{{"isStraight", true}, {"length", 400}}});
    EXPECT_EQ(RaceUtils::GetDistanceTo3rdCorner(), 600);
    EXPECT_EQ(RaceUtils::GetDistanceTo4thCorner(), 600);
    EXPECT_EQ(RaceUtils::GetDistanceToLastStraight(), 600);
}

TEST(RaceUtils, WhoRunsNearerToTheRail)
{
    // On a straight to the right, seen from above, the inner rail of a clockwise course is below the slugs.
    const auto inner = Object::MakeApart("1_1"), outer = Object::MakeApart("2_2");
    for (const bool isRightTurn : {true, false}) {
        // For a left turn the rail is on the other side, so the sign flips. The half metre along x
        // must not affect the answer.
        const float outward = isRightTurn ? 1.5f : -1.5f;
        inner->SetWorldPosition({0, 0, 0});
        outer->SetWorldPosition({0.5f, 0, outward});
        inner->SetWorldEulerAngles({0, 180, 0});
        outer->SetWorldEulerAngles({0, 180, 0});
        EXPECT_TRUE(RaceUtils::IsInsideRacerGameObject(*outer, *inner, isRightTurn));
        EXPECT_FALSE(RaceUtils::IsInsideRacerGameObject(*inner, *outer, isRightTurn));
    }
}
