/*
 * Plays whole races in the game scene and checks when the cut-in with the leader appears. The
 * speed given to EnterLastStraight decides how far the player's slug has fallen behind, and with
 * it which case a test gets. Each test then starts the race, skips to its late part and looks at
 * the CutIn object while the race runs on.
 */
#include "race/presentation/RaceLeaderViewPresenter.h"

#include "data/RaceResultModel.h"
#include "race/course/TurfVisionRenderedChecker.h"
#include "race/scene/RaceGameTest.h"

struct RaceLeaderViewPresenterTest : RaceGameTest {
    void EnterLastStraight(int speed)
    {
        Enter({.speed = speed});
        StartRace();
        Tap("スキップ");
        // Gives the skip and the cut-in time to settle before a test looks.
        Play(3);
    }
    static const Object& View() { return *App::Current().stage().FindComponent<RaceLeaderViewPresenter>()->Host(); }
    static bool IsShown()
    {
        return View().FindDescendant("CutIn")->IsActive();
    }
};

// Until the winner is home. Then one looks at the own slug alone as it arrives.
TEST_F(RaceLeaderViewPresenterTest, WhoIsFarBehindSeesTheLeader)
{
    EnterLastStraight(300);
    EXPECT_TRUE(IsShown());
    Photograph("race/leader_view");
    const auto player = GameRacerModel::Get()->FindPlayer();
    // The label shows the lead in whole metres: 23.6 m would read 24m先.
    const float ahead = GameRacerModel::Get()->FindFirstRacer()->presentPosition.x - player->presentPosition.x;
    EXPECT_TRUE(Sees(std::to_string(std::lround(ahead)) + "m先"));
    const float goal = GameDataManager::Instance()->_goalPosition;
    while (GameRacerModel::Get()->FindFirstRacer()->presentPosition.x < goal + 10) Play(0.1);
    // The leader is 10 m past the goal by now, and the name must be that of the recorded winner.
    EXPECT_EQ(View().FindDescendant("LeaderValue")->Get<Text>()->text, RaceResultModel::Get()->FindByOrder(1)->RacerName());
    while (player->presentPosition.x < goal - 5) Play(0.1);
    // The player is at most 5 m from the goal here, so the cut-in must already be gone.
    EXPECT_FALSE(IsShown());
}

// Which shows him, too, and passes behind it.
TEST_F(RaceLeaderViewPresenterTest, MakesWayForTheBigScreen)
{
    EnterLastStraight(445);
    const auto screen = App::Current().stage().FindComponent<TurfVisionRenderedChecker>();
    const auto camera = RaceCameraManager::Find()->CurrentCamera;
    // Across the picture, x runs from 0 to 1, so less than 0.5 from the middle means that the
    // centre of the screen is between the left and right edges. At 0.8 it is 0.3 away and counts.
    const auto isBehind = [&] { return std::abs(camera->WorldToViewport(screen->Host()->WorldPosition()).x - 0.5f) < 0.5f; };
    EXPECT_TRUE(IsShown());
    // Waits 30 seconds at most, so that a camera that does not pass the screen fails the assertion
    // below instead of hanging the test.
    for (int i = 0; i < 300 && !isBehind(); ++i) Play(0.1);
    ASSERT_TRUE(isBehind());
    EXPECT_FALSE(IsShown());
    while (isBehind()) Play(0.1);
    // The cut-in gets a second to come back once the screen has left the picture.
    Play(1);
    EXPECT_TRUE(IsShown());
}

TEST_F(RaceLeaderViewPresenterTest, WhoRunsBesideHimSeesHimAnyway)
{
    EnterLastStraight(515);
    EXPECT_FALSE(IsShown());
}
