/*
 * Moves the clock by hand and checks how action points grow back in the model, in the header's
 * text and in the phone's notification. Begin sets the server's time and a user whose apt is noon;
 * Pass lets time run. Points are spent through UpdateActionPoint, UseActionPoint or a server
 * reply.
 */
#include "ui/ActionPointManager.h"

#include "data/ServerTime.h"
#include "data/UserModel.h"
#include "engine/device/Notifications.h"
#include "net/HttpClient.h"
#include "store/master/MasterGameConstantModel.h"
#include "support/GameTest.h"
#include "ui/CommonView.h"

// The maximum is ten points, and one is regained every five minutes.
struct ActionPointManagerTest : GameTest {
    ActionPointManagerTest()
    {
        Have<MasterGameConstantModel>(R"([{"id": 4, "key": "MAX_ACTIVE_POINT", "value": "10"},
                                          {"id": 16, "key": "SECONDS_TO_RECOVER_AP", "value": "300"}])");
        CommonView::CreateUserInfoHeader();
    }
    void Begin(int have, const std::string& serverTime = "12:00:00")
    {
        ServerTime::Initialize("2026-12-22 " + serverTime);
        Have<UserModel>(R"([{"id": 1, "apt": "2026-12-22 12:00:00", "ap": )" + std::to_string(have) + "}]");
        UserModel::Player()->InitializeActionPoint();
    }
    void Pass(double seconds)
    {
        app.Tick(seconds);
        app.Tick(0);  // lets the header update its text
    }

    const Handle<ActionPointManager> points = ActionPointManager::Instance();
};

TEST_F(ActionPointManagerTest, PointsGrowBackUntilTheyAreFull)
{
    // At exactly 300 seconds the label is down to 00:00 and there are still five points. A tenth
    // of a second later there are six, and the 299.9 seconds to the next are shown as 04:59. The
    // time until full does not lose its fraction this way: 1199.9 seconds come out as 1200. Twelve
    // points are above the maximum and stay twelve.
    const struct { int before; double seconds; int after; std::string label; int untilFull; } cases[] = {
        {5, 0, 5, "05:00", 1500},   {5, 300, 5, "00:00", 1200}, {5, 300.1, 6, "04:59", 1200},
        {5, 900.5, 8, "04:59", 600}, {5, 9000, 10, "00:00", 0},  {12, 9000, 12, "00:00", 0},
    };
    for (const auto& [before, seconds, after, label, untilFull] : cases) {
        Begin(before);
        Pass(seconds);
        EXPECT_TRUE(Sees(std::to_string(after)) && Sees(label)) << before << " after " << seconds << " s";
        EXPECT_EQ(UserModel::Player()->ActivePoints(), after) << before << " after " << seconds << " s";
        EXPECT_EQ(points->GetSecondsToMaxRecovery(), untilFull) << before << " after " << seconds << " s";
    }
    Begin(5, "11:59:30");  // the server's clock is 30 seconds behind
    Pass(0);
    // 30 seconds until noon and 300 for the point make 05:30.
    EXPECT_TRUE(Sees("05:30"));
    points->UpdateActionPoint(5);  // the next reply corrects it
    EXPECT_EQ(points->GetRestRecoveryTimeLabel(), "05:00");
}

TEST_F(ActionPointManagerTest, TheTimerStartsWhenTheFirstPointIsSpent)
{
    Begin(10);
    Pass(1000);
    points->UpdateActionPoint(8);
    Pass(200);
    points->UpdateActionPoint(7);
    // Spending again does not restart the timer: 200 of the 300 seconds are over, so 100 remain.
    // The 1000 seconds at full points did not count.
    EXPECT_EQ(points->GetRestRecoveryTimeLabel(), "01:40");
    Pass(101);
    EXPECT_EQ(points->NowActivePoints(), 8);

    // Asking for eight returns false and takes nothing, so seven more leave one.
    EXPECT_FALSE(points->UseActionPoint(8, ServerTime::UtcNow()));
    EXPECT_TRUE(points->UseActionPoint(7, ServerTime::UtcNow()));
    EXPECT_EQ(points->NowActivePoints(), 1);
    EXPECT_EQ(points->GetRestRecoveryTimeLabel(), "04:59");
}

TEST_F(ActionPointManagerTest, ThePhoneTellsWhenTheyAreFullAgain)
{
    Begin(10);
    Answer("POST ur/3/t/1", R"({"ur": {"id": 3}, "u": {"ap": 8}})");
    HttpClient::TrainingApi(3, 1).Subscribe(points, [] {});
    Play(1);
    EXPECT_TRUE(Sees("8"));
    // Two points are missing, which takes 2 * 300 seconds; the delay is in milliseconds.
    EXPECT_EQ(Notifications::Get().All().at(65535).delay, 600'000);
}
