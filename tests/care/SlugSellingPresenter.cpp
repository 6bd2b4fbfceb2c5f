/*
 * Sells a foal from its detail view: first the server fails, then the player says no, and at last
 * the sale succeeds, without opening the view anew in between. The constructor loads the farm and
 * reads its messages first, so that none lies over the view.
 */
#include "care/SlugSellingPresenter.h"

#include "data/UserModel.h"
#include "data/UserRacerModel.h"
#include "support/GameTest.h"
#include "ui/CommentaryManager.h"
#include "ways/WorldLevelManager.h"

struct SlugSellingPresenterTest : GameTest {
    SlugSellingPresenterTest()
    {
        Have<UserModel>(R"([{"id": 1, "gs": 1, "egt": 28, "gi": 2, "si": 1, "gct": 20, "sct": 20, "ap": 8}])");
        Have<UserRacerModel>(R"([{"id": 1, "n": "コハル", "cli": 10, "se": 2, "bgt": 26, "ci1": 3, "ci2": 3}, {"id": 2, "cli": 4}])");
        WorldLevelManager::Instance()->ExecuteLoadGarden();
        Play(4);
        while (CommentaryManager::Instance()->IsShowWindow()) Touch();
    }

    // Reads the advisor's message to its last page, and taps the answer.
    void Hear(const char* answer)
    {
        // Five touches at most, so an answer that does not come cannot hang the test.
        for (int pages = 0; pages < 5 && !Sees(answer); ++pages) Touch();
        Tap(answer);
    }
};

TEST_F(SlugSellingPresenterTest, AFoalIsSold)
{
    MainView::CreateFoalDetail(1, RaceRacerTypeEnum::PLAYER);
    Refuse("POST ur/s");
    Tap("売却");
    Hear("はい");
    Tap("OK");
    Tap("売却");
    Hear("いいえ");
    // Prepared after the player's no, which sends no request.
    Answer("POST ur/s", R"({"ur": [{"id": 1}], "ui": []})");
    Tap("売却");
    Hear("はい");
    Play(4);
    Photograph("sold foal");
    // The foal must still be seen during the farewell, though the reply has already named it.
    EXPECT_TRUE(Sees("FoalSlug"));
    Hear("OK");
    Play(4);
    EXPECT_TRUE(Sees("合宿所へ"));
}
