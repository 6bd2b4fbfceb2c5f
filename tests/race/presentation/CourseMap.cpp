#include "race/presentation/CourseMap.h"

#include "data/CourseShapeModel.h"
#include "engine/draw/FramePainter.h"
#include "store/master/MasterRaceCardModel.h"
#include "store/master/MasterRacecourseInfoModel.h"
#include "support/GameTest.h"

struct CourseMapTest : GameTest {
    // Opens a screen with the map of that race's course, and closes it.
    std::shared_ptr<const Bitmap> LookAt(int raceCardId)
    {
        const auto card = MasterRaceCardModel::Get()->FindById(raceCardId);
        CourseShapeModel::Get()->InitializeCourseShape(
            MasterRacecourseInfoModel::Get()->FindAllByRacecourseTypeId(card->RacecourseId()));
        const auto page = Object::Make("Page");
        const auto course = page->Add<CourseWay>();
        course->LayOut(*card);
        FramePainter painter(drawings, {0, 0, 640, 400}, 1);
        course->Paint(painter, {100, 100, 300, 200});
        page->DestroyNow();
        return painter.TakeStamps().at(0).bitmap;
    }

    Drawings drawings;
};

// Otherwise each opened screen would keep another copy in memory.
TEST_F(CourseMapTest, ACourseIsPaintedOnceHoweverOftenThePlayerLooksAtIt)
{
    constexpr int kDerby = 518, kSprint = 946;
    const auto derby = LookAt(kDerby);
    EXPECT_NE(LookAt(kSprint), derby);
    EXPECT_EQ(LookAt(kDerby), derby);
}
