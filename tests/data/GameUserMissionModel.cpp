/*
 * Checks the life of a mission from opened through cleared to received, and the weekly race
 * mission that opens again. The status rows are built from the master missions, and clearing also
 * looks at the table of completed missions, so the tests fill these tables before they call
 * Initalize. Clearing saves at once but must not fail when saving does.
 */
#include "data/GameUserMissionModel.h"

#include "data/UserCompletedMissionModel.h"
#include "data/UserModel.h"
#include "data/UserWeeklyMissionModel.h"
#include "store/StoreTest.h"
#include "store/master/MasterMissionModel.h"

namespace {
struct GameUserMissionModelTest : StoreTest {
    std::shared_ptr<GameUserMissionModel> missions = GameUserMissionModel::Get();

    // Writes the missions in table order, each as its id followed by the name of its status.
    std::string Statuses() const
    {
        std::string statuses;
        for (const auto& mission : missions->FindAll())
            statuses += std::to_string(mission->MissionId()) + std::string(NameOf(mission->MissionStatusType())) + " ";
        return statuses;
    }
};
}

TEST_F(GameUserMissionModelTest, OpensWhatIsNewAndClearsItOnce)
{
    Have<MasterMissionModel>(R"([{"id": 5}, {"id": 6}, {"id": 7}, {"id": 8}, {"id": 9}])");
    Have<GameUserMissionModel>(
        R"([{"id": 5, "missionStatus": 3}, {"id": 6, "missionStatus": 2}, {"id": 7, "missionStatus": 1}])");
    Have<UserCompletedMissionModel>(R"([{"id": 1, "mi": 8, "rr": true}, {"id": 2, "mi": 9, "rr": false}])");
    // Adds an opened row for missions 8 and 9, which have none, and leaves the status of the
    // others alone.
    missions->Initalize();
    EXPECT_EQ(Statuses(), "5Received 6Cleared 7Opened 8Opened 9Opened ");

    // Only an opened mission can become cleared, so 5 and 6 keep their status. Mission 9 is
    // completed too, but its reward is not received, so it still clears. Mission 10 has no row and
    // is passed over.
    for (int id = 5; id <= 10; ++id) missions->ClearMission(static_cast<MissionEnum>(id));
    EXPECT_EQ(Statuses(), "5Received 6Cleared 7Cleared 8Opened 9Cleared ");  // 8 is completed, and its reward received
    missions->Load();
    EXPECT_EQ(Statuses(), "5Received 6Cleared 7Cleared 8Opened 9Cleared ");
}

// A mission may be cleared in the middle of a race, a birth or a sale, which must go on.
TEST_F(GameUserMissionModelTest, AFullDiskStopsNobodyWhoClearsOne)
{
    Have<GameUserMissionModel>(R"([{"id": 5, "missionStatus": 1}])");
    Files::MakeFolder(home);
    // A plain file stands where a folder is needed, so saving fails while the status in memory
    // still changes.
    Files::Write(home + "/EFKAFOE12pokeDDfie", "not a folder");
    EXPECT_NO_THROW(missions->ClearMission(static_cast<MissionEnum>(5)));
    EXPECT_EQ(Statuses(), "5Cleared ");
}

TEST_F(GameUserMissionModelTest, ANewWeekOpensItsMissionAgain)
{
    Have<MasterMissionModel>(R"([{"id": 70, "missionGroupId": 4, "enable": true},
                                 {"id": 67, "missionGroupId": 4, "enable": true}])");
    missions->Initalize();
    // Both missions are in group 4, and 67 is chosen although 70 comes first in the list.
    EXPECT_EQ(missions->FindThisWeekRace()->MissionId(), 67);
    Have<UserCompletedMissionModel>(R"([{"id": 1, "mi": 67, "rr": true}, {"id": 2, "mi": 70, "rr": true}])");
    // With both completed there is no race left for this week.
    EXPECT_FALSE(missions->FindThisWeekRace());

    // A completed mission stays hidden whatever its status, so its completion has to be removed
    // for it to be found again.
    UserCompletedMissionModel::Get()->RemoveByMissionId(67);
    missions->UpdateMissionStatus(67, MissionStatusEnum::Opened);
    EXPECT_EQ(missions->FindThisWeekRace()->MissionStatusType(), MissionStatusEnum::Opened);
}

TEST_F(GameUserMissionModelTest, AWeekBeginsWithTheFirstLogInAfterIt)
{
    Have<UserWeeklyMissionModel>(R"({"id": 1, "mi": 67, "mw": "2017-03-06 00:00:00"})");
    const auto week = UserWeeklyMissionModel::Get()->First();
    // No user is stored yet, and that must not count as a login last week.
    EXPECT_FALSE(week->IsLastLoginLastWeek());
    // The week starts at mw, and a login at that very second still belongs to the week before. One
    // second later it is in the new week.
    for (const auto& [login, isLastWeek] : std::map<std::string, bool>{
             {"2017-03-05 23:59:59", true}, {"2017-03-06 00:00:00", true}, {"2017-03-06 00:00:01", false}}) {
        UserModel::Get()->UpdateAndAdd(ValueMap{{"id", 1}, {"llt", login}});
        EXPECT_EQ(week->IsLastLoginLastWeek(), isLastWeek) << login;
    }
}
