/*
 * Follows a local notification through its life: scheduled, replaced, cancelled while the game has
 * the focus, and scheduled again when it loses it.
 */
#include "framework/AppManager.h"

#include "engine/device/Notifications.h"
#include "framework/DrevaltLocalNotification.h"
#include "support/AppTest.h"

struct AppManagerTest : AppTest {
    // The function refers to a local variable of the test, which is gone by now.
    ~AppManagerTest() override { AppManager::SecondsToFullActionPoints = nullptr; }
    static std::size_t Waiting() { return Notifications::Get().All().size(); }
};

TEST_F(AppManagerTest, NotificationsAreCancelledWhileTheGameIsUsed)
{
    const auto notices = DrevaltLocalNotification::Instance();
    notices->ScheduleNotification(3600, "full", 65535);
    EXPECT_EQ(Waiting(), 0u);  // the player's setting is not known yet

    notices->SetNotificationsEnabled(true);
    notices->ScheduleNotification(3600, "full", 65535);
    notices->ScheduleNotification(1800.5, "full", 65535);
    notices->ScheduleNotification(0, "now", 7);
    // The same id replaces the earlier notice, and a delay of 0 schedules none. What is left is
    // 1800.5 seconds, kept as 1,800,500 milliseconds.
    ASSERT_EQ(Waiting(), 1u);
    EXPECT_EQ(Notifications::Get().All().at(65535).delay, 1'800'500);
    EXPECT_EQ(Notifications::Get().All().at(65535).title, "どればると");

    int seconds = 2;
    AppManager::SecondsToFullActionPoints = [&] { return seconds; };
    // The first call creates the manager, which from then on cancels notices while the game is in
    // use.
    AppManager::Instance();
    Play(0.1);
    EXPECT_EQ(Waiting(), 0u);
    notices->ScheduleNotification(2, "full", 65535);
    app.SetFocus(false);
    EXPECT_EQ(Waiting(), 1u);
    app.SetFocus(true);
    EXPECT_EQ(Waiting(), 0u);

    for (const int left : {1, 0}) {  // a reply may have scheduled it again in the last second
        notices->ScheduleNotification(2, "full", 65535);
        seconds = left;
        Play(0.1);
        EXPECT_EQ(Waiting(), 0u) << left;
    }
}
