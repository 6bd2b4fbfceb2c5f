/*
 * Loads the title and checks that the opening story gives way to the start button, and that a game
 * which must be updated gets the button to the store instead. server.newestGame holds what the
 * server says about the newest version and is set before the title is loaded.
 */
#include "home/OpeningPresenter.h"

#include "engine/device/OnDevice.h"
#include "framework/AppDefine.h"
#include "support/GameTest.h"
#include "ui/WorldLoader.h"

struct OpeningPresenterTest : GameTest {
    // Loading the title can change this static value, as the third version below shows.
    ~OpeningPresenterTest() override { AppDefine::Environment = EnvironmentEnum::Production; }
};

TEST_F(OpeningPresenterTest, TheStoryLeadsToTheTitleByItselfOrByTheEnterKey)
{
    WorldLoader::Get().ExecuteLoadTitle();
    // The story gives way between 17 and 18 seconds after the start.
    Play(17);
    EXPECT_TRUE(Sees("何を見るのか…"));
    Play(1);
    EXPECT_TRUE(Sees("はじめる"));

    WorldLoader::Get().ExecuteLoadTitle();
    Play(2);
    EXPECT_FALSE(Sees("はじめる"));
    PressEnter();
    Play(1);
    EXPECT_TRUE(Sees("はじめる"));
}

TEST_F(OpeningPresenterTest, OnlyGamesThatAreTooOldMustBeUpdated)
{
    using enum EnvironmentEnum;
    // 46722 is newer than this game, 46721 is not, and only isForceUpdate turns a newer one into a
    // must. The environment becomes Review where serialVersion and pinned are both 46721, and
    // stays Production in the other two cases.
    const struct { std::string newest; bool isTooOld; EnvironmentEnum environment; } cases[] = {
        {R"({"id": 1, "serialVersion": 46722, "isForceUpdate": true, "pinned": 46721})", true, Production},
        {R"({"id": 1, "serialVersion": 46722, "isForceUpdate": false, "pinned": 0})", false, Production},
        {R"({"id": 1, "serialVersion": 46721, "isForceUpdate": true, "pinned": 46721})", false, Review},
    };
    for (const auto& [newest, isTooOld, environment] : cases) {
        server.newestGame = newest;
        WorldLoader::Get().ExecuteLoadTitle();
        Play(1);
        Touch();
        Play(1);
        EXPECT_EQ(Sees("ストアへ"), isTooOld) << newest;
        EXPECT_EQ(Sees("はじめる"), !isTooOld) << newest;
        EXPECT_EQ(AppDefine::Environment, environment) << newest;
    }
}
