/*
 * Feeds one list of race cards to each filter and compares the ids that are left. Distance and
 * turns are not on the card itself but are reached through its racecourse and the place of that
 * course, so all three tables are loaded first.
 */
#include "store/master/ExMasterRaceCardModel.h"

#include "data/GameRaceCardModel.h"
#include "store/StoreTest.h"
#include "store/master/MasterRacecourseModel.h"

struct ExMasterRaceCardModelTest : StoreTest {};

TEST_F(ExMasterRaceCardModelTest, NarrowsTheChoiceDown)
{
    Have<MasterRacecoursePlaceModel>(R"([{"id": 1, "hasTightTurn": true}, {"id": 2, "hasTightTurn": false}])");
    Have<MasterRacecourseModel>(R"([{"id": 1, "racecoursePlaceId": 1, "distance": 1000},
        {"id": 2, "racecoursePlaceId": 2, "distance": 1200}, {"id": 3, "racecoursePlaceId": 2, "distance": 1700}])");
    // The ids run downwards so that the expected texts also show that a filter keeps the order of
    // its input.
    Have<MasterRaceCardModel>(R"([
        {"id": 4, "racecourseId": 1, "firstPrizeMoney": 500, "sexId": 2},
        {"id": 3, "racecourseId": 3, "firstPrizeMoney": 800, "raceGradeId": 3},
        {"id": 2, "racecourseId": 2, "firstPrizeMoney": 800},
        {"id": 1, "racecourseId": 1, "firstPrizeMoney": 100, "sexId": 1}])");
    // Cards 3 and 4 are already taken here through rci, which leaves 2 and 1 as not run.
    Have<GameRaceCardModel>(R"([{"id": 1, "rci": 3}, {"id": 2, "rci": 4}])");
    using namespace ExMasterRaceCardModel;
    const Cards all = MasterRaceCardModel::Get()->FindAll();
    // For the nearest outside 1300 to 1600, 1200 and 1700 both miss by 100 and tie, while 1000
    // misses by 300. FindAllByIsTightTurn keeps the places without a tight turn. An empty list
    // stays empty.
    const struct { const char* name; Cards left; std::string ids; } cases[] = {
        {"not run", FindAllByOtherRacerNotEntry(all), "2 1"},
        {"in distance", FindAllByInDistance(all, 1000, 1200), "4 2 1"},
        {"nearest", FindAllByOutDistance(all, 1300, 1600), "3 2"},
        {"shortest", FindAllByMinDistance(all), "4 1"},
        {"best paid", FindAllByMaxMoney(all), "3 2"},
        {"wide turns", FindAllByIsTightTurn(all), "3 2"},
        {"graded", FindAllByIsG1G2G3(all), "3"},
        {"for females", FindAllByFemale(all), "4"},
        {"first", {FindAllByMinId(all)}, "1"},
        {"of nothing", FindAllByMaxMoney({}), ""},
    };
    for (const auto& [name, left, ids] : cases) EXPECT_EQ(Ids(left), ids) << name;
}
