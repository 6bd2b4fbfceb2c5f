/*
 * Goes through the friend screens: looking at friends and leaving them, answering requests, taking
 * one back and searching for an owner. Between the game and the prepared answers stands a fake
 * that refuses each request once, so each action is seen both failing and succeeding. A test first
 * names the owners with Know, then opens a list and carries out its actions with Insist.
 */
#include "social/FriendTopPresenter.h"

#include <set>

#include "shop/HomeTest.h"

// Each request fails the first time.
struct FriendTopPresenterTest : HomeTest {
    FriendTopPresenterTest()
    {
        Have<UserModel>(R"([{"id": 1, "n": "ミドリ", "cmf": 30, "ivi": "abc123xyz"}])");
        GoHome();
        // Replaced only after the home screen is open, so the requests made on the way there are
        // not refused.
        app.Use<Http>(std::make_unique<FakeHttp>([this](const HttpRequest& request) {
            // A request is known by its method and address, and the insertion succeeds only for a
            // new one. The same address is therefore refused just once in a test, even if its
            // prepared answer has changed since.
            const bool isNew = _known.insert(request.method + request.address).second;
            return isNew ? GameServer::Sealed(R"({"code": 2101})") : server(request);
        }));
    }
    // `owners` are JSON rows. `fs` is 1 for those who have sent a request, 2 for friends, 3 for those who got one.
    void Know(const std::string& owners) { Answer("GET f/l", R"({"fl": [)" + owners + "]}"); }
    void Open(const std::string& list)
    {
        Tap("フレンド");
        Insist({list});
    }
    // Taps these buttons twice. The first time the request is refused, which must not change anything.
    void Insist(const std::vector<std::string>& taps)
    {
        // The taps must end in a request that this test has not made before, or no dialog with an
        // OK button appears. After the refusal the first button must be in sight again, since the
        // whole row is tapped once more.
        for (const auto& tap : taps) Tap(tap);
        Tap("OK");
        Play(0.5);
        EXPECT_TRUE(Sees(taps.front()));
        for (const auto& tap : taps) Tap(tap);
        Play(1);
    }
    static std::string Owner(int id, int status, const std::string& name)
    {
        // The number goes into both keys: owner 2 has "u2" as ui and "f2" as fi. The prepared
        // addresses below use one or the other, depending on the action.
        const std::string number = std::to_string(id);
        return R"({"id": )" + number + R"(, "ui": "u)" + number + R"(", "fi": "f)" + number + R"(", "fs": )" +
               std::to_string(status) + R"(, "on": ")" + name + R"(", "egt": 30, "ivi": "123456789", "tw": 12, "ni": 1, "mi": 1, "ebi": 2, "eyi": )" + number +
               R"(, "ci1": )" + number + "}";
    }

private:
    std::set<std::string> _known;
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

    // The friends are left from the top of the list down. Each has an address of its own, so each
    // request is refused once.
    for (const char* leaving : {"f1", "f2"}) {
        Answer(std::string("PUT f/cf/") + leaving, std::string(R"({"fl": ")") + leaving + R"("})");
        Insist({"解除", "はい"});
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
    // This answer brings the whole list back: the first owner now has status 2, while the other
    // two still wait with status 1.
    Answer("PUT f/af/u1", R"({"uf": {"id": 1}, "fl": [)" + Owner(1, 2, "アオバ") + ", " + Owner(2, 1, "モミジ") + ", " +
                              Owner(3, 1, "コダチ") + "]}");
    Insist({"承認", "はい"});
    Tap("OK");
    Answer("PUT f/df/u2", R"({"fl": "u2"})");
    Insist({"断る", "はい"});
    Tap("OK");
    EXPECT_TRUE(Sees("コダチ"));
    Answer("PUT f/daf", R"({"fl": [{"uc": "u3"}]})");
    Insist({"すべて断る", "はい"});
    Tap("OK");
    Play(1);
    EXPECT_FALSE(Sees("acceptBadge"));
    BackHome();
}

TEST_F(FriendTopPresenterTest, ARequestIsTakenBack)
{
    Know(Owner(5, 3, "名前 /&<b>{0}"));
    Open("friendRequestButton");
    Answer("PUT f/ci/f5", R"({"fl": "f5"})");
    // Opened only for the picture and closed with the back key. No request is made here, so the
    // first one is still refused in Insist.
    Tap("取り消す");
    Photograph("social/a name with marks");
    Back();
    Insist({"取り消す", "はい"});
    EXPECT_TRUE(Sees("フレンド申請を解除しました。"));
    Back();
    Play(1);
    EXPECT_TRUE(Sees("申請中のオーナーがいません。"));
    EXPECT_FALSE(Sees("取り消す"));
    Back();
    Play(1);
    BackHome();
}

TEST_F(FriendTopPresenterTest, SomebodyIsFoundAndAsked)
{
    Tap("フレンド");
    Play(0.5);
    Photograph("social/top");
    Tap("friendSerachButton");
    // The first is the player's own number, the second has eight digits instead of nine. Both end
    // in a dialog.
    for (const char* wrong : {"abc123xyz", "12345678"}) {
        Tap("IdInputFileld");
        Type(wrong);
        Tap("SearchButton");
        Tap("OK");
    }
    // An empty object means that nobody has this number. Insist first uses up the refusal, then
    // gets this answer.
    Answer("GET f/sf/123456789", R"({"fl": {}})");
    Tap("IdInputFileld");
    Type("123456789");
    Photograph("social/search");
    Insist({"SearchButton"});
    Tap("OK");  // nobody was found
    Answer("GET f/sf/123456789", R"({"fl": )" + Owner(7, 0, "アオバ") + "}");
    // A plain tap is enough here, because this address has already been refused once.
    Tap("SearchButton");
    Play(1);
    Photograph("social/found");
    Answer("PUT f/if/f7", "{}");
    Insist({"フレンド申請", "はい"});
    Tap("OK");
    Play(1);
    BackHome();
}
