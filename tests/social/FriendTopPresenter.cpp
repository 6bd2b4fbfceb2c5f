#include "social/FriendTopPresenter.h"

#include "shop/HomeTest.h"

struct FriendTopPresenterTest : HomeTest {
    FriendTopPresenterTest()
    {
        Have<UserModel>(R"([{"id": 1, "n": "ミドリ", "cmf": 30, "ivi": "abc123xyz"}])");
        GoHome();
    }
    // Friends 2, asked by 1, asked 3.
    void Know(const std::string& owners) { Answer("GET f/l", R"({"fl": [)" + owners + "]}"); }
    void Open(const std::string& list)
    {
        Tap("フレンド");
        Tap(list);
        Play(1);
    }
    static std::string Owner(int id, int status, const std::string& name)
    {
        const std::string number = std::to_string(id);
        return R"({"id": )" + number + R"(, "ui": "u)" + number + R"(", "fi": "f)" + number + R"(", "fs": )" +
               std::to_string(status) + R"(, "on": ")" + name + R"(", "egt": 30, "ivi": "123456789", "tw": 12})";
    }
};

TEST_F(FriendTopPresenterTest, AFriendIsLookedAtAndLeft)
{
    Know(Owner(1, 2, "アオバ") + ", " + Owner(2, 2, "名前 /&<b>"));
    Open("friendListButton");
    EXPECT_TRUE(Sees("2/30"));
    Photograph("social/friends");
    Tap("詳細");
    Play(1);
    EXPECT_TRUE(Sees("123 - 456 - 789"));
    EXPECT_TRUE(Sees("12勝"));
    Photograph("social/friend");
    Back();

    Refuse("PUT f/cf/f1");
    Tap("解除");
    Tap("はい");
    Tap("OK");
    EXPECT_TRUE(Sees("アオバ"));
    Answer("PUT f/cf/f1", R"({"fl": "f1"})");
    Answer("PUT f/cf/f2", R"({"fl": "f2"})");
    for (int friends = 2; friends > 0; --friends) {
        Tap("解除");
        Tap("はい");
        Tap("OK");
        Play(1);
    }
    BackHome();
}

TEST_F(FriendTopPresenterTest, RequestsAreAnswered)
{
    Know(Owner(1, 1, "アオバ") + ", " + Owner(2, 1, "モミジ") + ", " + Owner(3, 1, "コダチ"));
    Open("friendAcceptButton");
    Photograph("social/requests");
    Answer("PUT f/af/u1", R"({"uf": {"id": 1}, "fl": [)" + Owner(1, 2, "アオバ") + ", " + Owner(2, 1, "モミジ") + ", " +
                              Owner(3, 1, "コダチ") + "]}");
    Tap("承認");
    Tap("はい");
    Tap("OK");
    Answer("PUT f/df/u2", R"({"fl": "u2"})");
    Tap("断る");
    Tap("はい");
    Tap("OK");
    EXPECT_TRUE(Sees("コダチ"));
    Answer("PUT f/daf", R"({"fl": [{"uc": "u3"}]})");
    Tap("すべて断る");
    Tap("はい");
    Tap("OK");
    Play(1);
    EXPECT_FALSE(Sees("acceptBadge"));
    BackHome();
}

TEST_F(FriendTopPresenterTest, SomebodyIsFoundAndAsked)
{
    Tap("フレンド");
    Play(0.5);
    Photograph("social/top");
    Tap("friendSerachButton");
    for (const char* wrong : {"abc123xyz", "12345678"}) {
        Tap("IdInputFileld");
        Type(wrong);
        Tap("SearchButton");
        Tap("OK");
    }
    Answer("GET f/sf/123456789", R"({"fl": {}})");
    Tap("IdInputFileld");
    Type("123456789");
    Photograph("social/search");
    Tap("SearchButton");
    Tap("OK");  // nobody is there
    Answer("GET f/sf/123456789", R"({"fl": )" + Owner(7, 0, "アオバ") + "}");
    Tap("SearchButton");
    Play(1);
    Photograph("social/found");
    Answer("PUT f/if/f7", "{}");
    Tap("フレンド申請");
    Tap("はい");
    Tap("OK");
    Play(1);
    BackHome();
}
