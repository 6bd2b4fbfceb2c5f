/*
 * Checks the statistics drawn from a slug's race records: its jockeys ranked by rides, their wins
 * and losses, and the order of its races. The jockey counts depend on
 * GlobalValue::selectedRacerId, while the race list takes the slug's id as an argument.
 */
#include "data/UserRaceRecordModel.h"

#include "framework/state/GlobalValue.h"
#include "store/StoreTest.h"
#include "store/master/MasterJockeyModel.h"

struct UserRaceRecordModelTest : StoreTest {
    const std::shared_ptr<UserRaceRecordModel> table = UserRaceRecordModel::Get();

    // The selection is global and outlives the fixture, so it is put back to 0 for the tests that
    // follow.
    ~UserRaceRecordModelTest() override { GlobalValue::selectedRacerId = 0; }

    std::string TopJockeys() const
    {
        std::string jockeys;
        for (const auto& [jockeyId, count] : table->FindTopRideJockeyIDList())
            jockeys += std::to_string(jockeyId) + ":" + std::to_string(count) + " ";
        return jockeys;
    }
};

TEST_F(UserRaceRecordModelTest, RanksWhoHasRiddenTheSelectedSlug)
{
    Have<MasterJockeyModel>(R"([{"id": 2}, {"id": 1}])");
    Have<UserRaceRecordModel>(R"([
        {"id": 1, "uri": 3, "ji": 4, "ro": 1}, {"id": 2, "uri": 3, "ji": 7, "ro": 0},
        {"id": 3, "uri": 3, "ji": 4, "ro": 2}, {"id": 4, "uri": 8, "ji": 4, "ro": 1},
        {"id": 5, "uri": 3, "ji": 9, "ro": 1}, {"id": 6, "uri": 3, "ji": 7, "ro": 9}])");
    // No slug is selected and nothing matches, so the list falls back to jockey 1 with no rides.
    EXPECT_EQ(TopJockeys(), "1:0 ");
    GlobalValue::selectedRacerId = 3;
    // Jockeys 4 and 7 tie at two rides, and 7 comes first although 4 has the lower id and the
    // earlier record. Record 4 belongs to slug 8 and is left out.
    EXPECT_EQ(TopJockeys(), "7:2 4:2 9:1 ");
    EXPECT_EQ(table->FindRideCountByJockeyId(4), 2);
    EXPECT_EQ(table->FindWinOrLossCountByJockeyId(4, true), 1);
    // Any place but 1 is a loss, including 0.
    EXPECT_EQ(table->FindWinOrLossCountByJockeyId(7, false), 2);
}

TEST_F(UserRaceRecordModelTest, TheLastRaceComesFirst)
{
    Have<UserRaceRecordModel>(R"([{"id": 1, "uri": 3, "igt": 30}, {"id": 2, "uri": 3, "igt": 12},
                                  {"id": 3, "uri": 3, "igt": 30}, {"id": 4, "uri": 5, "igt": 40}])");
    std::string ids;
    for (const auto& record : table->FindAllByUserRacerId(3)) ids += std::to_string(record->Id()) + " ";
    // The highest igt leads, and records 1 and 3, equal at 30, keep their order.
    EXPECT_EQ(ids, "1 3 2 ");

    // One call takes away one record, so two of three stay. Record 4 then moves from slug 5 to
    // slug 3, and lookups for both must follow the change.
    table->DeleteByUserRacerId(3);
    EXPECT_EQ(table->FindAllByUserRacerId(3).size(), 2u);
    Have<UserRaceRecordModel>(R"([{"id": 4, "uri": 3}, {"id": 5, "uri": 3}])");
    EXPECT_EQ(table->FindAllByUserRacerId(3).size(), 4u);
    EXPECT_EQ(table->FindAllByUserRacerId(5).size(), 0u);
    table->DeleteById(4);
    EXPECT_EQ(table->FindAllByUserRacerId(3).size(), 3u);
}
