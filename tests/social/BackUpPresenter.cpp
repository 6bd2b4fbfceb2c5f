#include "social/BackUpPresenter.h"

#include "data/UserAccountModel.h"
#include "data/UserModel.h"
#include "framework/AppDefine.h"
#include "net/HttpClient.h"
#include "net/LocalData.h"
#include "net/LocalServerTest.h"

// Two games on one server.
struct MovingTest : LocalServerTest {
    void Begin(const std::string& name)
    {
        Ask(HttpClient::AuthNewApi());
        Ask(HttpClient::AuthLoginApi());
        Ask(HttpClient::Start(name));
    }
    // As on a computer whose game asks a server elsewhere.
    void Open(const CanvasTemplate& screen)
    {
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
    void TapWhenThere(const std::string& what)
    {
        for (int frame = 0; frame < 5000 && !Sees(what); ++frame) {
            std::this_thread::sleep_for(std::chrono::microseconds(500));
            Play(1 / 60.0);
        }
        Tap(what);
    }
};

TEST_F(MovingTest, AFarmGoesToAnotherGameWithItsCodeAndPassword)
{
    Begin("ヴェルコ");
    Open(CommonView::CanvasContinuation);
    Tap("次へ");
    Tap("はい");
    Enter("view3PasswordInputField", "ama-7");  // too short: the line is no letter
    Tap("決定");
    Tap("OK");
    Enter("view3PasswordInputField", "amagasa7");
    Enter("view3ConfirmInputField", "amagasa7");
    Tap("決定");
    TapWhenThere("view6ShowButton");
    EXPECT_TRUE(Sees("amagasa7"));
    Photograph("social/code");
    const std::string code = UserAccountModel::Get()->First()->ContinuationCode();
    EXPECT_TRUE(Sees(code));
    Tap("もどる");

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

TEST_F(MovingTest, WithAServerOfItsOwnTheGameSaysWhatToCopy)
{
    Begin("ヴェルコ");
    CommonView().CanvasContinuation();
    Play(0.5);
    Photograph("social/copy");
    Tap("OK");
    Play(0.5);
    EXPECT_FALSE(Sees("もどる"));
}
