#include "care/FacilitiesContractPresenter.h"

#include "data/UserItemModel.h"
#include "data/UserModel.h"
#include "data/UserRacerModel.h"
#include "data/UserVirtualCurrencyModel.h"
#include "home/WorldLevelManager.h"
#include "support/GameTest.h"
#include "ui/CommentaryManager.h"

// Both contracts have run out.
struct FacilitiesContractPresenterTest : GameTest {
    FacilitiesContractPresenterTest()
    {
        Have<UserModel>(R"([{"id": 1, "gs": 1, "egt": 64, "gi": 2, "si": 2, "gct": 3, "sct": 3, "ap": 8, "n": "ミドリ"}])");
        Have<UserItemModel>(R"([{"id": 1, "ii": 2, "igi": 2, "qty": 9000}])");
        Have<UserVirtualCurrencyModel>(R"({"id": 1, "p": 0, "f": 4})");
        Have<UserRacerModel>(R"([{"id": 1, "n": "サクラ", "cli": 12, "se": 2, "bgt": 0}, {"id": 2, "n": "コハル", "cli": 4, "bgt": 30}])");
        WorldLevelManager::Instance()->ExecuteLoadGarden(nullptr, true, true, true, false);
        Rest(4);
    }

    void Rest(double seconds)
    {
        Play(seconds);
        for (int pages = 0; pages < 20 && CommentaryManager::Instance()->IsShowWindow(); ++pages) Touch();
        Play(0.5);
    }
};

TEST_F(FacilitiesContractPresenterTest, BothAreSignedAgain)
{
    Tap("次の月へ");
    Rest(1);
    Photograph("contract 1");
    Tap("今のまま つづける");
    Rest(1);
    Photograph("contract 2");
    Refuse("PUT u/g/2");
    Tap("更<space=-5>新");
    Play(0.5);
    Photograph("contract 3");
    Tap("はい");
    Tap("OK");
    Answer("PUT u/g/2", R"({"u": {"id": 1, "gct": 64}, "ui": [{"id": 1, "qty": 1000}]})");
    Tap("更<space=-5>新");
    Tap("はい");
    Tap("OK");
    Rest(4);

    // The camp costs more than there is. The smallest is free, and there is room for the one who lives there.
    Tap("次の月へ");
    Rest(1);
    Tap("今のまま つづける");
    Rest(1);
    Tap("更<space=-5>新");
    Tap("OK");
    Back();
    Tap("ちがう ひろさに かえる");
    Play(1);
    Photograph("contract 4");
    Answer("PUT u/s/1", R"({"u": {"id": 1, "si": 1, "sct": 64}, "vc": {"id": 1, "p": 0, "f": 4}})");
    Tap("契<space=-5>約<space=-7>す<space=-15>る");
    Tap("はい");
    Tap("OK");
    Rest(4);
    EXPECT_EQ(UserModel::Player()->StableId(), 1);
    EXPECT_TRUE(Sees("牧場へ"));
}
