/*
 * Ends a year and says farewell to the slugs that the server retires. The reply to POST u/m lists
 * them in rtr; the farewell is paged through to its OK, the farm opens again, and their rows must
 * be gone.
 */
#include "care/SlugRetirePresenter.h"

#include "data/UserModel.h"
#include "data/UserRacerModel.h"
#include "support/GameTest.h"
#include "ui/CommentaryManager.h"
#include "ways/WorldLevelManager.h"

struct SlugRetirePresenterTest : GameTest {};

TEST_F(SlugRetirePresenterTest, WhoIsTooOldLeavesWithTheYear)
{
    Have<UserModel>(R"([{"id": 1, "gs": 1, "egt": 35, "gi": 2, "si": 1, "gct": 20, "sct": 20, "ap": 8}])");
    Have<UserRacerModel>(R"([{"id": 1, "n": "サクラ", "cli": 12, "se": 2, "bgt": -98, "ci1": 3, "ci2": 3, "eyi": 5, "ebi": 2, "ni": 1, "mi": 1},
                             {"id": 2, "n": "ゴロウ", "cli": 14, "bgt": -86}, {"id": 3, "cli": 4, "bgt": 0}])");
    WorldLevelManager::Instance()->ExecuteLoadGarden();
    Play(4);
    while (CommentaryManager::Instance()->IsShowWindow()) Touch();
    // The month goes from 35 to 36, and the broodmare and the sire leave. The racer is not in the
    // list and is the one row left.
    Answer("POST u/m", R"({"u": {"id": 1, "egt": 36}, "ur": [], "urw": [], "rtr": [{"id": 1}, {"id": 2}]})");
    Tap("次の月へ");
    Play(4);
    EXPECT_TRUE(Sees("おつかれさま"));
    Photograph("too old");
    while (!Sees("OK")) Touch();
    Tap("OK");
    Play(4);
    EXPECT_TRUE(Sees("合宿所へ"));
    EXPECT_EQ(UserRacerModel::Get()->FindAll().size(), 1u);
}
