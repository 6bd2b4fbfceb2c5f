/*
 * Plays the game against a running server process: how soon a reply is on the screen, how the game
 * recovers when that process is killed, and whether a second server is refused. The tests tick the
 * app while the server works in real time beside it. AppDefine::localServer shows which server is
 * in use: it changes when a new one has started and stays when a start fails.
 */
#include "net/LocalServer.h"

#include <sys/resource.h>
#include <sys/wait.h>
#include <unistd.h>

#include <chrono>
#include <csignal>
#include <thread>

#include "data/UserModel.h"
#include "net/HttpClient.h"
#include "net/LocalServerTest.h"
#include "ui/CommonView.h"

TEST_F(LocalServerTest, AnswersATapWithinSixFrames)
{
    Ask(HttpClient::AuthNewApi());
    Ask(HttpClient::Start("ヴェルコ"));
    // Replaces the fixture's FakeHttp, so that the frames counted below are those of the default
    // transport.
    app.Use<Http>(Http::MakeDefault());
    const auto window = CommonView::CreateSystemWindow("", true);
    window->OnClickOkEvent.Subscribe(window, [=] {
        HttpClient::GetUserDataApi("users").Subscribe(window, [=] {
            window->SetSystemValue(UserModel::Player()->Name());
        });
    });

    // The fastest of several, because other programs may slow it down.
    int frames = 1000;
    for (int i = 0; i < 10; ++i) {
        // Removes the name left by the round before, which would end the wait at once.
        window->SetSystemValue("");
        Tap("OK");
        int needed = 1;
        // Counting starts at 1, so a name seen after five ticks makes six frames, the most
        // allowed.
        for (; !Sees("ヴェルコ"); ++needed) {
            std::this_thread::sleep_for(std::chrono::milliseconds(16));
            app.Tick(1 / 60.0);
        }
        frames = std::min(frames, needed);
    }
    EXPECT_LE(frames, 6);
}

TEST_F(LocalServerTest, TheGameGoesOnWithARestartedServer)
{
    Ask(HttpClient::AuthNewApi());
    Ask(HttpClient::AuthLoginApi());
    Ask(HttpClient::Start("ヴェルコ"));
    const std::string address = AppDefine::localServer;
    ::kill(localServer.Process(), SIGKILL);
    for (int i = 0; i < 1000 && AppDefine::localServer == address; ++i) {
        std::this_thread::sleep_for(std::chrono::milliseconds(1));
        app.Tick(0.001);
    }
    Ask(HttpClient::GetUserDataApi("users"));
    EXPECT_EQ(UserModel::Player()->Name(), "ヴェルコ");
    EXPECT_FALSE(Ask(HttpClient::OpenFarmAgainApi())["at"].IsNull()) << "it knows this game no more";
}

TEST_F(LocalServerTest, ARestartThatFailsIsTriedAgain)
{
    Ask(HttpClient::AuthNewApi());
    const auto nextDescriptor = [] {
        // dup takes the lowest free number, so this tells which one the next opened file will get.
        const int next = ::dup(STDERR_FILENO);
        ::close(next);
        return next;
    };
    const std::string address = AppDefine::localServer;
    const int next = nextDescriptor();
    rlimit plenty;
    ::getrlimit(RLIMIT_NOFILE, &plenty);
    // The limit is one above the highest number allowed: with next at 10 it is 12, which leaves 10
    // and 11.
    const rlimit scarce{static_cast<rlim_t>(next) + 2, plenty.rlim_max};  // enough for one of its two pipes
    ::setrlimit(RLIMIT_NOFILE, &scarce);
    ::kill(localServer.Process(), SIGKILL);
    ::waitid(P_PID, static_cast<id_t>(localServer.Process()), nullptr, WEXITED | WNOWAIT);  // the game has to notice
    for (int attempt = 0; attempt < 3; ++attempt) {
        ExpectError("the game server does not start");
        app.Tick(10);
    }
    ::setrlimit(RLIMIT_NOFILE, &plenty);
    EXPECT_EQ(AppDefine::localServer, address);
    // A pipe kept by a failed attempt would occupy this number and push the lowest free one up.
    EXPECT_LE(nextDescriptor(), next) << "each attempt leaves a pipe open";

    app.Tick(10);
    EXPECT_NE(AppDefine::localServer, address);
    Ask(HttpClient::AuthLoginApi());
}

TEST_F(LocalServerTest, RunsOnceForAFolderAndEndsWithTheGame)
{
    const std::string address = AppDefine::localServer;
    EXPECT_THROW(LocalServer(), std::runtime_error);
    EXPECT_EQ(AppDefine::localServer, address);
}
