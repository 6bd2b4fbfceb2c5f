#include "data/UserModel.h"
#include "data/UserRaceRecordModel.h"
#include "data/UserRacerModel.h"
#include "home/WorldLevelManager.h"
#include "net/FarmTest.h"
#include "ui/CommentaryManager.h"

// The first slug of a new farm, with the server that comes with the game.
struct RaceDayTest : FarmTest {
    RaceDayTest()
    {
        worlds()->ExecuteLoadGarden(nullptr, true, true, true, false);
        WaitFor([] { return worlds()->CurrentSceneEnum() == CurrentSceneEnum::HomeGarden; });
    }

    static Handle<WorldLevelManager> worlds() { return WorldLevelManager::Instance(); }

    // Agrees to whatever he is told.
    void GoOnUntil(const std::function<bool()>& condition)
    {
        WaitFor([&] {
            if (condition()) return true;
            if (Sees("OK")) Tap("OK");
            else Touch();
            return false;
        });
    }
};

TEST_F(RaceDayTest, FromTheStableToTheGoalAndBack)
{
    const auto racer = UserRacerModel::Get()->FindAllRacer().at(0);
    const auto races = std::ssize(UserRaceRecordModel::Get()->CareerOf(racer->Id()));
    worlds()->ExecuteLoadTraining(racer, false);
    WaitFor([] { return CommentaryManager::Instance()->IsShowWindow(); });  // there is a tip on the first visit
    GoOnUntil([] { return !CommentaryManager::Instance()->IsShowWindow(); });
    Tap("RaceButton");
    TapWhenThere("出走");
    TapWhenThere("この騎手で出走");
    TapWhenThere("はい");
    TapWhenThere("OK");
    TapWhenThere("スキップ");
    TapWhenThere("レース開始");
    WaitFor([&] { return Sees("SkipButton") && !Sees("SkipWaits"); });
    Play(3);
    Photograph("race-day");
    Tap("SkipButton");
    TapWhenThere("GoalButton");
    TapWhenThere("次へ");
    GoOnUntil([] { return worlds()->CurrentSceneEnum() != CurrentSceneEnum::Other; });
    Photograph("race-day-end");
    EXPECT_EQ(std::ssize(UserRaceRecordModel::Get()->CareerOf(racer->Id())), races + 1);
    EXPECT_EQ(UserModel::Player()->GameStateType(), GameStateEnum::NORMAL);
}
