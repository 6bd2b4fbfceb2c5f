/*
 * Starts the training tutorial against a server that refuses PUT t/p2, and expects the title scene
 * once the message is closed with OK and a second has passed.
 */
#include "tutorial/TutorialLevelManager.h"

#include "data/UserModel.h"
#include "data/UserRacerModel.h"
#include "support/GameTest.h"
#include "ui/WorldLoader.h"

struct TutorialLevelManagerTest : GameTest {};

TEST_F(TutorialLevelManagerTest, ARefusedStepLeadsToTheTitleAndNotIntoTheDark)
{
    Have<UserModel>(R"([{"id": 1, "gs": 11}])");
    Have<UserRacerModel>(R"([{"id": 5, "cli": 10}])");
    Refuse("PUT t/p2");
    TutorialLevelManager::Instance()->ExecuteLoadStartTraining();
    Play(1);
    Tap("OK");
    Play(1);
    EXPECT_EQ(WorldLoader::Get().CurrentSceneEnum(), CurrentSceneEnum::Title);
}
