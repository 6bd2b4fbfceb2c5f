/*
 * Walks through the end of a contract: 次の月へ leads to the choice between the same size and another,
 * and a contract is first refused by the server, then accepted. Where the player stands is told by
 * the button to the other place: 合宿所へ is seen on the farm, 牧場へ in the camp. Hear and Say page
 * through the messages between the taps, and at the end the player's row is compared with the
 * reply.
 */
#include "care/FacilitiesContractPresenter.h"

#include "data/UserItemModel.h"
#include "data/UserModel.h"
#include "data/UserRacerModel.h"
#include "data/UserVirtualCurrencyModel.h"
#include "support/GameTest.h"
#include "ui/CommentaryManager.h"
#include "ways/WorldLevelManager.h"

// Both contracts have run out, and there are too few gems for the camp.
struct FacilitiesContractPresenterTest : GameTest {
    FacilitiesContractPresenterTest()
    {
        Have<UserModel>(R"([{"id": 1, "gs": 1, "egt": 64, "gi": 2, "si": 2, "gct": 3, "sct": 3, "ap": 8, "n": "ミドリ"}])");
        Have<UserItemModel>(R"([{"id": 1, "ii": 2, "igi": 2, "qty": 9000}])");
        Have<UserVirtualCurrencyModel>(R"({"id": 1, "p": 0, "f": 4})");
        Have<UserRacerModel>(R"([{"id": 1, "n": "サクラ", "cli": 12, "se": 2, "bgt": 0}, {"id": 2, "n": "コハル", "cli": 4, "bgt": 30, "se": 1},
                                 {"id": 3, "cli": 4, "bgt": 30, "se": 1}, {"id": 4, "cli": 4, "bgt": 30, "se": 1}])");
        Answer("GET u/d", R"({"uib": [], "u": {"id": 1}, "vc": {"id": 1, "p": 0, "f": 4}, "lb": {"cbi": 0, "tbi": 0}})");
        WorldLevelManager::Instance()->ExecuteLoadGarden();
        Hear(4);
    }

    // Plays for a while, then reads all messages of the advisor.
    void Hear(double seconds)
    {
        // Time must pass first, as the loop ends at once if no window is open yet.
        Play(seconds);
        while (CommentaryManager::Instance()->IsShowWindow()) Touch();
        Play(0.5);
    }
    void Say(const char* answer)
    {
        // Five touches at most, so an answer that does not come cannot hang the test.
        for (int pages = 0; pages < 5 && !Sees(answer); ++pages) Touch();
        Tap(answer);
    }
};

TEST_F(FacilitiesContractPresenterTest, TheFarmIsRentedAgain)
{
    Tap("次の月へ");
    Hear(1);
    Photograph("contract");
    Tap("今のまま つづける");
    Hear(1);
    Back();
    Tap("今のまま つづける");
    Hear(1);
    Photograph("renewal");
    Refuse("PUT u/g/2");
    Tap("更<space=-5>新");
    Tap("はい");
    Tap("OK");
    // The reply leaves 1000 of the 9000 gold, and its gct of 64 must be read as 60 months left.
    Answer("PUT u/g/2", R"({"u": {"id": 1, "gct": 64}, "ui": [{"id": 1, "qty": 1000}]})");
    Tap("更<space=-5>新");
    Tap("はい");
    Tap("OK");
    Hear(4);
    EXPECT_TRUE(Sees("合宿所へ"));
    EXPECT_EQ(UserModel::Player()->GrasslandMonthsLeft(), 60);
}

// The smallest camp costs nothing, but one of three racers has to leave before.
TEST_F(FacilitiesContractPresenterTest, WithoutGemsThereIsASmallerCamp)
{
    // Extends the farm's contract, so that just the camp's is left to settle.
    Have<UserModel>(R"({"id": 1, "gct": 64})");
    Tap("次の月へ");
    Hear(1);
    Tap("今のまま つづける");
    Hear(1);
    Tap("更<space=-5>新");
    // Four gems are too few, so this closes a message and no request has to be prepared.
    Tap("OK");
    Tap("もどる");
    Tap("ちがう ひろさに かえる");
    Tap("契<space=-5>約<space=-7>す<space=-15>る");
    Play(0.5);
    Photograph("crowded");
    Tap("OK");
    Tap("もどる");
    Tap("もどる");

    Tap("合宿所へ");
    Hear(4);
    Tap("2");
    Tap("詳細");
    Tap("引退");
    Say("はい");
    // Declines the life of a sire; the next はい then lets him go.
    Say("いいえ");
    Answer("PUT ur/2/r", "{}");
    Say("はい");
    Play(3);
    Say("OK");
    Hear(4);

    Tap("次の月へ");
    Hear(1);
    Tap("ちがう ひろさに かえる");
    // The gems stay at 4, since this camp is free.
    const std::string reply = R"({"u": {"id": 1, "si": 1, "sct": 64}, "vc": {"id": 1, "p": 0, "f": 4}})";
    Refuse("PUT u/s/1");
    Tap("契<space=-5>約<space=-7>す<space=-15>る");
    Tap("はい");
    Tap("OK");
    Answer("PUT u/s/1", reply);
    Tap("契<space=-5>約<space=-7>す<space=-15>る");
    Tap("はい");
    Tap("OK");
    Hear(4);
    EXPECT_TRUE(Sees("牧場へ"));
    EXPECT_EQ(UserModel::Player()->StableId(), 1);
}
