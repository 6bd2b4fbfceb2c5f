#include "home/TitleScenePresenter.h"

#include <chrono>
#include <thread>

#include "data/UserModel.h"
#include "data/UserRacerModel.h"
#include "engine/ui/InputField.h"
#include "net/LocalServerTest.h"
#include "racer/SlugWorlds.h"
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
    void ListenUntilOver()
    {
        WaitFor([&] { return Sees("CommentValue"); });
        for (int touches = 0; touches < 40 && Sees("CommentValue"); ++touches) {
            Touch();
            Play(0.6);
        }
    }

    bool isOnFarm = false;
};

TEST_F(FirstDayTest, LeadsToTheFarmAndTheNextOneThereAtOnce)
{
    BeginAnew();
    WaitFor([&] { return Sees("戦後の混乱期。"); });
    Play(1);
    Touch();
    TapWhenThere("はじめる");
    TapWhenThere("同意する");
    TapWhenThere("決定");
    TapWhenThere("はい");
    ListenUntilOver();
    TapWhenThere("この子にする");
    TapWhenThere("はい");
    TapWhenThere("OK");
    ListenUntilOver();
    TapWhenThere("おまかせ");
    TapWhenThere("この名前にする");
    TapWhenThere("はい");
    ListenUntilOver();
    WaitFor([&] { return isOnFarm; });
    EXPECT_EQ(UserModel::Player()->GameStateType(), GameStateEnum::NORMAL);

    BeginAnew();
    WaitFor([&] { return Sees("戦後の混乱期。"); });
    Play(1);
    Touch();
    TapWhenThere("はじめる");
    WaitFor([&] { return isOnFarm; });
    EXPECT_EQ(UserModel::Player()->Name(), "ヴェルコ");
    EXPECT_EQ(UserRacerModel::Get()->FindAllRacer().size(), 1u);
}
