/*
 * Plays the home scene and checks when its news appears: the card of a new month, the log-in
 * bonuses and the farmer's tip. The tests put the rows in place, load the garden, let time pass
 * and look at the stage.
 */
#include "home/HomeScenePresenter.h"

#include "data/UserAccountModel.h"
#include "data/UserModel.h"
#include "data/UserRacerModel.h"
#include "home/NextMonthPresenter.h"
#include "support/GameTest.h"
#include "ui/CommentaryManager.h"
#include "ways/MainView.h"
#include "ways/WorldLevelManager.h"

struct HomeScenePresenterTest : GameTest {
    HomeScenePresenterTest()
    {
        Have<UserModel>(R"([{"id": 1, "gs": 1, "egt": 0, "gi": 2, "si": 1, "gct": 0, "sct": 0, "ap": 8}])");
        Have<UserRacerModel>(R"([{"id": 1, "n": "サクラ", "cli": 12, "se": 2, "bgt": -48, "ci1": 4, "ci2": 4}])");
    }
    // Counts on the whole stage, so a second card on top of the first would be noticed.
    static std::size_t CountCards() { return App::Current().stage().FindComponents<NextMonthPresenter>().size(); }
};

// Two months may pass before the player is back at home.
TEST_F(HomeScenePresenterTest, AMonthIsGreetedOnce)
{
    WorldLevelManager::Instance()->ExecuteLoadGarden();
    Play(5);
    MainView::CreateMenuUI();
    // The months pass while the menu is open, so no card may appear yet. After Back there is one
    // card, not one for each month.
    for (const char* month : {"1", "2"}) {
        Have<UserModel>(R"([{"id": 1, "egt": )" + std::string(month) + "}]");
        Play(0.5);
    }
    EXPECT_EQ(CountCards(), 0u);
    Back();
    Play(0.5);
    EXPECT_EQ(CountCards(), 1u);
}

TEST_F(HomeScenePresenterTest, ANewDayComesAfterTheMonthAndBeforeItsTip)
{
    Have<UserModel>(R"([{"id": 1, "egt": 3}])");
    Have<UserAccountModel>(R"([{"id": 0, "clientCode": "a"}])");
    UserAccountModel::Get()->UpdateLoginBonus(2, 3);
    WorldLevelManager::Instance()->ExecuteLoadGarden();
    Play(2);
    EXPECT_EQ(CountCards(), 1u);
    // After two seconds the card is there without any message; the two bonus windows follow, and
    // the tip comes last.
    EXPECT_FALSE(CommentaryManager::Instance()->IsShowWindow());
    Play(2);
    EXPECT_TRUE(Sees("Canvas - LoginContinuationBonus"));
    Tap("OK");
    Play(1);
    EXPECT_TRUE(Sees("Canvas - LoginTotalBonus"));
    Tap("OK");
    Play(4);
    Touch();  // reads the farmer's message on the bonus
    Play(4);
    EXPECT_TRUE(app.stage().Find("CommentValue")->Get<Text>()->text.starts_with("なめ"));  // the tip for April
    Touch();
    Play(1);
    EXPECT_FALSE(CommentaryManager::Instance()->IsShowWindow());
    Tap("メニュー");
}
