/*
 * Plays battles through the real screens, from joining the team to the result, against a server
 * whose replies each test prepares. Tap() and Play() drive the screens and the clock; Refuse() and
 * Answer() must come before the tap that sends the request. Tests that begin later in the flow put
 * rows straight into the models instead of tapping their way there. The ids tie it together: slug
 * 3 has the battle copy 9 in slot 3, and Battle() is battle 5 with that copy.
 */
#include "raceflow/BattleEntryPresenter.h"

#include "data/GameBattleCreateModel.h"
#include "data/RaceResultModel.h"
#include "data/ServerTime.h"
#include "data/UserBattleRacerModel.h"
#include "data/UserHoldRaceModel.h"
#include "engine/Time.h"
#include "engine/ui/Screen.h"
#include "race/presentation/RaceStateProcessor.h"
#include "raceflow/BattleMainPresenter.h"
#include "raceflow/RaceEntryTest.h"
#include "ui/LevelManager2.h"
#include "ui/WorldLoader.h"
#include "ways/MainView.h"

// For tests of battles. The player's slug イナズマ is three years old and in the highest class.
struct BattleTest : RaceEntryTest {
    BattleTest()
    {
        Have<UserRacerModel>(R"([{"id": 3, "cli": 6, "bgt": -10, "bc": 4}])");
        Have<UserItemModel>(R"([{"id": 1, "ii": 2, "igi": 2, "qty": 250000}])");
        // Battle() counts its start time from the same clock, so the countdowns on screen agree
        // with the seconds a test asks for.
        ServerTime::Initialize(Time::UtcNow().Text("yyyy-MM-dd HH:mm:ss"));
        UserModel::Player()->UpdateField({{"ldt", Time::UtcNow().Text("yyyy-MM-dd HH:mm:ss")}});
        MainView::CreateHomeFooterUI();
    }

    static void Join() { UserBattleRacerModel::UpdateById(*Json::Read(kRacer)); }
    // The slug has to join first, since the battle screen is opened for its copy, number 9.
    void OpenForm()
    {
        Join();
        CommonView::CreateBattleMain(9);
        Tap("レースをひらく");
    }

    // The start is relative to now, so a battle is still ahead whenever the tests run. It has not
    // been held yet: ihr is false.
    static std::string Battle(double secondsAhead)
    {
        return Json::Write(ValueMap{{"id", 5}, {"buri", 9}, {"bii", 20170311}, {"n", "雨宮しとね"}, {"jc", 12}, {"ri", 101},
                                    {"crwi", 3}, {"crci", 1}, {"ai", 3}, {"ihr", false},
                                    {"st", Time::UtcNow().AddSeconds(secondsAhead).Text("yyyy-MM-dd HH:mm:ss")}});
    }
    // Slug 0 is the player's. The remainders keep looks and jockeys within their ranges for any
    // count, and the owners take turns, starting with the last of the four.
    static std::string Members(int count)
    {
        constexpr const char* kOwners[] = {"雨宮しとね", "苔むすび", "のろし三平", "ミドリ"};
        ValueList members;
        for (int id = 0; id < count; ++id)
            members.push_back(ValueMap{{"id", id}, {"n", id == 0 ? "イナズマ" : "ノンビリヤ"}, {"ow", kOwners[(id + 3) % 4]},
                                       {"ji", 1 + id % 12}, {"tr", 12}, {"tw", id}, {"ci1", 1 + id % 7}, {"ci2", 1 + id % 7},
                                       {"eyi", 1 + id % 8}, {"ebi", 1 + id % 6}, {"ni", 1 + id % 5}, {"mi", 1 + id % 8}});
        return Json::Write(members);
    }

    // Calls `act` twice: the first time the server refuses the request.
    void TryTwice(const std::string& request, const std::string& reply, const std::function<void()>& act)
    {
        Refuse(request);
        act();
        Tap("OK");
        Answer(request, reply);
        act();
        Play(0.5);
    }

    static constexpr const char* kRacer = R"({"id": 9, "uri": 3, "crti": 3, "n": "イナズマ", "se": 1, "ag": 3, "cli": 6, "ri": 8,
        "ci1": 6, "ci2": 6, "eyi": 6, "ebi": 3, "ni": 2, "mi": 1, "cpi": 5, "di": 5, "fi": 3, "sp": 70, "st": 60, "ac": 50,
        "spr": 40, "w": 402, "iw": 400, "ji": 1, "tr": 12, "tw": 5, "hi": 3, "sirn": "ゴロゴロウ", "brmn": "サクラ"})";
};

TEST_F(BattleTest, FromTheTeamToTheResult)
{
    Tap("対戦");
    Play(4);
    Photograph("battle-slots-advice");
    Touch();
    // Buttons have the same names in every slot, so the search begins at the slot's number.
    const auto slot = [&](const char* number) { return app.stage().Find("Slots")->FindDescendant(number); };
    const auto tapIn = [&](const char* number, const char* button) {
        TapAt(Screen::MiddleOf(*slot(number)->FindDescendant(button)));
        Play(0.5);
    };
    Play(0.5);
    tapIn("5", "RegisterButton");
    Play(4);
    Touch();  // no slug fits, so the screen closes
    Play(0.5);
    tapIn("3", "RegisterButton");
    Play(4);
    Touch();
    // The address names the slug and then the slot, which are both 3 here. The reply brings the
    // new battle copy, number 9, which the later requests use.
    TryTwice("POST bur/ur/3/brt/3", std::string(R"({"bur": )") + kRacer + R"(, "ur": {"id": 3}})", [&] {
        Tap("登録");
        Tap("はい");
    });
    Photograph("battle-register");
    EXPECT_TRUE(Sees("登録ずみ"));
    // A slug that has just joined cannot be registered again from here.
    EXPECT_FALSE(Sees("ExecuteButton"));
    Back();
    Play(0.5);
    Photograph("battle-slots");

    Tap("対戦へ");
    Play(0.5);
    Photograph("battle-search");
    Tap("RaceIdInputField");
    Type("20170311");
    TryTwice("GET ub/bi/20170311", R"({"ub": {"id": 1, "cii": 20170311, "ri": 101, "ai": 3, "st": "2026-12-23 07:30:00"},
        "ou": {"userId": 1, "name": "雨宮しとね"}})", [&] { Tap("SearchButton"); });
    Photograph("battle-found");
    // The battle was found as number 1, but this reply calls it 5. The requests that follow must
    // use the number from the reply.
    TryTwice("POST ub/1/bur/9", R"({"ub": )" + Battle(3723) + R"(, "jr": )" + Members(1) + "}", [&] {
        Tap("このレースに出る");
        Tap("はい");
    });
    EXPECT_TRUE(Sees("登録状況 1 / 12"));
    TryTwice("GET ub/5/bur/9", R"({"ub": )" + Battle(3723) + R"(, "jr": )" + Members(12) + "}", [&] { Tap("更新"); });
    Photograph("battle-entry");
    EXPECT_TRUE(Sees("登録状況 12 / 12"));

    // The reply also carries the simulated race in utsi. It has to be there before the race card
    // can open. The start is still an hour away, so only the button can have begun it.
    TryTwice("PUT ub/5/bur/9", R"({"ub": )" + Battle(3723) + R"(, "jr": )" + Members(12) + R"(, "utsi": )" + HeldRace(2101) + "}",
             [&] { Tap("いますぐスタート"); });
    Photograph("battle-card");
    Tap("詳細");
    Play(0.5);
    Photograph("battle-course");
    // The course window is also used outside battles, but here it must not promise prize money.
    EXPECT_FALSE(Sees("賞金"));
    Back();
    Play(0.5);
    // Prepared before the tap, because starting the race sends the report at once. It marks the
    // battle as held, so it no longer waits.
    Answer("PUT ub/5", R"({"ub": {"id": 5, "ihr": true}, "bur": {"id": 9, "tr": 13}})");
    Tap("レース開始");
    // Waits for the state instead of a fixed time, for at most 30 s of play.
    for (int i = 0; i < 300 && RaceStateProcessor::Value() < RaceStateEnum::Title; ++i) Play(0.1);
    Play(0.5);
    Touch();
    Tap("スキップ");
    Tap("結果へ");
    Play(3);
    Photograph("battle-result");
    // The whole address is compared, so the earlier request to ub/5/bur/9 does not match.
    const auto report = std::ranges::find(server.asked, AppDefine::REQUEST_URI() + "ub/5", &HttpRequest::address);
    EXPECT_EQ(report->body, Json::Write(ValueMap{{"ro", RaceResultModel::Get()->FindPlayer()->Order()}}));
    Tap("次へ");
    Play(4);
    EXPECT_EQ(WorldLoader::Get().CurrentSceneEnum(), CurrentSceneEnum::HomeTrainingRoom);
    // The battle is over, so home must not offer it again.
    EXPECT_FALSE(UserBattleModel::FindWaiting());
}

TEST_F(BattleTest, WithoutItsReportItWaitsAsBefore)
{
    Join();
    UserBattleModel::UpdateById(*Json::Read(Battle(3600)));
    // The race is already here, as if the entry window had fetched it, so the battle window can
    // open directly.
    Have<UserHoldRaceModel>("[" + HeldRace(2101) + "]");
    CommonView::CreateBattleWindow();
    Play(0.5);
    Refuse("PUT ub/5");
    Tap("レース開始");
    Play(5);
    Tap("OK");
    Play(2);
    // A refused report leads back to the title. No reply with ihr true has arrived, so the battle
    // can be run again later.
    EXPECT_EQ(WorldLoader::Get().CurrentSceneEnum(), CurrentSceneEnum::Title);
    EXPECT_TRUE(UserBattleModel::FindWaiting());
}

// Otherwise, on the way back from the trophy room, the camera would fly to this slug.
TEST_F(BattleTest, ItsSlugIsNotSelectedAtHome)
{
    // Clears what an earlier test may have left, so a change can only come from the window opened
    // below.
    GlobalValue::selectedRacerId = 0;
    Join();
    UserBattleModel::UpdateById(*Json::Read(Battle(3600)));
    Have<UserHoldRaceModel>("[" + HeldRace(2101) + "]");
    CommonView::CreateBattleWindow();
    Play(0.5);
    EXPECT_EQ(GlobalValue::selectedRacerId, 0);
}

// A slug may hold two slots. Each has its own copy, from the day when the slug joined it.
TEST_F(BattleTest, TheSlotDecidesWhichCopyRuns)
{
    Join();
    // Both copies belong to slug 3 and differ in id, slot and speed. A search by slug would find
    // the same copy for both slots.
    UserBattleRacerModel::UpdateById(*Json::Read(R"({"id": 12, "uri": 3, "crti": 7, "n": "イナズマ", "sp": 90})"));
    CommonView::CreateBattleSelectSlug();
    Play(4);
    Touch();
    for (const auto& [slot, battleRacerId] : {std::pair{"3", 9}, {"7", 12}}) {
        Play(0.5);
        TapAt(Screen::MiddleOf(*app.stage().Find("Slots")->FindDescendant(slot)->FindDescendant("ExecuteButton")));
        Play(0.5);
        // Asks the open screen for the id of the copy, as both copies have the same name.
        EXPECT_EQ(app.stage().FindComponent<BattleMainPresenter>()->Racer()->Id(), battleRacerId) << slot;
        Back();
    }
}

TEST_F(BattleTest, AHostPaysOncePerRequest)
{
    OpenForm();
    Photograph("battle-create");
    Tap("主催する");
    // This attempt ends with a message and sends nothing, which the count of requests below relies
    // on.
    Tap("OK");  // the start time is too early
    // Moves the start an hour on, so that the next tap gets as far as the question.
    GameBattleCreateModel::Get()->UpdateByHour(Time::UtcNow().parts().hour + 1);
    Refuse("POST ub");
    Tap("主催する");
    Photograph("battle-create-question");
    Tap("はい");
    Play(0.5);
    EXPECT_FALSE(Sees("主催レースを作成できませんでした。"));  // the reason is shown instead
    // Two messages have to be closed before the form can be used again.
    Tap("OK");
    Tap("OK");
    Tap("主催する");
    Answer("POST ub", R"({"ub": )" + Battle(3600) + R"(, "jr": )" + Members(1) + "}");
    Tap("はい");
    Tap("OK");
    Play(0.5);
    EXPECT_TRUE(Sees("登録状況 1 / 12"));
    // Three taps on the button make two requests: the first stopped at the start time, the second
    // was refused, the third went through.
    EXPECT_EQ(std::ranges::count_if(server.asked, [](const auto& request) { return request.address.ends_with("/ub"); }), 2);

    Back();
    Play(0.5);
    Tap("対戦");
    Play(4);
    Touch();
    // The battle is kept, so the host finds it again from the menu after leaving its window.
    Tap("待っている対戦");
    Play(0.5);
    EXPECT_TRUE(Sees("登録状況 1 / 12"));
}

TEST_F(BattleTest, ListsShowAndChangeTheForm)
{
    OpenForm();
    const auto form = GameBattleCreateModel::Get()->First();
    // Picks an entry and confirms it. With "OkButton" as the option it confirms at once, which
    // shows what the list had selected when it opened.
    const auto choose = [&](const char* button, const std::string& option) {
        Tap(button);
        Play(0.5);
        if (option != "OkButton") Tap(option);
        if (option == "55分") Photograph("battle-time");
        Tap("OkButton");
        Play(0.5);
    };
    // The rows build on each other, since they all change one form. The second confirms the age
    // chosen by the first, and the last turns the 55 minutes back to 0.
    const struct { const char *button, *option; int (GameBattleCreateEntity::*value)() const; int expected; } cases[] = {
        {"AgeButton", "3歳以上", &GameBattleCreateEntity::AgeId, 3},
        {"AgeButton", "OkButton", &GameBattleCreateEntity::AgeId, 3},  // the list opens with the current choice
        {"SexButton", "♀限定", &GameBattleCreateEntity::SexId, 2},
        {"RankButton", "S以下限定", &GameBattleCreateEntity::RankId, 9},
        {"ColorButton", "金限定", &GameBattleCreateEntity::RacerColorId, 7},
        {"JockeyButton", "見習い騎手限定", &GameBattleCreateEntity::BattleJockeyId, 1},
        {"WeatherButton", "雨", &GameBattleCreateEntity::WeatherId, 3},
        {"ConditionButton", "不良", &GameBattleCreateEntity::ConditionId, 4},
        {"DistanceButton", "1600m", &GameBattleCreateEntity::RacecourseDistance, 1600},
        {"RaceCourseButton", "Option_1", &GameBattleCreateEntity::RacecourseDistance, 1600},  // the same place
        {"RaceCourseButton", "古都", &GameBattleCreateEntity::RacecoursePlaceId, 3},
        {"TimeButton", "55分", &GameBattleCreateEntity::Minute, 55},
        {"TimeButton", "OkButton", &GameBattleCreateEntity::Minute, 0},  // this list always opens at 0
    };
    for (const auto& [button, option, value, expected] : cases) {
        choose(button, option);
        // The form is fetched only once, so its values must change in place.
        EXPECT_EQ(((*form).*value)(), expected) << button << " " << option;
    }
    Photograph("battle-form-filled");

    std::set<int> drawn;
    // The random entry has to be turned into a real course when it is chosen. So the id is never
    // 0, and four draws must give at least two courses.
    for (int i = 0; i < 4; ++i) {
        choose("RaceCourseButton", "ランダム");
        drawn.insert(form->RacecourseId());
    }
    EXPECT_GT(drawn.size(), 1u);
    EXPECT_FALSE(drawn.contains(0));
}

TEST_F(BattleTest, StartsByItselfOnce)
{
    Join();
    Have<UserHoldRaceModel>("[" + HeldRace(2101) + "]");
    // 3724 s are 1:02:04. Fractions are dropped, so a moment later the window shows 1:02:03.
    UserBattleModel::UpdateById(*Json::Read(Battle(3724)));
    CommonView::CreateBattleEntryWindow();
    Play(0.1);
    EXPECT_TRUE(Sees("01<size=22>時間</size>02<size=22>分</size>03<size=22>秒</size>"));
    Refuse("PUT ub/5/bur/9");
    // Plays 6 s past the start, so the window sends its request without a tap.
    Play(3730);
    Tap("OK");
    Play(5);
    EXPECT_TRUE(Sees("00<size=22>時間</size>00<size=22>分</size>00<size=22>秒</size>"));
    // The countdown stays at zero after the refusal, but it must not ask again.
    EXPECT_EQ(server.asked.size(), 1u);
}

TEST_F(BattleTest, LeavesTheTeam)
{
    Join();
    CommonView::CreateBattleSelectSlug();
    Play(4);
    Touch();
    Tap("詳細");
    Play(0.5);
    Photograph("battle-detail");
    Refuse("DELETE bur/dl/9");
    Tap("登録をやめる");
    Tap("はい");
    Tap("OK");
    Answer("DELETE bur/dl/9", R"({"bur": {"id": 9}})");
    // The slug stays in the team after the refusal, so the same button is tried again.
    Tap("登録をやめる");
    Tap("はい");
    Tap("OK");
    Play(0.5);
    EXPECT_FALSE(Sees("対戦へ"));
    Back();
    Play(0.5);
    // After going back no window may be left on the stack.
    EXPECT_FALSE(LevelManager2::Instance()->ExistChildInStackObject());
}

// A retired slug may stay in the team, but can never return to it. So removing it needs a warning.
TEST_F(BattleTest, WhoHasRetiredCannotComeBackToTheTeam)
{
    Join();
    // The first round asks about slug 3, which still races. The change at the end of the round
    // makes the second one ask about slug 4.
    for (const std::string warning : {"", "\n\nもう引退しているので、\nはずすと もどれません。"}) {
        CommonView::CreateBattleSlugDetail(9);
        Tap("登録をやめる");
        Play(0.5);
        EXPECT_TRUE(Sees("イナズマを\n対戦用なめ登録から\n削除しますか？" + warning));
        Tap("いいえ");
        Back();
        Play(0.5);
        UserBattleRacerModel::UpdateById(*Json::Read(R"({"id": 9, "uri": 4})"));  // slug 4 has retired; 3 still races
    }
    CommonView::CreateBattleRegisterSlug(3);
    Play(4);
    Touch();
    const std::string warning = "\n\nいまのイナズマは\nもう引退しているので、\nはずすと もどれません。";
    // Here the warning is about the slug that would be replaced, number 4. It counts as retired
    // when it has no row, and also when its row has class 14.
    const struct { const char* ofTheTeam; std::string warning; } cases[] = {
        {"[]", warning}, {R"([{"id": 4, "cli": 6}])", ""}, {R"([{"id": 4, "cli": 14}])", warning}};
    for (const auto& [ofTheTeam, expected] : cases) {
        // The registration screen stays open while the rows change, so each tap must look up the
        // state afresh.
        Have<UserRacerModel>(ofTheTeam);
        Tap("登録");
        Play(0.5);
        Photograph("battle-replaces");
        EXPECT_TRUE(Sees("イナズマを\n3歳♂の対戦用なめとして\n登録しますか？" + expected)) << ofTheTeam;
        Tap("いいえ");
    }
}
