/*
 * Checks that one draw a day is free, by moving the server's clock around a recorded draw.
 */
#include "data/DailyGachaModel.h"

#include "data/ServerTime.h"
#include "store/StoreTest.h"

struct DailyGachaModelTest : StoreTest {
    App app;
};

TEST_F(DailyGachaModelTest, OneDrawADayIsFree)
{
    const auto table = DailyGachaModel::Get();
    ServerTime::Initialize("Sun, 05 Mar 2017 10:00:00 GMT");
    EXPECT_TRUE(table->IsFree());
    table->SetExecuted();
    // Drawing again on the same day must not add a second row.
    table->SetExecuted();
    EXPECT_EQ(DailyGachaModel::Count(), 1);
    // Reads the table back, so the draw must have been saved.
    table->Load();

    // The next free draw comes at midnight in the player's time zone, by the server's clock.
    const struct { std::string now; bool isFree; } cases[] = {
        {"2017-03-05 10:00", false}, {"2017-03-05 14:59:59", false},
        {"2017-03-05 15:00", true},  {"2018-03-05 10:00", true},
    };
    for (const auto& [now, isFree] : cases) {
        ServerTime::Initialize(now);
        EXPECT_EQ(table->IsFree(), isFree) << now;
    }
    // The clock still stands in 2018, so a draw of 2017 in this notation must not use up the free
    // one.
    table->UpdateAndAdd(ValueMap{{"gachaTime", "3/5/2017 7:00:00 PM"}});
    EXPECT_TRUE(table->IsFree());
}
