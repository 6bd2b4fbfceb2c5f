/*
 * Drives the owner's name screen with taps. The first test refuses the requests of a submission
 * one after another and reads the server's list of calls to see where the next attempt went on.
 * The second skips the tutorial on the local server and checks the user and the slugs that this
 * leaves behind.
 */
#include "tutorial/TutorialOwnerNamePresenter.h"

#include "data/UserAccountModel.h"
#include "data/UserModel.h"
#include "data/UserRacerModel.h"
#include "net/LocalServerTest.h"
#include "ui/WorldLoader.h"

struct TutorialOwnerNamePresenterTest : GameTest {
    void Submit()
    {
        Tap("決定");
        Tap("はい");
        Tap("OK");
    }
};

// An account that was created is kept.
TEST_F(TutorialOwnerNamePresenterTest, AfterAFailureTheNextAttemptGoesOn)
{
    const std::string version = R"("at": "t", "c": {"b": "46721", "f": "false"})";
    TutorialView().CreateOwnerNameUI();
    Refuse("POST a");
    Submit();
    EXPECT_EQ(UserAccountModel::Count(), 0);
    Answer("POST a", "{" + version + R"(, "cc": "code"})");
    Refuse("POST a/l");
    Submit();
    Answer("POST a/l", "{" + version + R"(, "m": {"v": "1"}})");
    Refuse("POST t/s");
    Submit();

    std::string calls;
    for (const auto& request : server.asked) calls += request.address.substr(AppDefine::REQUEST_URI().size()) + " ";
    // The first attempt stops at a. The second repeats a and stops at a/l. The third begins at
    // a/l, since the account exists by then, and stops at t/s.
    EXPECT_EQ(calls, "a a a/l a/l t/s ");
    EXPECT_TRUE(Sees("決定"));
}

struct SkipTutorialTest : LocalServerTest {};

TEST_F(SkipTutorialTest, LeadsToAFarmThatIsReady)
{
    TutorialView().CreateOwnerNameUI();
    app.stage().FindComponent<TutorialOwnerNamePresenter>()->SetSkipTutorial();
    TapWhenThere("SkipTutorialButton");
    WaitFor([] { return WorldLoader::Get().CurrentSceneEnum() == CurrentSceneEnum::HomeTrainingRoom; });
    EXPECT_EQ(UserModel::Player()->GameStateType(), GameStateEnum::NORMAL);
    const auto racers = UserRacerModel::Get();
    EXPECT_EQ(racers->FindAllRacer().at(0)->Name(), "スキップ");
    EXPECT_EQ(racers->FindAllRacer().at(0)->BattleCountToString(), "1戦");
    EXPECT_EQ(racers->FindAllFetus().size(), 1u);
}
