/*
 * Taps the arrows that lead from one slug to the next and checks the new selection, the moves of
 * the camera and the world that is shown. The constructor puts the arrows on the stage, and
 * ZoomTest supplies the camera that counts its moves.
 */
#include "home/ChangeModelArrowCanvasPresenter.h"

#include "racer/ZoomTest.h"
#include "ui/LevelManager2.h"
#include "ui/WorldLoader.h"

struct ChangeModelArrowCanvasPresenterTest : ZoomTest {
    ChangeModelArrowCanvasPresenterTest()
    {
        Have<UserModel>(R"([{"id": 1, "gi": 1, "si": 1}])");
        CommonView::Instantiate("Prefabs/Racer/SwitchArrows");
    }
};

// The small garden has its foals left of its broodmare; the small stable's second place is the left one.
TEST_F(ChangeModelArrowCanvasPresenterTest, TheyLeadRoundThroughBothWorlds)
{
    // From left to right the ring is 2 and 1 in the garden, 4 and 3 in the stable, then 2 again. 6
    // is not part of it.
    Have<UserRacerModel>(R"([{"id": 1, "cli": 12}, {"id": 2, "cli": 10}, {"id": 3, "cli": 5}, {"id": 4, "cli": 5},
                             {"id": 5, "cli": 5}, {"id": 6, "cli": 14}])");
    const struct { int from; const char* arrow; int to; } neighbours[] = {
        {2, "RightButton", 1}, {4, "RightButton", 3}, {5, "LeftButton", 5}};  // 5 has no place, so it has no neighbours
    for (const auto& [from, arrow, to] : neighbours) {
        GlobalValue::selectedRacerId = from;
        Tap(arrow);
        EXPECT_EQ(GlobalValue::selectedRacerId, to) << from << arrow;
    }
    // The ways from 2 to 1 and from 4 to 3 move the camera; 5, which stays selected, does not.
    EXPECT_EQ(camera->moves, 2);

    using enum CurrentSceneEnum;
    // The worlds alternate, so each case starts where the one before it ended and its tap has to
    // load the other world.
    const struct { int from; const char* arrow; int to; CurrentSceneEnum world; } ways[] = {
        {1, "RightButton", 4, HomeTrainingRoom}, {3, "RightButton", 2, HomeGarden},
        {2, "LeftButton", 3, HomeTrainingRoom},  {4, "LeftButton", 1, HomeGarden}};
    for (const auto& [from, arrow, to, world] : ways) {
        GlobalValue::selectedRacerId = from;
        Tap(arrow);
        Play(2);
        EXPECT_EQ(GlobalValue::selectedRacerId, to) << from << arrow;
        EXPECT_EQ(WorldLoader::Get().CurrentSceneEnum(), world) << from << arrow;
        LevelManager2::Instance()->ClearAllUI();
        CommonView::Instantiate("Prefabs/Racer/SwitchArrows");
        Play(0.1);
    }
}

TEST_F(ChangeModelArrowCanvasPresenterTest, AloneItIsItsOwnNeighbour)
{
    Have<UserRacerModel>(R"([{"id": 17, "cli": 5}])");
    Tap("LeftButton");
    EXPECT_EQ(GlobalValue::selectedRacerId, 17);
    // Unlike 5 above, this slug has a place, so the camera moves although the selection stays.
    EXPECT_EQ(camera->moves, 1);
}
