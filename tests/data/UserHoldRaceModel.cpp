/*
 * Checks how a held race is read from the JSON text that its row keeps in one field. Hold writes
 * that text to row 1 and returns the row, whose methods then parse it and look up racers, the race
 * card and the racecourse blocks in other tables. A part that can't be read or found yields an
 * empty result instead of an error.
 */
#include "data/UserHoldRaceModel.h"

#include "data/UserRacerModel.h"
#include "store/StoreTest.h"
#include "store/master/MasterRaceCardModel.h"
#include "store/master/MasterRacecourseInfoModel.h"

namespace {
struct UserHoldRaceModelTest : StoreTest {
    static Row<UserHoldRaceEntity> Hold(const std::string& state)
    {
        UserHoldRaceModel::Get()->UpdateAndAdd(ValueMap{{"id", 1}, {"tsi", state}});
        return UserHoldRaceModel::Get()->First();
    }
};
}

TEST_F(UserHoldRaceModelTest, ReadsTheStateThatTheServerKeeps)
{
    Have<MasterRaceCardModel>(R"([{"id": 12, "racecourseId": 5}])");
    Have<MasterRacecourseInfoModel>(R"([{"id": 1, "racecourseId": 5, "blockNumber": 2},
                                        {"id": 2, "racecourseId": 5, "blockNumber": 1}])");
    Have<UserRacerModel>(R"([{"id": 3}, {"id": 4}])");
    // Ids may be numbers or strings. Two entries have "h", and the first of them, racer 4, is the
    // player's. Card 12 leads to racecourse 5, whose blocks come in blockNumber order, hence 2
    // before 1.
    const auto race = Hold(R"({"jr": [{"ri": 3, "rt": "pc"}, {"ri": "4", "rt": "h"}, {"ri": 3, "rt": "h"}],
                               "rc4": "12", "rcp1": 2, "rwp": 3})");
    EXPECT_EQ(race->JoinedRacerList().size(), 3u);
    EXPECT_EQ(race->PlayerRacer()->Id(), 4);
    EXPECT_EQ(race->MasterRaceCard()->Id(), 12);
    EXPECT_EQ(Ids(race->MasterRacecourseInfoList()), "2 1");
    EXPECT_EQ(race->RaceCourseConditionType(), RaceCourseConditionEnum::Good);
    EXPECT_EQ(race->RaceCourseWeatherType(), RacecourseWeatherEnum::Rainy);
}

TEST_F(UserHoldRaceModelTest, AnIncompleteStateGivesNothing)
{
    // Card 12 exists, so 12.5 must fail as an id and not be cut down to it. In the last state
    // racer 9 has the right mark but no row.
    Have<MasterRaceCardModel>(R"([{"id": 12}])");
    for (const char* state :
         {"", "{", "[]", "{}", R"({"jr": 3, "rc4": 12.5})", R"({"jr": [1, {}, {"rt": "h", "ri": 9}]})"}) {
        const auto race = Hold(state);
        EXPECT_FALSE(race->PlayerRacer()) << state;
        EXPECT_FALSE(race->MasterRaceCard()) << state;
        EXPECT_TRUE(race->MasterRacecourseInfoList().empty()) << state;
        EXPECT_EQ(static_cast<int>(race->RaceCourseWeatherType()), 0) << state;
    }
}
