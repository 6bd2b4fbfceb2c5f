#include "race/presentation/RaceDistanceViewPresenter.h"

#include "engine/Templates.h"
#include "framework/RaceCameraEnum.h"
#include "race/presentation/RaceScreenTest.h"

struct RaceDistanceViewPresenterTest : RaceScreenTest {};

TEST_F(RaceDistanceViewPresenterTest, TheFieldIsSeenFromAfarWhereTheCourseWantsIt)
{
    Object::Make("DistanceViewOutCamera")->Add<Camera>();
    Hold(518);
    const auto block = CourseShapeModel::Get()->FindByBlockId(3);
    ASSERT_EQ(block->CameraPatternId(), static_cast<int>(RaceCameraEnum::OutSwitchCamera));
    const auto screen = Templates::Load("Prefabs/UI/Canvas - Race")->Clone();
    const auto isShown = [&] { return screen->FindDescendant("Panorama")->IsActive(); };

    Run(CourseShapeModel::Get()->FindByBlockId(2)->TotalLength() - 30);
    Play(0.5);
    EXPECT_FALSE(isShown());
    Play(4);
    EXPECT_TRUE(isShown());
    cameras->CurrentCamera->Host()->SetName("StartCamera");
    Play(1);
    EXPECT_FALSE(isShown());
    cameras->CurrentCamera->Host()->SetName("FollowInCamera");
    Play(1);
    EXPECT_TRUE(isShown());
    replay->time += (block->TotalLength() - GameRacerModel::Get()->FindFirstRacer()->presentPosition.x) / 15;
    Play(3);
    EXPECT_FALSE(isShown());
}
