/*
 * Checks that the detail canvas sorts a racer's finishes by the direction of the course. Two races
 * with different months and places are shown for racer 3.
 */
#include "raceflow/RacerDetailCanvasPresenter.h"

#include "data/UserRaceRecordModel.h"
#include "raceflow/RaceEntryTest.h"
#include "ways/RaceView.h"

struct RacerDetailCanvasPresenterTest : RaceEntryTest {};

// The first race was clockwise, the second counterclockwise.
TEST_F(RacerDetailCanvasPresenterTest, EachFinishCountsWhereItWasRun)
{
    // Places 1 and 7 must land in the first and the last of the four counts. Record 3 belongs to
    // racer 4, so it must not be counted.
    Have<UserRaceRecordModel>(R"([{"id": 1, "uri": 3, "igt": 10, "uram": 30, "cli": 1, "rci": 303, "ji": 2, "ro": 1},
        {"id": 2, "uri": 3, "igt": 12, "uram": 32, "cli": 3, "rci": 505, "ji": 5, "ro": 7}, {"id": 3, "uri": 4, "ro": 1}])");
    RaceView::CreateRacerDetail(3, RaceRacerTypeEnum::PLAYER, true);
    Play(0.5);
    for (const char* seen : {"右回り : 01 00 00 00", "左回り : 00 00 00 01", "デビュー前", "3月", "5月", "7着"})
        EXPECT_TRUE(Sees(seen)) << seen;
}
