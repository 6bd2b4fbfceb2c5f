/*
 * Plays through the lottery as a player would: from the farm to the list of groups, through the
 * question and the draw, past the sires shown one by one, and back again. The fixture fills the
 * models, Open() feeds the groups to the list, and SeeAll() touches its way through a draw until
 * the back button shows. Replies are built as JSON text and have to be registered with Answer() or
 * Refuse() before the tap that sends the request. Draws that skip the list are handed over in
 * static fields of GlobalValue, which outlive a single test.
 */
#include "shop/GachaTopPresenter.h"

#include "data/DailyGachaModel.h"
#include "data/GachaGroupModel.h"
#include "data/UserItemModel.h"
#include "data/UserModel.h"
#include "data/UserRacerModel.h"
#include "data/UserVirtualCurrencyModel.h"
#include "engine/device/Device.h"
#include "engine/sound/Loudspeaker.h"
#include "framework/state/GlobalValue.h"
#include "support/GameTest.h"
#include "ui/CommentaryManager.h"
#include "ways/WorldLevelManager.h"

namespace {
// Two bare fields without braces, so that they can be spliced into a group that should be open
// now.
const std::string kAlways = R"("st": "2000-01-01 00:00:00", "et": "2099-12-31 23:59:59"})";
// Lottery 2 costs 0 and is the free one of the day. The prices 200 and 300 here, and 30 in the
// rare group, are each one more than what the test without money leaves the player.
const std::string kNormal = R"({"gg": {"id": 2, "n": "ノーマルなめクジ", "t": 2, "u": "lottery.html#2", )" + kAlways + R"(, "g": [
    {"id": 2, "ci": 0, "cs": 0, "cn": 1}, {"id": 3, "ci": 3, "cs": 200, "cn": 1}, {"id": 4, "ci": 3, "cs": 2000, "cn": 10, "bc": 1},
    {"id": 5, "ci": 2, "cs": 300, "cn": 1}, {"id": 6, "ci": 2, "cs": 3000, "cn": 10, "bc": 1, "cm": "もう1匹ついてくる！"}]})";
const std::string kRare = R"({"gg": {"id": 3, "n": "レアなめクジ", "t": 3, "u": "lottery.html#3", )" + kAlways + R"(, "g": [
    {"id": 7, "ci": 1, "cs": 30, "cn": 1, "cm": "C+以上が出る！"}, {"id": 8, "ci": 1, "cs": 300, "cn": 10, "bc": 1}]})";
const std::string kEvent = R"({"gg": {"id": 4, "n": "雨ごいなめクジ", "t": 4, )" + kAlways + R"(, "g": [{"id": 9, "ci": 1, "cs": 50, "cn": 1}]})";
const std::string kOver =
    R"({"gg": {"id": 9, "n": "きのうまで", "t": 4, "st": "2000-01-01 00:00:00", "et": "2000-01-02 00:00:00"}, "g": [{"id": 10, "cn": 1}]})";
// The period of this group is open, so only its kind can keep it out of the list.
const std::string kTicket = R"({"gg": {"id": 7, "n": "SSランクなめクジ", "t": 7, )" + kAlways + R"(, "g": [{"id": 13, "ci": 21, "cn": 1}]})";

// A reply with drawn sires of these ranks. The player already knows every third one.
std::string DrawOf(const std::vector<int>& ranks)
{
    // Ids count up from 1001 and each look is id % 8 + 1, so 1001 gives 2, 1007 gives 8 and 1008
    // gives 1. The first multiple of 3 is 1002, which makes the second sire the first known one.
    // Without ranks the reply is still valid JSON with an empty list.
    std::string drawn;
    int id = 1000;
    for (const int rank : ranks) {
        const std::string look = std::to_string(++id % 8 + 1);
        drawn += (drawn.empty() ? "" : ",") + (R"({"ur": {"id": )" + std::to_string(id)) + R"(, "ri": )" +
                 std::to_string(rank) + R"(, "n": "ヌメカワイエヤス", "cli": 13, "se": 1, "hi": 1, "en": 200, "ebi": 2, "ni": 1,
                 "ci1": )" + look + R"(, "ci2": )" + look + R"(, "eyi": )" + look + R"(, "mi": )" + look + R"(, "cpi": )" + look +
                 R"(, "ifac": )" + (id % 3 == 0 ? "false" : "true") + R"(}, "urs": [], "urif": []})";
    }
    return R"({"url": [)" + drawn + R"(], "ui": []})";
}

// The opening bracket comes with the first row, so count must be at least 1. Ids run from 1 to
// count, and SeeDrawForTicket() relies on id 1 being among them.
std::string Sires(int count)
{
    std::string sires;
    for (int id = 1; id <= count; ++id)
        sires += (id == 1 ? "[" : ",") + (R"({"id": )" + std::to_string(id)) + R"(, "cli": 13, "se": 1, "ri": 9, "hi": 1, "ci1": 5, "eyi": 1, "ebi": 1, "ni": 1, "mi": 1})";
    return sires + "]";
}
}

struct GachaTopPresenterTest : GameTest {
    GachaTopPresenterTest()
    {
        Have<UserModel>(R"([{"id": 1, "gs": 1, "egt": 27, "gi": 2, "si": 1, "gct": 20, "sct": 20, "ap": 8}])");
        Own(5000, 2400, 320);
    }
    // The flag is static. Left set, it would make the draws of the next test look like draws of a
    // ticket.
    ~GachaTopPresenterTest() override { GlobalValue::isTicketGacha = false; }

    // Writes to the same row ids each time, so a test can call it again to change the player's
    // wealth halfway.
    void Own(int gold, int friendPoints, int gems)
    {
        Have<UserItemModel>(R"([{"id": 1, "ii": 2, "igi": 2, "qty": )" + std::to_string(gold) +
                            R"(}, {"id": 2, "ii": 3, "igi": 3, "qty": )" + std::to_string(friendPoints) + "}]");
        Have<UserVirtualCurrencyModel>(R"({"id": 1, "p": 0, "f": )" + std::to_string(gems) + "}");
    }

    // Loads the garden anew, so a loop can call it once per case wherever the last case ended. The
    // farmer's talk has to be touched away before the button can be reached.
    void Open(const std::string& groups)
    {
        WorldLevelManager::Instance()->ExecuteLoadGarden();
        Play(4);
        while (CommentaryManager::Instance()->IsShowWindow()) Touch();
        // Groups of an earlier case would otherwise be able to stay in the list beside the new
        // ones.
        GachaGroupModel::Get()->DeleteAll();
        Answer("GET g/g", R"({"gbp": [{"id": 1, "gi": 9}], "gc": [)" + groups + "]}");
        Tap("なめクジ");
        Play(1);
    }

    // Touches the screen once for each sire that is presented.
    void SeeAll()
    {
        // The limit of 60 rounds ends a presentation that hangs. Nothing is expected here, so the
        // caller's next step has to show that the end was reached.
        for (int seconds = 0; seconds < 60 && !Sees("backButton"); ++seconds) {
            Play(1);
            if (Sees("Ground")) Tap("Ground");
        }
    }

    // Shows the draw of a ticket from the inbox, with one sire.
    void SeeDrawForTicket(int gachaId)
    {
        // Takes the place of the inbox, which would fill these fields. The two lists belong
        // together by position, and the sire with id 1 must already be in UserRacerModel.
        GlobalValue::selectGachaId = gachaId;
        GlobalValue::isTicketGacha = true;
        GlobalValue::gachaUserRacerIdList = {1};
        GlobalValue::gachaUserRacerIsFreshlyAcquiredList = {true};
        WorldLevelManager::ExecuteLoadGachaWorld();
        SeeAll();
    }
};

TEST_F(GachaTopPresenterTest, ShowsWhatIsHeldToday)
{
    Open(kTicket + "," + kOver + "," + kNormal + "," + kRare + "," + kEvent);
    Photograph("shop/lottery");
    for (const char* name : {"ノーマルなめクジ", "レアなめクジ", "雨ごいなめクジ"}) EXPECT_TRUE(Sees(name)) << name;
    for (const char* name : {"きのうまで", "SSランクなめクジ"}) EXPECT_FALSE(Sees(name)) << name;
    Tap("もどる");
    Play(1);
    EXPECT_TRUE(Sees("次の月へ"));
}

TEST_F(GachaTopPresenterTest, EveryLotteryIsDrawnAndLeadsBack)
{
    // The last entry of taps is the button of the lottery itself; those before it open the choice.
    // Lotteries 6 and 8 draw ten and add one, hence eleven ranks. Only the free draw cannot be
    // repeated.
    const struct { std::string group, lottery; std::vector<int> ranks; std::vector<std::string> taps; bool canRepeat; } cases[] = {
        {kNormal, "2", {1}, {"きょうの1回 無料！"}, false},
        {kNormal, "3", {3}, {"クジをえらぶ", "3"}, true},
        {kNormal, "6", {1, 2, 3, 4, 5, 6, 1, 2, 3, 4, 5}, {"クジをえらぶ", "6"}, true},
        {kRare, "8", {5, 6, 7, 8, 9, 10, 11, 12, 5, 6, 7}, {"8"}, true},
        {kEvent, "9", {12}, {"9"}, true},
    };
    for (const auto& [group, lottery, ranks, taps, canRepeat] : cases) {
        SCOPED_TRACE("lottery " + lottery);
        const std::string call = "GET g/r/" + lottery;
        Open(group);
        // Each draw is refused first, to prove that the screen can still be used after an error.
        Refuse(call);
        for (const auto& tap : taps) Tap(tap);
        Photograph("shop/question " + lottery);
        Tap("はい");
        Tap("OK");

        Answer(call, DrawOf(ranks));
        // Only the last tap is repeated, because the choice is still open after the refusal.
        Tap(taps.back());
        Tap("はい");
        Play(4);
        Photograph("shop/box " + lottery);
        Play(6);
        Photograph("shop/sire " + lottery);
        SeeAll();
        Photograph("shop/drawn " + lottery);
        if (lottery == "9") Tap("OK");  // the inbox has a bonus
        EXPECT_EQ(Sees("もう一度引く"), canRepeat);
        Tap("もどる");
        Play(2);
        Photograph("shop/back " + lottery);
        Tap("ショップ");
    }
}

TEST_F(GachaTopPresenterTest, WithoutRoomOrMoneyNothingIsSent)
{
    // Each amount is one short: 299 for a price of 300, 199 for 200 and 29 for 30.
    Own(299, 199, 29);
    Open(kNormal + "," + kRare);
    // With the free draw used up, the normal group offers the lotteries that cost something.
    DailyGachaModel::Get()->SetExecuted();
    // Counted after Open(), which sends a request of its own.
    const auto count = server.asked.size();
    Tap("7");
    Tap("OK");
    Tap("クジをえらぶ");
    for (const char* lottery : {"3", "5"}) {
        Tap(lottery);
        Tap("OK");
    }
    Tap("もどる");

    // Now there is money enough, so only the 100 sires can be the reason for a refusal.
    Own(5000, 2400, 320);
    Have<UserRacerModel>(Sires(100));
    for (const char* button : {"7", "GachaNormalButton"}) {
        Tap(button);
        Tap("OK");
    }
    EXPECT_EQ(server.asked.size(), count);
}

// The server may have counted a free draw whose reply was lost.
TEST_F(GachaTopPresenterTest, AFreeDrawThatWasRefusedIsFreeAgainTomorrow)
{
    Open(kNormal);
    Refuse("GET g/r/2", 8405);
    Tap("きょうの1回 無料！");
    Tap("はい");
    Tap("OK");
    // The choice of paid lotteries has replaced the free button, so the refused draw counts as
    // used.
    EXPECT_TRUE(Sees("クジをえらぶ"));

    // Forgetting the record of the day stands in for the next morning.
    DailyGachaModel::Get()->DeleteAll();
    Answer("GET g/r/2", DrawOf({1}));
    Tap("きょうの1回 無料！");
    Tap("はい");
    SeeAll();
    Tap("もどる");
}

TEST_F(GachaTopPresenterTest, AnOldFriendIsNotIntroducedAgain)
{
    Open(kNormal);
    Have<UserRacerModel>(R"([{"id": 1, "n": "ヌメカワイエヤス", "cli": 13, "se": 1, "ri": 1, "hi": 1, "ci1": 5, "eyi": 1, "ebi": 1, "ni": 1, "mi": 1}])");
    // Set by hand instead of with SeeDrawForTicket(), which would mark the sire as new and the
    // draw as one of a ticket.
    GlobalValue::selectGachaId = 2;
    GlobalValue::gachaUserRacerIdList = {1};
    GlobalValue::gachaUserRacerIsFreshlyAcquiredList = {false};
    WorldLevelManager::ExecuteLoadGachaWorld();
    // Does not tap as SeeAll() does, since the scene must reach its end without ever presenting
    // the sire.
    for (int seconds = 0; seconds < 60 && !Sees("backButton"); ++seconds) {
        Play(1);
        EXPECT_FALSE(Sees("Ground"));
    }
    Photograph("shop/old friend");
    EXPECT_FALSE(Sees("はじめて"));
}

// The last draw is still on the screen.
TEST_F(GachaTopPresenterTest, ARefusedDrawLeavesTheOneBefore)
{
    Open(kRare);
    Answer("GET g/r/7", DrawOf({9}));
    Tap("7");
    Tap("はい");
    SeeAll();
    Refuse("GET g/r/7");
    Tap("もう一度引く");
    Tap("はい");
    Tap("OK");
    // The details are opened from the result of the first draw, so its sire must have survived the
    // refusal.
    Tap("EnvelopeButton");
    Play(2);
    EXPECT_TRUE(Sees("はじめまして！"));
}

// Even if the music of the last draw, which is the same, still plays.
TEST_F(GachaTopPresenterTest, EachDrawBeginsWithItsJingle)
{
    struct Ear : Loudspeaker {
        void Play(const std::shared_ptr<Voice>&, const AudioClip& clip) override { jingles += clip.Name() == "bgm_29"; }
        int jingles = 0;
    };
    // The app owns the Ear; the reference only reads its count. It has to be in place before the
    // draw whose music it should hear.
    const Ear& ear = static_cast<Ear&>(app.Use<Loudspeaker>(std::make_unique<Ear>()));
    Open(kRare);
    Answer("GET g/r/7", DrawOf({0}));
    Tap("7");
    Tap("はい");
    SeeAll();
    EXPECT_EQ(ear.jingles, 1);
    Tap("もう一度引く");
    Tap("はい");
    Play(2);
    SeeAll();
    // The count runs on over both draws, so 2 means exactly one more jingle.
    EXPECT_EQ(ear.jingles, 2);
}

TEST_F(GachaTopPresenterTest, TheBackKeyClosesTheDetailsBeforeTheDraw)
{
    Open(kRare);
    Answer("GET g/r/7", DrawOf({9}));
    Tap("7");
    Tap("はい");
    SeeAll();
    Tap("EnvelopeButton");
    Play(2);
    // The first press may only close the details and leave the result standing; the second leaves
    // the result for the list.
    Back();
    Play(2);
    EXPECT_TRUE(Sees("もう一度引く"));
    Back();
    Play(2);
    EXPECT_TRUE(Sees("レアなめクジ"));
}

TEST_F(GachaTopPresenterTest, AnEmptyDrawLeadsBackToo)
{
    Open(kRare);
    Answer("GET g/r/7", DrawOf({}));
    Tap("7");
    Tap("はい");
    SeeAll();
    Tap("もどる");
    Play(2);
    EXPECT_TRUE(Sees("レアなめクジ"));
}

// The lottery of the ticket can also be paid with gems.
TEST_F(GachaTopPresenterTest, WhoHadARareTicketMayPayForTheNextDraw)
{
    // Lottery 7 belongs to this group and has a price of 30, unlike lottery 13 of the ticket
    // group, which has none.
    Open(kRare);
    Have<UserRacerModel>(Sires(1));
    SeeDrawForTicket(7);
    Answer("GET g/r/7", DrawOf({9}));
    Tap("もう一度引く");
    Tap("はい");
    Play(2);
    SeeAll();
    Tap("もどる");
    Play(3);
    // The second draw was paid for, yet the way back still leads to the inbox where the ticket
    // was.
    EXPECT_TRUE(Sees("Canvas - InBox"));
}

// A ticket from the inbox allows one draw, and leads back to the inbox.
TEST_F(GachaTopPresenterTest, ATicketIsDrawnOnceAndTooManySiresAreTold)
{
    Open(kTicket);
    Have<UserRacerModel>(Sires(101));
    SeeDrawForTicket(13);
    EXPECT_FALSE(Sees("もう一度引く"));
    Back();
    Play(1);
    // This message appears on leaving because 101 sires are held.
    Tap("OK");
    Play(3);
    EXPECT_EQ(WorldLevelManager::Instance()->CurrentSceneEnum(), CurrentSceneEnum::HomeGarden);
}

TEST_F(GachaTopPresenterTest, TheOddsAreToldBeforeOnePays)
{
    Open(kRare);
    Tap("確率");
    Play(1);
    Photograph("shop/odds");
    // The end of the address is the "u" field of the rare group.
    EXPECT_THAT(DeviceCalls::Get().all, testing::Contains(testing::EndsWith("/web/lottery.html#3")));
    Tap("もどる");
    // After the page is closed, the lottery must be within reach again.
    Tap("7");
}

TEST_F(GachaTopPresenterTest, ThePedigreeOfADrawnSireLeadsBackToHim)
{
    Open(kEvent);
    Answer("GET g/r/9", DrawOf({9}));
    Tap("9");
    Tap("はい");
    // 1001 is the id that DrawOf() gives to its first sire.
    Answer("GET p/u/1001", R"({"pu": {"pl": []}})");
    Tap("血統");
    Play(1);
    EXPECT_FALSE(Sees("血統"));
    Tap("もどる");
    Play(1);
    EXPECT_TRUE(Sees("血統"));
    SeeAll();
}
