#include "home/TitleLanding.h"

#include "data/UserModel.h"
#include "data/UserRacerModel.h"
#include "framework/GlobalValue.h"
#include "home/WorldLevelManager.h"
#include "support/GameTest.h"

struct TitleLandingTest : GameTest {
    ~TitleLandingTest() override { GlobalValue::selectedRacerId = 0; }
};

TEST_F(TitleLandingTest, ThePlayerGoesOnWhereHeHasLeft)
{
    const std::string racer = R"({"id": 1, "cli": 2, "n": "サクラ"})", second = R"({"id": 2, "cli": 2})",
                      third = R"({"id": 3, "cli": 2})", hungry = R"({"id": 2, "cli": 2, "ihg": true})";
    using enum CurrentSceneEnum;
    const struct { int state; std::string slugs; CurrentSceneEnum world; const char* seen; } cases[] = {
        {9, "", Other, "Canvas - TutorialSelectFoalSlug"},
        {10, racer, HomeGarden, "Canvas - TutorialSubmitFirstRacerName"},
        {1, racer, HomeGarden, "Canvas - Garden"},
        {7, racer, HomeGarden, "Canvas - Garden"},  // a state of a later release
        {103, racer, Other, "SubtitleOpeningText"},
        {1, racer + "," + hungry, HomeTrainingRoom, "Canvas - Feed"},
        {1, racer + "," + second, HomeGarden, "Canvas - Garden"},
        {1, racer + "," + second + "," + third, HomeTrainingRoom, "Canvas - OverRetireRacer"},
    };
    for (const auto& [state, slugs, world, seen] : cases) {
        UserRacerModel::Get()->DeleteAll();
        Have<UserRacerModel>("[" + slugs + "]");
        Have<UserModel>(R"([{"id": 1, "gi": 1, "si": 1, "egt": 3, "gs": )" + std::to_string(state) + "}]");
        TitleLanding::ExecuteLogin();
        Play(4);
        EXPECT_TRUE(Sees(seen)) << state << slugs;
        if (world != Other) EXPECT_EQ(WorldLevelManager::Instance()->CurrentSceneEnum(), world) << state << slugs;
    }
    EXPECT_EQ(GlobalValue::selectedRacerId, 2);
}
