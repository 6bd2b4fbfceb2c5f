/*
 * Tests what becomes of a call of HttpClient when the reply is good, late, damaged, refused or
 * absent: what the player reads, where OK leads, and which tables stay marked as out of date on
 * the disk. A test typically puts a server's behaviour into `server.instead`, or a ready reply
 * into Answer, subscribes to a call and lets time pass with Play. `story` gathers what the
 * callbacks report, so one string shows which of them ran, how often and in what order. FakeWorlds
 * outlives a test, so the fixture resets its way and scene before each one.
 */
#include "net/BaseHttpClient.h"

#include "data/ServerTime.h"
#include "data/UserItemModel.h"
#include "data/UserModel.h"
#include "data/UserRacerModel.h"
#include "engine/device/Device.h"
#include "framework/state/GlobalValue.h"
#include "net/FakeWorlds.h"
#include "net/HttpClient.h"
#include "store/TableFile.h"
#include "support/GameTest.h"
#include "ui/LoadingManager.h"

struct BaseHttpClientTest : GameTest {
    BaseHttpClientTest()
    {
        FakeWorlds::Instance().way.clear();
        FakeWorlds::Instance().scene = CurrentSceneEnum::HomeGarden;
    }

    // Sends "POST ur/3/f/7", the request that several tests answer or refuse. Exactly one of the
    // two words should be added to `story` per call.
    void Feed()
    {
        HttpClient::FeedItemApi(3, 7).Subscribe(
            player, [this] { story += "fed "; }, [this](std::exception_ptr) { story += "hungry "; });
    }

    Handle<Object> player = Object::Make("player");
    std::string story;
};

TEST_F(BaseHttpClientTest, EachFailureHasItsWordsAndItsWay)
{
    // `code` is left open so that a case can close it: `code + "7002}"` gives {"code": 7002}.
    const std::string tryElsewhere = "\n通信環境の良い環境でお試しください。", code = R"({"code": )";
    // Sealed makes a reply pass as one from the game server. `hasStatus` below sends its body as
    // it is, so even a 200 with a plain {} ends as a failure.
    const auto says = [](std::string reply) { return [=](const HttpRequest&) { return GameServer::Sealed(reply); }; };
    const auto hasStatus = [](int status, std::string body) {
        return [=](const HttpRequest&) { return HttpReply{.status = status, .body = body}; };
    };
    // `way` is what FakeWorlds has recorded after OK, and it is empty where the player stays on
    // the screen. A code counts the same as a number or as text, as in "2101". In the maintenance
    // reply 09:05 is shown as 9時05分, so the hour loses its leading zero but the minute keeps it,
    // and an end of null becomes 終了時刻未定.
    const struct { FakeHttp::Server server; std::string words, way; } cases[] = {
        {[](const HttpRequest&) { return std::nullopt; }, "タイムアウトが発生しました。" + tryElsewhere, "title"},
        {[](const HttpRequest&) -> HttpReply { throw HttpError("broken off"); },
         "通信エラーが発生しました。" + tryElsewhere, "title"},
        {hasStatus(502, "<html>"), "通信エラーが発生しました。" + tryElsewhere, "title"},
        {hasStatus(503, R"({"title": "メンテナンス中", "message": "掃除しています。", "scheduled_end_at": null,
                            "scheduled_start_at": "2026-05-01 09:05:00"})"),
         "メンテナンス中\n掃除しています。\n開始時刻:2026年5月1日 9時05分\n終了時刻未定", "title"},
        {hasStatus(200, "{}"), "エラーが発生しました。" + tryElsewhere, "title"},  // not encrypted with our key
        {says("[1, "), "エラーが発生しました。" + tryElsewhere, "title"},
        {says(R"({"ur": {"w": 1}})"), "エラーが発生しました。" + tryElsewhere, "title"},  // a row without an id
        {says(code + "7002}"), "セッションが切れました。\nタイトルへ戻ります。", "title"},
        {says(code + "2231}"), "禁止語句が含まれています。", ""},
        {says(code + "\"2101\"}"), "エラーです。\n\nエラーコード: 902-101", ""},
        {says(code + "8305}"), "すでに引き継ぎが完了しています。", "forgotten"},
    };
    // Announced before the loop, since the damaged replies among the cases log these errors while
    // it runs.
    for (const char* const error : {"a reply is cut short", "a reply is no JSON", "\"id\" is missing"}) ExpectError(error);
    for (const auto& [reply, words, way] : cases) {
        SCOPED_TRACE(words);
        server.instead = reply;
        // One fixture serves all the cases, so whatever a case leaves behind must go before the
        // next one is judged.
        server.asked.clear();
        story.clear();
        FakeWorlds::Instance().way.clear();
        Feed();
        // The loading sign has to be up as soon as the call is subscribed to, before any time has
        // passed.
        EXPECT_TRUE(LoadingManager::Instance()->IsShow());
        // Long enough for the case without a reply to run into its timeout.
        Play(41);
        // A failure must not make the client send the request again by itself.
        EXPECT_EQ(server.asked.size(), 1u);
        EXPECT_EQ(story, "hungry ");
        EXPECT_FALSE(LoadingManager::Instance()->IsShow());
        EXPECT_TRUE(Sees(words));
        Tap("OK");
        EXPECT_FALSE(Sees(words));
        EXPECT_EQ(FakeWorlds::Instance().way, way);
    }
    // Counted over all the cases: the failure that is shown as 902-101 is reported once.
    EXPECT_EQ(std::ranges::count(DeviceCalls::Get().all, "crash report RuntimeError 902-101"), 1);
}

// The month may have passed on the server. The title screen fetches the current farm.
TEST_F(BaseHttpClientTest, AMonthWhoseReplyIsLostIsNotPassedTwice)
{
    server.instead = [](const HttpRequest&) { return std::nullopt; };
    HttpClient::AdvanceMonthApi().Subscribe(player, [](const auto&) {}, [](std::exception_ptr) {});
    Play(41);
    Tap("OK");
    EXPECT_EQ(FakeWorlds::Instance().way, "title");
}

// This file comes from a plain web server, which reports errors only by the status.
TEST_F(BaseHttpClientTest, AMissingVersionFileIsAskedForAgain)
{
    // The reply arrives at once, so a short Play is enough here, unlike in the tests that wait for
    // a timeout.
    server.instead = [](const HttpRequest&) { return HttpReply{.status = 404, .body = "<html>"}; };
    HttpClient::DownloadVersionApi().Subscribe(player, [](const auto&) {}, [](std::exception_ptr) {});
    Play(1);
    Tap("OK");
    EXPECT_EQ(FakeWorlds::Instance().way, "title");
}

// The support desk is another server, whose date may be missing or invalid. The letter still counts as sent.
TEST_F(BaseHttpClientTest, TheReplyToALetterSetsTheClockIfItCan)
{
    const struct { std::string date, clock; } cases[] = {
        {"Sat, 02 May 2026 09:05:00 GMT", "2026-05"}, {"", "2020-01"}, {"yesterday", "2020-01"}};
    for (const auto& [date, clock] : cases) {
        // Sets the clock back, or the month from the first case would still show in the next two.
        ServerTime::Initialize("2020-01-01");
        // Refers to the `date` of this round, so the request has to be answered before the round
        // ends. Play below sees to that.
        server.instead = [&](const HttpRequest&) {
            return HttpReply{.status = 200, .headers = {{"Date", date}}, .body = "{}"};
        };
        HttpClient::ContactFormApi("{}").Subscribe(player, [this] { story += "sent "; }, [](std::exception_ptr) {});
        Play(0.1);
        EXPECT_EQ(ServerTime::UtcNow().Text("yyyy-MM"), clock) << date;
    }
    // The callback for success ran in all three cases, so a bad date does not turn a sent letter
    // into a failure.
    EXPECT_EQ(story, "sent sent sent ");
}

TEST_F(BaseHttpClientTest, WithoutANetworkOnlyTitleAndTutorialReturnToTheTitle)
{
    Device::Get().isReachable = false;
    // Makes one call without a network and returns the way that OK leads to, or an empty string if
    // the player stays.
    const auto answer = [this] {
        FakeWorlds::Instance().way.clear();
        Feed();
        Play(0.1);
        EXPECT_TRUE(Sees("ネットワークに接続できません。\n通信環境の良い環境でお試しください。"));
        Tap("OK");
        return FakeWorlds::Instance().way;
    };
    // The scene is HomeGarden for the first three answers, so only the user's row differs: `gs` 1
    // lets the player stay, 12 leads to the title.
    Have<UserModel>(R"([{"id": 1, "gs": 1}])");
    EXPECT_EQ(answer(), "");
    Have<UserModel>(R"([{"id": 1, "gs": 12}])");
    EXPECT_EQ(answer(), "title");
    // Without a user there is no `gs` to go by, and the scene decides: the player stays in the
    // garden but returns to the title from the title scene.
    UserModel::Get()->DeleteAll();
    EXPECT_EQ(answer(), "");
    FakeWorlds::Instance().scene = CurrentSceneEnum::Title;
    EXPECT_EQ(answer(), "title");
    EXPECT_TRUE(server.asked.empty());
}

// The tables that are marked as out of date on the disk: the next start would fetch them.
static std::string Marked()
{
    std::string tables;
    // Reads the file itself and not the tables in memory, because only what is on the disk
    // survives the end of the game.
    for (const Value& row : TableFile("/__DB__", "PlayerPrefEntity").Read()) {
        const JsonClass note(row);
        if (note.NeedText("category") == "database" && note.NeedText("value") == "1")
            tables += note.NeedText("key") + " ";
    }
    return tables;
}

TEST_F(BaseHttpClientTest, AGameThatEndsAmidACallKnowsWhichTablesAreOld)
{
    Have<UserRacerModel>(R"([{"id": 3, "w": 430}])");
    // Runs while the request is under way, so `story` first gets the marks found on the disk at
    // that moment and "fed " after them. This proves that the marks are written before the request
    // leaves.
    server.instead = [&](const HttpRequest&) {
        story += Marked();
        return GameServer::Sealed(R"({"ur": {"id": 3, "w": 440}, "ui": [{"id": 1, "ii": 7, "qty": 2}]})");
    };
    Feed();
    Play(0.1);
    EXPECT_EQ(story, "user_racers user_items fed ");
    // Once the reply has been taken in, the marks are gone again.
    EXPECT_EQ(Marked(), "");
    EXPECT_EQ(UserRacerModel::Get()->FindById(3)->Weight(), 440);

    // After a failure they stay marked.
    Refuse("POST ur/3/f/7");
    // `instead` has to go, so that the refusal set above takes effect.
    server.instead = nullptr;
    Feed();
    Play(0.1);
    EXPECT_EQ(Marked(), "user_racers user_items ");
}

TEST_F(BaseHttpClientTest, WhatALostReplyHasChangedStaysUnknown)
{
    server.instead = [](const HttpRequest&) { return std::nullopt; };
    Feed();
    Play(41);
    Tap("OK");
    // The second call succeeds and even brings a row for user_racers. Both marks must stay
    // nevertheless, since its reply does not tell what the lost one had changed.
    server.instead = nullptr;
    Answer("POST ur/3/f/7", R"({"ur": {"id": 3, "w": 440}})");
    Feed();
    Play(0.1);
    EXPECT_EQ(story, "hungry fed ");
    EXPECT_EQ(Marked(), "user_racers user_items ");
}

TEST_F(BaseHttpClientTest, HalfAReplyIsNotKept)
{
    Have<UserRacerModel>(R"([{"id": 3, "w": 430}])");
    // Puts the weight of 430 on the disk, so that Load has something to bring back at the end.
    UserRacerModel::Get()->Save();
    Answer("POST ur/3/f/7", R"({"ur": {"id": 3, "w": 440}, "ui": [{"qty": 2}]})");
    ExpectError("\"id\" is missing");
    Feed();
    Play(0.1);
    EXPECT_EQ(Marked(), "user_racers user_items ");
    // The row in "ur" was good, but the one in "ui" has no id. Reading 430 and not 440 from the
    // disk shows that the good half was not saved either.
    UserRacerModel::Get()->Load();
    EXPECT_EQ(UserRacerModel::Get()->FindById(3)->Weight(), 430);
}

TEST_F(BaseHttpClientTest, ACallIsMadeOnceForAllWhoListen)
{
    Answer("GET g/r/3", R"({"url": [{"ur": {"id": 8, "ifac": true}}]})");
    // Making the call shows the loading sign but sends nothing. The first Subscribe sends the
    // request.
    const auto draw = HttpClient::GachaApi(3);
    Play(1);
    EXPECT_TRUE(server.asked.empty());
    EXPECT_TRUE(LoadingManager::Instance()->IsShow());
    draw.Subscribe(player, [this] { story += "one "; });
    draw.Subscribe(player, [this] { story += "two "; });
    Play(1);
    // Comes after the reply and is still told of it, without a second request.
    draw.Subscribe(player, [this] { story += "late "; });
    EXPECT_EQ(story, "one two late ");
    EXPECT_EQ(server.asked.size(), 1u);
    EXPECT_EQ(GlobalValue::gachaUserRacerIdList, std::vector{8});
}

TEST_F(BaseHttpClientTest, ItemsThatAreTooOldAreThrownAwayOnce)
{
    const std::string tooOld = R"({"code": 2409, "payload": {"ui": [{"id": 5, "ii": 7, "qty": 0}]}})";
    Answer("POST ur/3/f/7", tooOld);
    // The deletion gets the same refusal as the feeding. If that led to another deletion, the
    // calls would never end, so exactly two requests are expected.
    Answer("DELETE u/ui/ds", tooOld);
    Feed();
    Play(1);
    EXPECT_TRUE(Sees("使用期限を過ぎているため使えません。\n削除します。"));
    // ASSERT, because the next line reads the second request and must not run without one.
    ASSERT_EQ(server.asked.size(), 2u);
    EXPECT_EQ(server.asked[1].body, R"({"ids":[5]})");
    EXPECT_TRUE(UserItemModel::Get()->FindById(5));
}

TEST_F(BaseHttpClientTest, WhatAPlayerHasTypedStaysInItsPlace)
{
    // The slash, the dots and the question mark are all escaped: "a/..?b" becomes
    // "a%2F%2E%2E%3Fb". Unescaped they would change the path or begin a query, and this answer
    // would not match.
    Answer("GET f/sf/a%2F%2E%2E%3Fb", "{}");
    HttpClient::SearchFriendApi("a/..?b").Subscribe(player, [this] { story += "nobody"; });
    Play(1);
    EXPECT_EQ(story, "nobody");
}
