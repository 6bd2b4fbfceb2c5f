/*
 * Opens the inbox with letters made up as JSON and checks what taking, refusing, sorting and
 * throwing away does to them. A letter is a kind and a thing: food or gold, a ticket, an animal or
 * a draw, and each leads down its own path, from a plain message to naming a foal or a whole
 * lottery scene. OpenInbox() goes home first and then answers the list, so a loop can start afresh
 * with each case. The reply to a letter that is taken must be registered before the tap, and most
 * cases end with BackHome() to prove that the farm can be used again.
 */
#include "data/UserInboxModel.h"
#include "engine/Input.h"
#include "framework/state/GlobalValue.h"
#include "framework/text/Format.h"
#include "shop/HomeTest.h"

struct InboxPresenterTest : HomeTest {
    // Gives the fields without the outer braces, so that a caller can append more, as the history
    // does with "s". The id is also the day in December, so it must have one digit. 03:00 is shown
    // as 12:00, nine hours later.
    static std::string Letter(int id, int kind, int thing, int amount = 1)
    {
        const std::string time = Format("2026-12-0{0} 03:00:00", {id});
        return Format(R"("id": {0}, "r": {1}, "ri": {2}, "qty": {3}, "ed": true, "d": "いつもありがとうございます。", "ct": "{4}", "ut": "{4}")",
                      {id, kind, thing, amount, time});
    }
    // Rows without the outer brackets, with ids from 101 to 100 + count. The first row is fixed,
    // so count must be at least 1.
    static std::string Sires(int count)
    {
        std::string sires = R"({"id": 101, "cli": 13})";
        for (int id = 102; id <= 100 + count; ++id) sires += R"(, {"cli": 13, "id": )" + std::to_string(id) + "}";
        return sires;
    }
    // `letters` are the JSON rows, separated by commas.
    void OpenInbox(const std::string& letters, bool isAtCamp = false)
    {
        // Going home on each call closes what the case before left open. The camp is entered from
        // there, so that the inbox can be tested from both places.
        GoHome();
        if (isAtCamp) {
            WorldLevelManager::Instance()->ExecuteLoadTraining();
            Play(3);
        }
        Answer("GET u/ib/l/0", R"({"uib": [)" + letters + "]}");
        Tap("MailButton");
        Play(0.5);
    }
    // Answers for the letter with id 1 only. The reply follows a comma, so it must hold at least
    // one field and no outer braces.
    void AnswerToLetter(const std::string& reply)
    {
        Answer("GET u/ib/1", R"({"uib": [{"id": 1}], "vc": {"p": 0, "f": 20}, )" + reply + "}");
    }
};

TEST_F(InboxPresenterTest, EachThingIsThereWhenItIsTaken)
{
    // The replies give the new stock, not what was added: 3 meals and one more make 4, and 1000
    // gold becomes 1001.
    const struct { int kind, thing; const char* reply; const char* answer; } letters[] = {
        {1, 7, R"("ui": [{"id": 2, "qty": 4}])", "残飯\nを受け取りました。"},
        {1, 2, R"("ui": [{"id": 1, "qty": 1001}])", "ゴールド\nを受け取りました。"},
        {2, 102, R"("ui": [{"id": 9, "ii": 102, "qty": 1}])", "早瀬ながれの券\nを受け取りました。"},
        {3, 301, R"("ui": [], "ur": [{"id": 7, "cli": 1}])", "ハジメテノサンポ\nを受け取りました。"},
        {3, 101, R"("ui": [], "ur": [{"id": 8, "cli": 13}])", "ユキドケヌメリ\nを受け取りました。"},
    };
    for (const auto& [kind, thing, reply, answer] : letters) {
        SCOPED_TRACE(answer);
        OpenInbox("{" + Letter(1, kind, thing) + "}");
        // After a refusal the letter must still be there for the second try.
        Refuse("GET u/ib/1");
        Tap("受け取る");
        Tap("OK");
        AnswerToLetter(reply);
        Tap("受け取る");
        Play(0.5);
        EXPECT_TRUE(Sees(answer));
        Tap("OK");
        Play(0.5);
        EXPECT_FALSE(Sees("受け取る"));
        BackHome();
    }
}

TEST_F(InboxPresenterTest, WhatHasNoRoomStaysInItsLetter)
{
    // The 3 meals from HomeTest and 9997 more would make 10000, which is too many. With exactly
    // 100 sires, one more could go over the limit; with 101 it is already passed, and a ticket
    // gets the sterner message.
    const struct { int kind, thing, amount; std::string owned; const char* answer; } letters[] = {
        {1, 7, 9997, "", "残飯は\nこれ以上受け取れません。"},
        {3, 1, 1, R"({"id": 11, "cli": 10}, {"id": 12, "cli": 10}, {"id": 13, "cli": 10}, {"id": 14, "cli": 10}, {"id": 15, "cli": 10},
                     {"id": 16, "cli": 10}, {"id": 17, "cli": 10})", "牧場に空きがありません。"},
        {3, 51, 1, R"({"id": 21, "cli": 12}, {"id": 22, "cli": 12}, {"id": 23, "cli": 12}, {"id": 24, "cli": 12})", "牧場に空きがありません。"},
        {3, 301, 1, R"({"id": 31, "cli": 4}, {"id": 32, "cli": 4}, {"id": 33, "cli": 4})", "調教所に空きがありません。"},
        {3, 101, 1, Sires(100), "このままでは父なめ所有数を\nオーバーする可能性があります。\n売却などで父なめ所有数を\n減らして下さい。"},
        {4, 19, 1, Sires(101), "所有できる 父なめ が\n上限を超えています。\n父なめ を売却してください。"},
    };
    for (const auto& [kind, thing, amount, owned, answer] : letters) {
        SCOPED_TRACE(answer);
        OpenInbox("{" + Letter(1, kind, thing, amount) + "}");
        // Set after the inbox is open, so the room has to be judged at the moment of the tap.
        Have<UserRacerModel>("[" + owned + "]");
        Tap("受け取る");
        Play(0.5);
        EXPECT_TRUE(Sees(answer));
        Tap("OK");
        // The letter is still offered. No reply was registered, since none of these taps should
        // get as far as the server.
        EXPECT_TRUE(Sees("受け取る"));
        BackHome();
    }
}

TEST_F(InboxPresenterTest, AFoalWantsAName)
{
    OpenInbox("{" + Letter(1, 3, 1) + "}");
    // The foal arrives with a name of its own, which the one typed below has to replace.
    AnswerToLetter(R"("ui": [], "ur": [{"id": 9, "n": "ツユノハシリ", "cli": 10, "se": 1, "bgt": 20, "ci1": 5, "ci2": 5}],
        "urs": [{"id": 1, "uri": 9, "rsi": 1}], "urif": [])");
    Tap("受け取る");
    Play(1);
    Touch();
    Touch();
    Tap("NameInputField");
    Type("アサツユ");
    // The path holds the id 9 from the reply above.
    Answer("PUT ur/9/n", R"({"u": {"id": 1}, "ur": {"id": 9, "n": "アサツユ"}, "urph": []})");
    Tap("この名前にする");
    Tap("はい");
    Play(4);
    Touch();
    Play(4);
    EXPECT_TRUE(Sees("アサツユ"));
    EXPECT_TRUE(Sees("次の月へ"));
}

TEST_F(InboxPresenterTest, ABroodmareStandsOnTheFarm)
{
    OpenInbox("{" + Letter(1, 3, 51) + "}");
    AnswerToLetter(R"("ui": [], "ur": [{"id": 9, "n": "オヌメサマ", "cli": 12, "se": 2, "bgt": -48, "ci1": 2, "ci2": 2}], "urs": [], "urif": [])");
    Tap("受け取る");
    Tap("OK");
    Play(3);
    // The mare's name is visible without a tap on もどる, so taking her leads straight to the farm.
    EXPECT_TRUE(Sees("オヌメサマ"));
    EXPECT_TRUE(Sees("次の月へ"));
}

TEST_F(InboxPresenterTest, ATicketLeadsToItsLotteryAndBackToTheLetters)
{
    // The same ticket is taken on the farm and at the camp, because the way back must end where
    // the inbox was opened.
    for (const auto home : {CurrentSceneEnum::HomeGarden, CurrentSceneEnum::HomeTrainingRoom}) {
        OpenInbox("{" + Letter(1, 4, 19) + "}", home == CurrentSceneEnum::HomeTrainingRoom);
        // Even with no lottery on offer, the ticket must find its draw.
        Answer("GET g/g", R"({"gc": []})");
        AnswerToLetter(R"("ui": [], "ga": [{"url": [{"ur": {"id": 9, "n": "ドロンパ", "ri": 9, "cli": 13, "se": 1, "hi": 1, "en": 200, "ci1": 3, "ci2": 3,
            "eyi": 3, "ni": 1, "mi": 3, "cpi": 3, "ifac": true}, "urs": [], "urif": []}]}])");
        Tap("受け取る");
        Tap("はい");
        for (int seconds = 0; seconds < 60 && !Sees("backButton"); ++seconds) {
            Play(1);
            if (Sees("Ground")) Tap("Ground");
        }
        // The letter carries thing 19, and the lottery chosen for it is 11.
        EXPECT_EQ(GlobalValue::selectGachaId, 11);
        Tap("もどる");
        Play(2);
        EXPECT_TRUE(Sees("受け取りボックスは空です。"));
        Tap("OK");
        BackHome();
        EXPECT_EQ(WorldLevelManager::Instance()->CurrentSceneEnum(), home);
    }
}

TEST_F(InboxPresenterTest, LettersAreSortedThrownAwayAndTakenAllAtOnce)
{
    // Only letter 5 is a foal. Letter 1 is the ticket that is thrown away, and the other four can
    // be taken together.
    OpenInbox("{" + Letter(1, 4, 19) + "}, {" + Letter(2, 1, 7, 10) + "}, {" + Letter(3, 3, 101) + "}, {" + Letter(4, 2, 102) +
              "}, {" + Letter(5, 3, 1) + "}, {" + Letter(6, 1, 2, 12345) + "}");
    Photograph("shop/inbox");
    // Gold is counted in units of 万, so 12345 reads as 1億2345万.
    EXPECT_TRUE(Sees("12/06(日) 12:00 ゴールド x 1億2345万Ｇ"));
    Tap("SortButton");
    Tap("入手が古い順");
    // Sorted from the oldest, letter 1 comes first, and 捨てる must send its id.
    Answer("DELETE u/ib/d/1", R"({"id": 1})");
    Tap("捨てる");
    Tap("はい");
    Play(0.5);
    EXPECT_TRUE(Sees("Aランクなめクジ券\nを破棄しました。"));
    Tap("OK");
    Answer("GET u/ib/a", R"({"uib": [{"id": 2}, {"id": 3}, {"id": 4}, {"id": 6}], "ui": [], "ur": [], "vc": {"p": 0, "f": 20}, "u": {"id": 1}})");
    Tap("まとめて受け取る");
    Play(0.5);
    EXPECT_TRUE(Sees("一括で受け取りました。\n\n詳細は受け取り履歴をご確認ください。"));
    Tap("OK");
    Play(0.5);
    EXPECT_TRUE(Sees("1 / 50"));  // the foal stays, because it needs a name
    BackHome();
}

TEST_F(InboxPresenterTest, ALongListKeepsItsLettersApart)
{
    std::string letters;
    // The braces are added outside Format(), where braces mark the places to fill in.
    for (int item = 101; item <= 112; ++item)
        letters += (letters.empty() ? "{" : ", {") + Format(R"("id": {0}, "r": 2, "ri": {0}, "qty": 1, "ed": true)", {item}) + "}";
    OpenInbox(letters);
    app.service<Input>().Press({320, 900});
    // Drags the list up by 600 in steps of 20, slowly enough that lines move in and out of view on
    // the way.
    for (int y = 900; y >= 300; y -= 20) {
        Play(0.02);
        app.service<Input>().Move({320, static_cast<float>(y)});
    }
    // The finger rests before it lets go, so that the list does not run on.
    Play(0.5);
    app.service<Input>().Release({320, 300});
    Play(0.5);
    // The letters have the ids 101 to 112, so 6 is not an id here. The question must name the
    // letter shown on that very line.
    TapIn("6", "TrashButton");
    EXPECT_TRUE(Sees("太鼓もち平の券\nを破棄しますか？"));
    Tap("いいえ");
    BackHome();
}

TEST_F(InboxPresenterTest, TheHistoryShowsWhatBecameOfTheLastLetters)
{
    OpenInbox("");
    EXPECT_TRUE(Sees("受け取りボックスは空です。"));
    Tap("OK");
    Play(0.5);
    Photograph("shop/no letters");
    // An empty history and one that holds only a letter with "s": 3 must look the same.
    for (const char* nothing : {"", R"({"id": 7, "r": 1, "ri": 7, "qty": 3, "s": 3})"}) {
        Answer("GET u/ib/h/l", std::string(R"({"uib": [)") + nothing + "]}");
        Tap("履歴");
        Play(0.5);
        EXPECT_TRUE(Sees("受け取り履歴はありません。"));
        Tap("OK");
    }
    // Letters with "s" of 1 or 2 do appear, unlike the one above.
    Answer("GET u/ib/h/l", "{\"uib\": [{" + Letter(1, 3, 51) + R"(, "s": 2}, {)" + Letter(2, 1, 7) + R"(, "s": 1}]})");
    Tap("履歴");
    Play(0.5);
    Photograph("shop/history");
    EXPECT_TRUE(Sees("12/02(水) 12:00 残飯 x 1皿"));
    Tap("受け取り");
    BackHome();
}
