/*
 * Checks that a tutorial step refused by the server can be repeated: the guide is there again and
 * the same taps work.
 */
#include "ways/TutorialLevelManager.h"

#include "data/UserModel.h"
#include "data/UserRacerModel.h"
#include "engine/ui/Button.h"
#include "support/GameTest.h"
#include "ui/CommentaryManager.h"

struct TutorialLevelManagerTest : GameTest {};

TEST_F(TutorialLevelManagerTest, AfterARefusalTheGuidePointsToTheSameButtonAgain)
{
    Have<UserModel>(R"([{"id": 1, "gs": 11, "gi": 1, "si": 1}])");
    Have<UserRacerModel>(R"([{"id": 5, "cli": 10, "n": "アメノソラ"}])");
    Refuse("PUT t/p2");
    TutorialLevelManager::Instance()->ExecuteLoadStartTraining();
    Play(4);
    EXPECT_FALSE(app.stage().Find("NextDateButton")->Get<Button>()->interactable) << "the guide ends the month himself";
    while (CommentaryManager::Instance()->IsShowWindow()) Touch();
    for (int time = 0; time < 2; ++time) {
        Play(1);
        EXPECT_TRUE(Sees("Guide"));
        Tap("合宿所へ");
        Tap("はい");
        Tap("OK");
    }
    // One request for each round: fewer would mean that the second try never reached the server,
    // more that a tap was sent twice.
    EXPECT_EQ(server.asked.size(), 2u);
}
