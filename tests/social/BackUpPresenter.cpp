/*
 * Moves a farm between two games that share one local server, using a code and a password. A
 * second game is played by deleting the local data and starting again with a new account. One
 * group of tests loses a single request or its reply during the move and then checks that the farm
 * can still be reached from one of the two games. The last test opens the same screen with the
 * local server's address in place, where it shows what to copy.
 */
#include "social/BackUpPresenter.h"

#include "data/UserAccountModel.h"
#include "data/UserModel.h"
#include "framework/AppDefine.h"
#include "home/LocalTables.h"
#include "net/HttpClient.h"
#include "net/LocalData.h"
#include "net/LocalServerTest.h"

namespace {
struct Letter {
    std::string method, call;
    bool hasArrived;
    // Lets the test framework print the parameter legibly, for example as "PUT/c/ answer".
    friend std::ostream& operator<<(std::ostream& out, const Letter& letter)
    {
        return out << letter.method << letter.call << (letter.hasArrived ? " answer" : "");
    }
};

// Passes all requests to the server. Loses this one, or its reply, once.
FakeHttp::Server Lose(const Letter& letter)
{
    return [letter, isLost = false](const HttpRequest& request) mutable {
        const bool isIt = request.method == letter.method && request.address.find(letter.call) != std::string::npos;
        // The exchange returns the old value: false for the first match, which goes on to be lost,
        // and true for later ones, which reach the server. Other requests do not touch the flag.
        if (!isIt || std::exchange(isLost, true)) return AskServer(request);
        // Here the server has done its work and only the reply is thrown away. The game sees the
        // same error in both cases and cannot tell them apart.
        if (letter.hasArrived) AskServer(request);
        throw HttpError("lost");
    };
}
}

// For tests that move a farm from one game to another on the same server.
struct MovingTest : LocalServerTest {
    void Begin(const std::string& name)
    {
        Ask(HttpClient::AuthNewApi());
        Ask(HttpClient::AuthLoginApi());
        Ask(HttpClient::Start(name));
    }
    // Opens the screen as if the game used a remote server.
    void Open(const CanvasTemplate& screen)
    {
        // The address is empty only while the screen is built and during its first tenth of a
        // second. After that it is back in place.
        const std::string address = std::exchange(AppDefine::localServer, "");
        screen();
        Play(0.1);
        AppDefine::localServer = address;
    }
    void Enter(const std::string& field, const std::string& text)
    {
        Tap(field);
        Type(text);
    }
    // Closes dialogs until none has appeared for three seconds.
    void Dismiss()
    {
        for (double calm = 0; calm < 3; calm += 0.5) {
            Play(0.5);
            if (Sees("OK")) Tap("OK"), calm = 0;
        }
    }
    // The owner of the farm that belongs to this game's account on the server.
    std::string OwnerOnServer()
    {
        // The login uses the account that is stored in the game at this moment. The fetched rows
        // replace the player, so a caller who needs the local name must read it first.
        Ask(HttpClient::AuthLoginApi());
        Ask(HttpClient::GetUserDataApi("users"));
        return UserModel::Player()->Name();
    }
};

TEST_F(MovingTest, AFarmGoesToAnotherGameWithItsCodeAndPassword)
{
    Begin("ヴェルコ");
    Open(CommonView::CanvasContinuation);
    Tap("次へ");
    Tap("はい");
    Enter("view3PasswordInputField", "ama-7");  // too short: the field does not accept "-"
    Tap("決定");
    Tap("OK");
    Enter("view3PasswordInputField", "amagasa7");
    Enter("view3ConfirmInputField", "amagasa7");
    // The first request from here on is refused with a code, and all others go to the server. That
    // is why the button is tapped a second time after the dialog.
    app.Use<Http>(std::make_unique<FakeHttp>([isRefused = false](const HttpRequest& request) mutable {
        return std::exchange(isRefused, true) ? AskServer(request) : GameServer::Sealed(R"({"code": 2101})");
    }));
    Tap("決定");
    Tap("OK");
    Tap("決定");
    TapWhenThere("view6ShowButton");
    EXPECT_TRUE(Sees("amagasa7"));
    Photograph("social/code");
    const std::string code = UserAccountModel::Get()->First()->ContinuationCode();
    EXPECT_TRUE(Sees(code));
    Tap("もどる");

    // From here on the same process plays the second game. The code had to be read before, as the
    // account is deleted too.
    LocalData::DeleteAll();
    Begin("ヨソモノ");
    Open(CommonView::CanvasBackUp);
    Tap("はい");
    Enter("inheritingInputField", code);
    Enter("passwordInputField", "chigau77");
    Photograph("social/move");
    Tap("引き継ぐ");
    TapWhenThere("OK");  // the password is wrong
    EXPECT_EQ(UserModel::Player()->Name(), "ヨソモノ");
    Enter("passwordInputField", "amagasa7");
    Tap("引き継ぐ");
    TapWhenThere("OK");
    EXPECT_EQ(UserModel::Player()->Name(), "ヴェルコ");
}

struct LostLetterTest : MovingTest, testing::WithParamInterface<Letter> {};

TEST_P(LostLetterTest, AFarmIsWholeInOneOfTheGames)
{
    Begin("ヴェルコ");
    Ask(HttpClient::CreateContinuationCodeApi("amagasa7"));
    const auto account = UserAccountModel::Get()->First();
    const std::string code = account->ContinuationCode();
    // The first game's account is kept by value, because the deletion below would take it away. It
    // is put back at the end to ask as the old game.
    const ValueMap old{{"id", 0}, {"clientCode", account->ClientCode()}, {"clientPassword", account->ClientPassword()}};

    LocalData::DeleteAll();
    Begin("ヨソモノ");
    Open(CommonView::CanvasBackUp);
    Tap("はい");
    Enter("inheritingInputField", code);
    Enter("passwordInputField", "amagasa7");
    // Set up only now, so that the logins and other requests above cannot use up the one loss.
    app.Use<Http>(std::make_unique<FakeHttp>(Lose(GetParam())));
    Tap("引き継ぐ");
    for (int times = 0; times < 20; ++times) Back();  // the player tries to leave
    Dismiss();

    LocalTables::LoadPlayer();  // as after a restart
    player = Object::Make("player");
    const std::string here = UserModel::Player()->Name();
    EXPECT_EQ(OwnerOnServer(), here);
    // If the new game has the farm, the move is complete. Otherwise the old account must still
    // lead to it.
    if (here == "ヴェルコ") return;
    LocalData::DeleteAll();
    UserAccountModel::Get()->UpdateAndSave(old);
    EXPECT_EQ(OwnerOnServer(), "ヴェルコ");
}

INSTANTIATE_TEST_SUITE_P(Moving, LostLetterTest, testing::Values(
    Letter{"POST", "/a/l", false}, Letter{"PUT", "/c/", false},
    Letter{"PUT", "/c/", true}, Letter{"GET", "/rd/u/a", true},
    Letter{"POST", "/c/", false}, Letter{"POST", "/c/", true}));

TEST_F(MovingTest, WithAServerOfItsOwnTheGameSaysWhatToCopy)
{
    Begin("ヴェルコ");
    // Called without Open, so the screen finds the local server's address.
    CommonView().CanvasContinuation();
    Play(0.5);
    Photograph("social/copy");
    Tap("OK");
    Play(0.5);
    EXPECT_FALSE(Sees("もどる"));
}
