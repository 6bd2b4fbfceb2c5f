/*
 * Looks up the courses of a place and the blocks of a course, and checks both the filter and the
 * order.
 */
#include "store/master/MasterRacecourseModel.h"

#include "store/StoreTest.h"
#include "store/master/MasterRacecourseInfoModel.h"

struct MasterRacecourseModelTest : StoreTest {};

TEST_F(MasterRacecourseModelTest, TheCoursesOfAPlaceByLength)
{
    Have<MasterRacecourseModel>(R"([
        {"id": 1, "racecoursePlaceId": 7, "distance": 1600}, {"id": 2, "racecoursePlaceId": 7, "distance": 1200},
        {"id": 3, "racecoursePlaceId": 8, "distance": 1400}, {"id": 4, "racecoursePlaceId": 7, "distance": 1600}])");
    // Sorted by distance; 1 and 4 tie at 1600 and keep their order.
    EXPECT_EQ(Ids(MasterRacecourseModel::Get()->FindAllByRacecoursePlaceId(7)), "2 1 4");
    // Of the two courses with this length the first is returned.
    EXPECT_EQ(MasterRacecourseModel::Get()->FindByRacecoursePlaceIdAndDistance(7, 1600)->Id(), 1);
    // A length of 1400 exists, but at place 8.
    EXPECT_FALSE(MasterRacecourseModel::Get()->FindByRacecoursePlaceIdAndDistance(7, 1400));
}

TEST_F(MasterRacecourseModelTest, TheBlocksOfACourseInRunningOrder)
{
    Have<MasterRacecourseInfoModel>(R"([
        {"id": 1, "racecourseId": 5, "blockNumber": 3}, {"id": 2, "racecourseId": 5, "blockNumber": 1},
        {"id": 3, "racecourseId": 6, "blockNumber": 2}, {"id": 4, "racecourseId": 5, "blockNumber": 2}])");
    // Block numbers 1, 2 and 3 belong to rows 2, 4 and 1.
    EXPECT_EQ(Ids(MasterRacecourseInfoModel::Get()->FindAllByRacecourseTypeId(5)), "2 4 1");
}
