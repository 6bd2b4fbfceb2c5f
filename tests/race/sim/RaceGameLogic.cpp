/*
 * Checks the rules by which a slug sees its neighbours, chooses where to move and is placed on the
 * course. Most tests set two slugs beside each other and step over a limit from row to row, so the
 * tables show where each rule begins and ends. The others follow one slug within a step or through
 * the blocks of a course. Positions are x along the course and y outward from its inner edge.
 */
#include "race/sim/RaceGameLogic.h"

#include <gtest/gtest.h>

#include "data/CourseShapeEntity.h"

using namespace RaceGameLogic;

namespace {
RunningParameter At(float x, float y, float speed, float sideways = 0)
{
    return {.position = {x, y}, .vector = {speed, sideways}};
}

// Two slugs: `one` at the start line with a speed of 15 m/s, and another near it.
struct Two {
    // The rules read the others from prevRunningParameter. The slug itself is part of the field
    // too, as in a race, so they have to leave it out.
    explicit Two(RunningParameter other) { field[0].prevRunningParameter = one, field[1].prevRunningParameter = other; }

    RunningParameter one = At(0, 0, 15);
    Runner field[2];
};
}

TEST(RaceGameLogic, WhoIsSeenWhere)
{
    // F: ahead, I: inside, i: close inside, O: outside, o: close outside
    const struct { float x, y, speed, sideways; const char* seen; } cases[] = {
        {0, 0, 15, 0, ""},  // the slug itself does not count
        {3, 0, 15, 0, "F"},
        {6, 0, 15, 0, ""},
        {5.9f, -1.59f, 15, 0, "F"},
        {2.9f, -1.6f, 15, 0, ""},
        {2.9f, -1.5f, 15, 0, "FI"},
        {2.9f, -1.11f, 15, 0, "FIi"},
        {3, -1.5f, 15, 0, "F"},
        {3, -1.5f, 14.8f, 0, "FI"},  // slower and straight ahead
        {3, -1.5f, 14.8f, 0.1f, "F"},
        {-3, -1, 15, 0, "I"},
        {-5, -1, 15, 0, ""},
        {0, 1.5f, 15, 0, "O"},
        {-4.9f, 1.11f, 15, 0, "Oo"},
        {5, 1, 15, 0, "F"},
    };
    for (const auto& [x, y, speed, sideways, seen] : cases) {
        const Two two(At(x, y, speed, sideways));
        std::string text;
        if (ExistForward(two.one, two.field)) text += "F";
        if (ExistInside(two.one, two.field)) text += "I";
        if (ExistInsideTight(two.one, two.field)) text += "i";
        if (ExistOutside(two.one, two.field)) text += "O";
        if (ExistOutsideTight(two.one, two.field)) text += "o";
        EXPECT_EQ(text, seen) << x << ", " << y << " at " << speed << ", " << sideways;
    }
}

TEST(RaceGameLogic, TheSlowestAheadCounts)
{
    // The result is the slowest speed found, beginning with the slug's own 15, so a faster one
    // ahead changes nothing. The near view ends before 5 m and the far one before 50 m. The near
    // one also ignores a slug that moves outward. The outside view counts even one that is a metre
    // behind and 20 m out.
    const struct { float x, y, speed, sideways, near, far, outside; } cases[] = {
        {4, 1, 14, 0, 14, 14, 14},
        {4, 1, 14, 0.5f, 15, 14, 14},  // moving outward
        {4, 1, 16, 0, 15, 15, 15},
        {5, 1, 14, 0, 15, 14, 14},
        {49, 1, 14, 0, 15, 14, 15},
        {50, 1, 14, 0, 15, 15, 15},
        {-1, 20, 14, 0, 15, 15, 14},
    };
    for (const auto& [x, y, speed, sideways, near, far, outside] : cases) {
        const Two two(At(x, y, speed, sideways));
        EXPECT_EQ(OtherVectorInForward(two.one, two.field).x, near) << x << ", " << y;
        EXPECT_EQ(OtherVectorInForwardLong(two.one, two.field).x, far) << x << ", " << y;
        EXPECT_EQ(OtherVectorInForwardOutSide(two.one, two.field).x, outside) << x << ", " << y;
    }
}

TEST(RaceGameLogic, WhereToTurn)
{
    // i: inward, o: outward, s: slower; then the same with 500 m left
    const struct { float y; RunningParameter other; const char* turns; } cases[] = {
        {0.01f, At(50, 0, 15), " "},
        {0.02f, At(50, 0, 15), "i "},
        {10, At(50, 0, 15), "i "},
        {10, At(102, 9.5f, 15), "o o"},        // another slug close inside
        {10, At(104, 11.3f, 14), "ios os"},    // a slower one ahead, on the outside
        {10, At(140, 10, 14), "i o"},
        {20, At(104, 21.3f, 14), "ios ios"},
        {21, At(104, 21, 14), "is is"},
    };
    for (const auto& [y, other, turns] : cases) {
        Runner field[2];
        const RunningParameter one = field[0].prevRunningParameter = At(100, y, 15);
        field[1].prevRunningParameter = other;
        std::string text;
        if (IsInsideVector(one, field)) text += "i";
        if (IsOutsideVector(one, field)) text += "o";
        if (IsSpeedDownVector(one, field)) text += "s";
        text += " ";
        if (IsInsideVector500(one, field)) text += "i";
        if (IsOutsideVector500(one, field)) text += "o";
        // Slowing down has no variant of its own for the last 500 m, so the same question is asked
        // again and the letter must agree in both halves.
        if (IsSpeedDownVector(one, field)) text += "s";
        EXPECT_EQ(text, turns) << y << " beside " << other.position.x << ", " << other.position.y;
    }
}

TEST(RaceGameLogic, ATurnIsLongerOutside)
{
    const RaceCourse course{{{1, true, false, 100, 100}, {2, false, false, 60, 300}}, false};
    // The point 100 still belongs to the straight, where the rate is 1 however far outside the
    // slug runs. The turn begins behind it and costs something even on the inner edge.
    EXPECT_EQ(DeclineDistanceRateInCurve({100, 20}, course), 1);
    EXPECT_NEAR(DeclineDistanceRateInCurve({101, 0}, course), 0.9935f, 0.0001f);
    EXPECT_LT(DeclineDistanceRateInCurve({101, 20}, course), DeclineDistanceRateInCurve({101, 0}, course));
    EXPECT_LT(DeclineDistanceRateInCurve({999, 0}, course), 1);  // behind the goal, the last block continues
}

TEST(RaceGameLogic, WithinAStepTheSpeedChangesEvenly)
{
    // The speed rises from 10 to 12 over 2.2 m, which takes 0.2 s. After 0.1 s it is 11, and the
    // way is 10 * 0.1 + 0.05 = 1.05 m. Sideways, 0.01 - 0.1 would lead across the inner edge, so y
    // stays at 0.
    const RunningParameter prev = At(100, 0.01f, 10, -1), next = At(102.2f, 0, 12, -1);
    EXPECT_NEAR(CalcPresentPosition(prev, next, 0.1f).x, 101.05f, 0.0001f);
    EXPECT_EQ(CalcPresentPosition(prev, next, 0.1f).y, 0);
    EXPECT_NEAR(CalcPresentVector(prev, next, 0.1f).x, 11, 0.0001f);
}

TEST(RaceGameLogic, AStraightEndsWhereItsTurnBegins)
{
    // The two directions mirror each other: z, the yaw in the turn and the rotation change their
    // signs.
    const struct { bool isClockwise; float z, startDegree, yawInTurn; } cases[] = {
        {true, 100, 90, 180}, {false, -100, 270, -180}};
    for (const auto& [isClockwise, z, startDegree, yawInTurn] : cases) {
        // The straight runs from x = -300 to 0 and the turn takes over at 300 m, as 614.16 less
        // its arc of 314.16. Both must put that point in the same place, or a slug would jump
        // between the blocks.
        auto straight = NewRow<CourseShapeEntity>(), turn = NewRow<CourseShapeEntity>();
        straight->UpdateField({{"isStraight", true}, {"referencePoint", Vector3(-300, 0, z)}, {"length", 300},
                               {"totalLength", 300}});
        turn->UpdateField({{"startDegree", startDegree}, {"degree", 180}, {"length", 100},
                           {"totalLength", 614.15927f}});

        for (const auto& block : {straight, turn}) {
            const Vector3 place = ToGlobalPosition({300, 0}, *block, isClockwise);
            EXPECT_NEAR(place.x, 0, 0.001f);
            // On the inner edge a slug is 101.2 m from the centre, not 100.
            EXPECT_NEAR(place.z, z * 1.012f, 0.001f);
        }
        EXPECT_EQ(ToGlobalRotation({300, 0}, *straight, isClockwise).y, 180);
        EXPECT_NEAR(ToGlobalRotation({300, 0}, *turn, isClockwise).y, yawInTurn, 0.001f);
        EXPECT_EQ(RotateWithCurve(15, 450, *straight, isClockwise), 0);
        EXPECT_NEAR(RotateWithCurve(15, 450, *turn, isClockwise), isClockwise ? 7.854f : -7.854f, 0.001f);
    }
}
