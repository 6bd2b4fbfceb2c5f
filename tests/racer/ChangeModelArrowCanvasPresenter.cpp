/*
 * Checks the two arrows that move the selection from slug to slug through garden and stable. The
 * fixture replaces both world loaders with functions that only note the world and the slug's id.
 * So a test can tell a step within a world, which moves the camera, from a step into the other
 * one, which calls a loader.
 */
#include "racer/ChangeModelArrowCanvasPresenter.h"

#include "racer/SlugWorlds.h"
#include "racer/ZoomTest.h"

struct ChangeModelArrowCanvasPresenterTest : ZoomTest {
    ChangeModelArrowCanvasPresenterTest()
    {
        SlugWorlds::LoadGarden = [this](const auto& slug) { loaded = "garden " + std::to_string(slug->Id()); };
        SlugWorlds::LoadStable = [this](const auto& slug) { loaded = "stable " + std::to_string(slug->Id()); };
        Have<UserModel>(R"([{"id": 1, "gi": 1, "si": 1}])");
        CommonView::Instantiate("Prefabs/Racer/SwitchArrows");
    }
    // The loaders are static and their lambdas hold this, so they must not outlive the fixture.
    ~ChangeModelArrowCanvasPresenterTest() override { SlugWorlds::LoadGarden = SlugWorlds::LoadStable = nullptr; }

    std::string loaded;
};

// The small garden has places for two foals, left of the broodmare's; the small stable's second place is the left one.
TEST_F(ChangeModelArrowCanvasPresenterTest, TheyLeadRoundThroughBothWorlds)
{
    // To the right the round goes 2, 1, 4, 3 and back to 2. Slugs 5 and 6 are not part of it.
    Have<UserRacerModel>(R"([{"id": 1, "cli": 12}, {"id": 2, "cli": 10}, {"id": 3, "cli": 5}, {"id": 4, "cli": 5},
                             {"id": 5, "cli": 5}, {"id": 6, "cli": 14}])");
    // A step either names a world or moves the camera once: from 2 to 1 nothing is loaded, from 1
    // to 4 "stable 4" is loaded and the camera stays.
    const struct { int from; const char* arrow; int to; std::string loaded; int moves; } cases[] = {
        {2, "RightButton", 1, "", 1},         {1, "RightButton", 4, "stable 4", 0}, {4, "RightButton", 3, "", 1},
        {3, "RightButton", 2, "garden 2", 0}, {2, "LeftButton", 3, "stable 3", 0},  {4, "LeftButton", 1, "garden 1", 0},
        {5, "LeftButton", 5, "", 0},  // has no place, so it has no neighbours
    };
    for (const auto& [from, arrow, to, world, moves] : cases) {
        GlobalValue::selectedRacerId = from;
        loaded = "";
        camera->moves = 0;
        Tap(arrow);
        EXPECT_EQ(GlobalValue::selectedRacerId, to) << from << arrow;
        EXPECT_EQ(loaded, world) << from << arrow;
        EXPECT_EQ(camera->moves, moves) << from << arrow;
    }
}

TEST_F(ChangeModelArrowCanvasPresenterTest, AloneItIsItsOwnNeighbour)
{
    Have<UserRacerModel>(R"([{"id": 17, "cli": 5}])");
    Tap("LeftButton");
    EXPECT_EQ(GlobalValue::selectedRacerId, 17);
    // Slug 17 has a place, so the camera moves even though the selection stays the same. For slug
    // 5 above, which has no place, it does not.
    EXPECT_EQ(camera->moves, 1);
}
