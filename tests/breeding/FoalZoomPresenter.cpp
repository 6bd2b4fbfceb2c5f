/*
 * Tries to move a foal of 60 - 36 = 24 months into a camp that racers 18 and 19 fill, then again
 * with one place free.
 */
#include "breeding/FoalZoomPresenter.h"

#include "racer/ZoomTest.h"
#include "ui/CommentaryManager.h"

struct FoalZoomPresenterTest : ZoomTest {
    FoalZoomPresenterTest()
    {
        Have<UserModel>(R"([{"id": 1, "gi": 1, "si": 1, "egt": 60}])");
        Have<UserRacerModel>(R"([{"id": 17, "n": "アサツユ", "cli": 10, "gsi": 1, "bgt": 36}, {"id": 18, "cli": 4}, {"id": 19, "cli": 4}])");
        CommonView::InstantiateRootObject("Prefabs/UI/Canvas - FoalZoom")->SetName("zoomui_17");
        Play(0.1);
    }
};

// The smallest camp has two places.
TEST_F(FoalZoomPresenterTest, AFullCampTakesNobody)
{
    Tap("StableButton");
    Touch();
    Tap("OK");
    EXPECT_FALSE(Sees("はい"));
    // With a place free the same button asks a question instead of merely refusing.
    UserRacerModel::Get()->DeleteById(19);
    Tap("StableButton");
    Touch();
    Tap("いいえ");
    Play(0.5);
    EXPECT_FALSE(CommentaryManager::Instance()->IsShowWindow());
    EXPECT_TRUE(Sees("StableButton"));
    // Covers both attempts: neither the full camp nor the declined question may reach the server.
    EXPECT_EQ(server.asked.size(), 0u);
}
