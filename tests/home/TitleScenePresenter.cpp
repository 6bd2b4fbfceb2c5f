#include "home/TitleScenePresenter.h"

#include <chrono>
#include <thread>

#include "data/UserModel.h"
#include "data/UserRacerModel.h"
#include "net/LocalServerTest.h"
#include "racer/SlugWorlds.h"
#include "ui/CommentaryManager.h"
#include "ui/WorldLoader.h"

// A new phone, the server that comes with the game, and a player who reads little.
struct FirstDayTest : LocalServerTest {
    FirstDayTest() { SlugWorlds::LoadGarden = [this](const auto&) { isOnFarm = true; }; }
    ~FirstDayTest() override { SlugWorlds::LoadGarden = nullptr; }

    void BeginAnew()
    {
        CacheManager::ClearAllCacheClass();
        isOnFarm = false;
        WorldLoader::Get().ExecuteLoadTitle();
    }
    // Gives the server its time.
    void WaitFor(const std::function<bool()>& condition)
    {
        for (int frame = 0; frame < 20'000 && !condition(); ++frame) {
            std::this_thread::sleep_for(std::chrono::microseconds(500));
            Play(1 / 60.0);
        }
        if (!condition()) throw std::runtime_error("waited in vain");
    }
    void TapWhenThere(const std::string& what)
    {
        WaitFor([&] { return Sees(what); });
        Tap(what);
    }
    void SkipStory()
    {
        WaitFor([&] {
            Touch();
            return Sees("はじめる");
        });
    }
    static bool NobodyTalks() { return !CommentaryManager::Instance()->IsShowWindow(); }
    void ListenUntil(const std::function<bool()>& isOver)
    {
        WaitFor([] { return CommentaryManager::Instance()->IsShowWindow(); });
        WaitFor([&] {
            Touch();
            return isOver();
        });
    }

    bool isOnFarm = false;
};

TEST_F(FirstDayTest, LeadsToTheFarmAndTheNextOneThereAtOnce)
{
    BeginAnew();
    SkipStory();
    TapWhenThere("はじめる");
    TapWhenThere("同意する");
    TapWhenThere("決定");
    TapWhenThere("はい");
    ListenUntil(NobodyTalks);
    TapWhenThere("この子にする");
    TapWhenThere("はい");
    TapWhenThere("OK");
    ListenUntil(NobodyTalks);
    TapWhenThere("おまかせ");
    TapWhenThere("この名前にする");
    TapWhenThere("はい");
    ListenUntil([&] { return isOnFarm; });
    EXPECT_EQ(UserModel::Player()->GameStateType(), GameStateEnum::NORMAL);

    BeginAnew();
    SkipStory();
    TapWhenThere("はじめる");
    WaitFor([&] { return isOnFarm; });
    EXPECT_EQ(UserModel::Player()->Name(), "ヴェルコ");
    EXPECT_EQ(UserRacerModel::Get()->FindAllRacer().size(), 1u);
}
