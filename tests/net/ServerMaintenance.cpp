/*
 * Checks how a maintenance notice in JSON becomes text for the player: title and message on a line
 * each, then the times as far as they are known.
 */
#include "net/ServerMaintenance.h"

#include "engine/Json.h"
#include "store/StoredRow.h"
#include "support/AppTest.h"

struct ServerMaintenanceTest : AppTest {
    static std::string Tell(const std::string& times)
    {
        // The times go inside the object after the message, so they must be empty or begin with a
        // comma.
        const std::string notice = R"({"title": "お休み", "message": "掃除です。")" + times + "}";
        return ServerMaintenance::ToString(JsonClass(*Json::Read(notice)));
    }
};

TEST_F(ServerMaintenanceTest, TellsWhatIsKnownOfTheTimes)
{
    const std::string words = "お休み\n掃除です。";
    EXPECT_EQ(Tell(""), words);
    // Null and an empty text count as no time at all.
    EXPECT_EQ(Tell(R"(, "scheduled_start_at": null, "scheduled_end_at": "")"), words);
    EXPECT_EQ(Tell(R"(, "scheduled_start_at": "2026-05-01 09:05:00")"),
              words + "\n開始時刻:2026年5月1日 9時05分\n終了時刻未定");
    // A time with a time zone is converted to that of the player.
    EXPECT_EQ(Tell(R"(, "scheduled_start_at": "2026-05-01T09:05:00+09:00",
                        "scheduled_end_at": "2026-05-01T20:00:00Z")"),
              words + "\n開始時刻:2026年5月1日 9時05分\n終了時刻:2026年5月2日 5時00分");
    // What cannot be read as a time is shown as it stands, and an end alone brings no line about
    // the start.
    EXPECT_EQ(Tell(R"(, "scheduled_end_at": "夕方")"), words + "\n終了時刻:夕方");
    EXPECT_THROW(ServerMaintenance::ToString(JsonClass(ValueMap{{"title", "お休み"}})), ValueError);
}
