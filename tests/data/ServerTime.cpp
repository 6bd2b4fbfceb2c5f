/*
 * Checks the server clock, which adds the time passed in the app to the last reply.
 */
#include "data/ServerTime.h"

#include <gtest/gtest.h>

#include "engine/Time.h"
#include "store/StoredRow.h"

TEST(ServerTime, GoesOnFromTheLastReply)
{
    App app;
    app.Tick(5);
    EXPECT_EQ(ServerTime::UtcNow(), DateTime({1, 1, 1, 0, 0, 5}));

    ServerTime::Initialize("Fri, 02 Mar 2018 20:07:09 GMT");
    app.Tick(2.5);
    EXPECT_EQ(ServerTime::UtcNow(), DateTime({2018, 3, 2, 20, 7, 11, 500}));
    // Now is nine hours ahead of UTC, here already the next day.
    EXPECT_EQ(ServerTime::Now(), DateTime({2018, 3, 3, 5, 7, 11, 500}));

    // A date that cannot be read must leave the clock running as before.
    EXPECT_THROW(ServerTime::Initialize(""), ValueError);
    EXPECT_EQ(ServerTime::UtcNow(), DateTime({2018, 3, 2, 20, 7, 11, 500}));
}
