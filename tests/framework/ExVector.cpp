/*
 * Checks rotations, distances and the decibel conversion against values worked out by hand.
 */
#include "framework/ExVector.h"

#include <gtest/gtest.h>

#include "framework/ExMath.h"

TEST(ExVector, TurnsAsObjectsDo)
{
    // Angles are in degrees, applied about z, then x, then y. In the second row sin 13° = 0.22495
    // and cos 13° = 0.97437.
    const struct { Vector3 from, angles, to; } cases[] = {
        {{0, 0, 1}, {0, 90, 0}, {1, 0, 0}},
        {{0, 0, 1}, {13, 0, 0}, {0, -0.22495f, 0.97437f}},
        {{1, 0, 0}, {0, 0, 90}, {0, 1, 0}},
        {{1, 0, 0}, {90, 90, 90}, {1, 0, 0}},  // up, then forward, then right
    };
    for (const auto& [from, angles, to] : cases) {
        const Vector3 turned = ExVector::Rotation(from, angles.x, angles.y, angles.z);
        EXPECT_NEAR(turned.x, to.x, 1e-5);
        EXPECT_NEAR(turned.y, to.y, 1e-5);
        EXPECT_NEAR(turned.z, to.z, 1e-5);
    }
    // In two dimensions a positive angle turns clockwise, against the turn about z above.
    EXPECT_NEAR(ExVector::RotateVector({1, 0}, 90).y, -1, 1e-6);
}

TEST(ExVector, TurnsOneVectorTowardsAnother)
{
    const Vector3 turned = ExVector::Rotation({0, 0, 5}, {1, 0, 0}, 30);
    // The two directions are 90 degrees apart, so 30 taken leaves 60.
    EXPECT_NEAR(ExVector::GetAngle(turned, {0, 0, 1}), 60, 1e-3);
    EXPECT_EQ(ExVector::Rotation({0, 0, 5}, {0, 0, 2}, 30), Vector3(0, 0, 2));  // it already has that direction
    // Height is ignored and the result stays squared: 3 * 3 + 4 * 4 = 25.
    EXPECT_EQ(ExVector::GetDistance2D({0, 5, 0}, {3, 9, 4}), 25);
    // The arguments are direction, point and a point on the line; the direction need not have
    // length 1.
    EXPECT_EQ(ExVector::NearestPointOnLine({0, 0, 9}, {3, 4, 5}, {1, 1, 1}), Vector3(1, 1, 5));
}

TEST(ExMath, VolumesBecomeDecibels)
{
    EXPECT_NEAR(ExMath::ToDecibel(0.5f), -6.02, 0.01);
    EXPECT_EQ(ExMath::ToDecibel(0), -80);
    EXPECT_EQ(ExMath::ToDecibel(2), 0);
}
