/*
 * Checks when the HUD switches its far view of the field, the Panorama, on and off, and whether
 * the cameras of that view hold the whole field. Both tests take card 518, place its course and
 * start the playback shortly before block 3, which asks for the far view. After that the playback
 * moves the slugs, and the tests compare the block of the leader with what is seen.
 */
#include "race/presentation/RaceDistanceViewPresenter.h"

#include "engine/Templates.h"
#include "race/presentation/RaceCameraEnum.h"
#include "race/presentation/RaceScreenTest.h"

struct RaceDistanceViewPresenterTest : RaceScreenTest {};

TEST_F(RaceDistanceViewPresenterTest, TheFieldIsSeenFromAfarWhereTheCourseWantsIt)
{
    Hold(518);
    PlaceCourse();
    const auto block = CourseShapeModel::Get()->FindByBlockId(3);
    ASSERT_EQ(block->CameraPatternId(), static_cast<int>(RaceCameraEnum::OutSwitchCamera));
    const auto screen = Templates::Load("Prefabs/ForRaceScene/RaceUI/Hud")->Clone();
    const auto isShown = [&] { return screen->FindDescendant("Panorama")->IsActive(); };

    // TotalLength counts from the start to the end of a block, so this is 30 m before block 3. The
    // view must still be off half a second later and on after four more seconds.
    Run(CourseShapeModel::Get()->FindByBlockId(2)->TotalLength() - 30);
    Play(0.5);
    EXPECT_FALSE(isShown());
    Play(4);
    EXPECT_TRUE(isShown());
    Photograph("race/distance_view");
    // The view depends on the name of the current camera, too: it yields to the start camera and
    // returns with the follow camera, although the leader is still in the same block.
    cameras->CurrentCamera->Host()->SetName("StartCamera");
    Play(1);
    EXPECT_FALSE(isShown());
    cameras->CurrentCamera->Host()->SetName("FollowInCamera");
    Play(1);
    EXPECT_TRUE(isShown());
    // Skips the rest of the block, taking 15 m a second as the pace: 150 m to go would move the
    // time on by 10 s. The three seconds that follow cover what is left.
    replay->time += (block->TotalLength() - GameRacerModel::Get()->FindFirstRacer()->presentPosition.x) / 15;
    Play(3);
    EXPECT_FALSE(isShown());
}

// All slugs are in the picture, a little below its middle, two seconds after the leader has entered the straight.
TEST_F(RaceDistanceViewPresenterTest, EverybodyIsInThePicture)
{
    Hold(518);
    PlaceCourse();
    Templates::Load("Prefabs/ForRaceScene/Cameras/DistanceCameras")->Clone();
    const auto straight = CourseShapeModel::Get()->FindByBlockId(3);
    // The end of the block less its length is where it begins, so the leader starts 100 m ahead of
    // it.
    Run(straight->TotalLength() - straight->Length() - 100);
    while (GameRacerModel::Get()->FindFirstRacer()->CurrentBlockId < 3) Play(0.1);
    Play(2);
    for (int seconds = 2; GameRacerModel::Get()->FindFirstRacer()->CurrentBlockId == 3; ++seconds) {
        for (const char* name : {"DistanceViewInCamera", "DistanceViewOutCamera"}) {
            const auto camera = app.stage().Find(name)->Get<Camera>();
            for (const auto& racer : replay->Host()->Children()) {
                const Vector3 seen = camera->WorldToViewport(racer->WorldPosition());
                // A point behind the camera can also have x and y within the picture, hence the
                // test of z.
                EXPECT_TRUE(seen.z > 0 && seen.x > 0 && seen.x < 1 && seen.y > 0.4 && seen.y < 0.5)
                    << name << " after " << seconds << " s: " << seen.x << " " << seen.y;
            }
        }
        Play(1);
    }
}
