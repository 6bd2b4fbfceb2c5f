/*
 * Tests the way from the title screen to the farm in two settings. FirstDayTest plays a new game
 * against the local game server, by the texts on the buttons, and can restart at each stored step.
 * TitleScenePresenterTest begins with a complete set of saved tables and prepared replies, then
 * damages files, refuses requests or changes replies before it taps the start button. What the
 * login fetched is read from the list of requests, and success means that IsOnFarm() holds.
 */
#include "home/TitleScenePresenter.h"

#include <chrono>
#include <filesystem>

#include "data/GameUserMissionModel.h"
#include "data/UserAccountModel.h"
#include "data/UserBattleMemberModel.h"
#include "data/UserBattleModel.h"
#include "data/UserBattleRacerModel.h"
#include "data/UserCompletedMissionModel.h"
#include "data/UserFriendModel.h"
#include "data/UserHoldRaceModel.h"
#include "data/UserInboxModel.h"
#include "data/UserItemModel.h"
#include "data/UserModel.h"
#include "data/UserRaceRecordModel.h"
#include "data/UserRacecourseWeatherModel.h"
#include "data/UserRacerInbredFactorModel.h"
#include "data/UserRacerModel.h"
#include "data/UserRacerPregnancyHistoryModel.h"
#include "data/UserRacerSkillModel.h"
#include "data/UserVirtualCurrencyModel.h"
#include "engine/device/Device.h"
#include "framework/GameConstants.h"
#include "net/LocalServerTest.h"
#include "store/PlayerPrefRepository.h"
#include "store/cipher/Encrypt.h"
#include "ui/CanvasTemplate.h"
#include "ui/CommentaryManager.h"
#include "ui/WorldLoader.h"

namespace {
// The scene alone is not enough, because some steps of the tutorial take place in the garden too.
bool IsOnFarm()
{
    return WorldLoader::Get().CurrentSceneEnum() == CurrentSceneEnum::HomeGarden &&
           !UserModel::Player()->IsGameStateTutorial();
}
}

// Plays the first hour of a new game on the local game server.
struct FirstDayTest : LocalServerTest {
    void SkipStory()
    {
        WaitFor([&] {
            Touch();
            return Sees("はじめる");
        });
    }
    void Listen()
    {
        // A talk needs a moment to begin. Without this second, NobodyTalks() would hold before the
        // first line appears, and the wait would end at once.
        Play(1);
        WaitFor([&] {
            if (!NobodyTalks()) Touch();
            return NobodyTalks();
        });
    }
    void ListenAndTap(const std::string& what)
    {
        // The button can be in sight while somebody still talks. So the talk is first moved on
        // until the button shows, then heard to its end, and only then is the button tapped.
        WaitFor([&] {
            if (!NobodyTalks()) Touch();
            return Sees(what);
        });
        Listen();
        TapWhenThere(what);
    }
    // Taps the button to which the tutorial points.
    void Follow(const std::string& what)
    {
        // A button may be visible before the tutorial gets to it. Waiting for the guide as well
        // keeps the tap from coming too early.
        WaitFor([&] {
            if (!NobodyTalks()) Touch();
            return Sees("Guide") && Sees(what);
        });
        Photograph("first hour " + what);
        Tap(what);
    }
    // Waits until the server has stored this step. If `leavesEachTime`, then restarts the game.
    void Reach(GameStateEnum state)
    {
        WaitFor([&] { return UserModel::Player()->GameStateType() == state; });
        if (!leavesEachTime) return;
        // After this restart the landing has to bring the player back to the very screen on which
        // the next line of PlayFirstHour() goes on.
        WorldLoader::Get().ExecuteLoadTitle();
        SkipStory();
        TapWhenThere("はじめる");
    }
    void Begin();
    void PlayFirstHour();
    static bool NobodyTalks() { return !CommentaryManager::Instance()->IsShowWindow(); }
    void ListenUntil(const std::function<bool()>& isOver)
    {
        // Waits for the talk to start before touching anything. Unlike Listen(), it ends with the
        // given event and not with the closing of the window, so it also fits a talk that leads
        // into another scene.
        WaitFor([] { return CommentaryManager::Instance()->IsShowWindow(); });
        WaitFor([&] {
            Touch();
            return isOver();
        });
    }

    // Has to be set before Begin(). Besides Reach(), the script itself looks at it, where a
    // restart leaves out a dialog or a ticket.
    bool leavesEachTime = false;
};

void FirstDayTest::Begin()
{
    WorldLoader::Get().ExecuteLoadTitle();
    SkipStory();
    TapWhenThere("はじめる");
    // Refusing the terms leads back to the title, so the start button is needed a second time
    // before they can be accepted.
    TapWhenThere("同意しない");
    TapWhenThere("はじめる");
    TapWhenThere("同意する");
    // No name is typed, so the one offered is taken. The test that returns to the farm expects it
    // to be ヴェルコ.
    TapWhenThere("決定");
    TapWhenThere("はい");
    WaitFor([&] { return Sees("この子にする"); });  // advice is also shown during the download
}

// One script serves both tests. Each Reach() stands behind the taps that complete a step, so a
// restart happens only once the new state has arrived, and the lines after it must work with and
// without a restart.
void FirstDayTest::PlayFirstHour()
{
    using enum GameStateEnum;
    Reach(TUTORIAL_START);
    ListenAndTap("この子にする");
    TapWhenThere("はい");
    TapWhenThere("OK");
    Reach(TUTORIAL_PHASE0);
    ListenAndTap("おまかせ");
    TapWhenThere("この名前にする");
    TapWhenThere("はい");
    Reach(TUTORIAL_PHASE1);
    Follow("合宿所へ");
    TapWhenThere("はい");
    Reach(TUTORIAL_PHASE2);
    Follow("調教");
    Follow("調教師に おまかせ");
    Follow("調教する");
    Reach(TUTORIAL_PHASE2A);
    Follow("残飯");
    TapWhenThere("はい");
    Reach(TUTORIAL_PHASE3);
    Follow("レース");
    Follow("出走");
    Follow("この騎手で出走");
    TapWhenThere("OK");
    // A player who stays has a second dialog to confirm here. After the restart in the Reach()
    // above there is only one.
    if (!leavesEachTime) TapWhenThere("OK");
    Reach(TUTORIAL_PHASE4);
    TapWhenThere("スキップ");
    ListenAndTap("レース開始");
    // The skip button is already visible while SkipWaits covers the time in which it cannot be
    // used yet, so both are checked.
    WaitFor([&] { return Sees("SkipButton") && !Sees("SkipWaits"); });
    Tap("SkipButton");
    TapWhenThere("結果へ");
    // Only when the result is on the screen is the step awaited. After a restart the same result
    // has to be there again, as the next tap needs its button.
    WaitFor([&] { return Sees("次へ"); });
    Reach(TUTORIAL_PHASE5);
    TapWhenThere("次へ");
    WaitFor([&] {  // after a win or a loss
        // The number of dialogs and spoken lines depends on how the race ended. The loop answers
        // whatever is there until the closing button appears.
        if (Sees("OK")) Tap("OK");
        else if (!NobodyTalks()) Touch();
        return Sees("わかった");
    });
    Tap("わかった");
    Follow("次の月へ");
    Reach(TUTORIAL_PHASE6);
    Follow("なめクジ");
    Follow("GachaNormalButton");
    TapWhenThere("はい");
    Reach(TUTORIAL_PHASE7);
    // The ticket is only on the screen for a player who has stayed. After a restart the script
    // goes straight on to breeding.
    if (!leavesEachTime) {
        WaitFor([&] {
            Touch();  // opens the ticket, and shows the sire
            return Sees("backButton");
        });
        Tap("backButton");
    }
    Follow("子作り");
    Follow("SelectButton");
    Follow("子作りする");
    TapWhenThere("はい");
    if (!leavesEachTime) TapWhenThere("OK");
    Reach(TUTORIAL_PHASE8);
    ListenAndTap("わかった");
    ListenUntil([&] { return Sees("OK"); });
    Tap("OK");
    // The last talk ends by changing the scene, so the scene is what to wait for. No Reach()
    // follows, as the tutorial is over.
    ListenUntil([] { return WorldLoader::Get().CurrentSceneEnum() == CurrentSceneEnum::HomeTrainingRoom; });
    EXPECT_EQ(UserModel::Player()->GameStateType(), GameStateEnum::NORMAL);
}

TEST_F(FirstDayTest, LeadsToTheFarmAndTheNextOneThereAtOnce)
{
    Begin();
    PlayFirstHour();

    // The second start meets no terms, no name and no tutorial: one tap has to be enough to reach
    // the farm.
    WorldLoader::Get().ExecuteLoadTitle();
    SkipStory();
    TapWhenThere("はじめる");
    WaitFor(IsOnFarm);
    EXPECT_EQ(UserModel::Player()->Name(), "ヴェルコ");
    EXPECT_EQ(UserRacerModel::Get()->FindAllRacer().size(), 1u);
}

TEST_F(FirstDayTest, CanBeLeftAtEveryStep)
{
    leavesEachTime = true;
    Begin();
    PlayFirstHour();
    // A step that was carried out again after a restart would leave a second racer or sire behind.
    EXPECT_EQ(UserRacerModel::Get()->FindAllRacer().size(), 1u);
    EXPECT_EQ(UserRacerModel::Get()->FindAllSire().size(), 1u);
}

struct TitleScenePresenterTest : GameTest {
    TitleScenePresenterTest()
    {
        // Everything is saved before the title is loaded, so that a plain login finds all it needs
        // on the device.
        for (const auto& table : MasterTables::All()) table.Get()->Save();
        // This masterHash equals the "h" in kLogIn. That is how the master tables count as current
        // and the login does not ask for them.
        SaveRow<UserAccountModel>(R"({"id": 0, "clientCode": "a", "clientPassword": "b", "masterHash": "same"})");
        SaveRow<UserModel>(kOwner);
        // An empty table still has to be saved, because a table without a file is fetched from the
        // server.
        SaveEmpty<GameUserMissionModel, UserCompletedMissionModel, UserFriendModel, UserHoldRaceModel, UserItemModel, UserInboxModel,
                  UserRacecourseWeatherModel, UserRaceRecordModel, UserRacerModel, UserRacerInbredFactorModel,
                  UserRacerPregnancyHistoryModel, UserRacerSkillModel, UserVirtualCurrencyModel>();
        UserBattleRacerModel::Get()->SaveSync();
        UserBattleModel::Get()->SaveSync();
        UserBattleMemberModel::Get()->SaveSync();
        Answer("POST a/l", kLogIn);
        Answer("GET f/l", kFriends);
        Answer("GET rd/ta/users", kOwners);
        Answer("GET rd/u", std::string(R"({"ui": [], "vc": {"id": 1}, "u": )") + kOwner + "}");
        Answer("GET u/d", R"({"lb": {"cbi": 0, "tbi": 0}})");
        WorldLoader::Get().ExecuteLoadTitle();
        Play(1);
        // Skips the story, so each test body begins at the title with the start button ready.
        Touch();
    }
    static constexpr const char* kLogIn =
        R"({"at": "t", "c": {"b": "46721", "f": "false"}, "m": {"h": "same", "v": "1"}})";

    static constexpr const char* kFriends = R"({"fl": []})";
    static constexpr const char* kOwner = R"({"id": 1, "n": "ヴェルコ", "gs": 1, "gi": 1, "si": 1})";
    static constexpr const char* kOwners = R"({"u": [{"id": 1, "n": "ヴェルコ", "gs": 1, "gi": 1, "si": 1}]})";

    template <class Model>
    static void SaveRow(const std::string& row) { Model::Get()->UpdateAndSave(*Json::Read(row)); }
    template <class... Models>
    static void SaveEmpty() { (Models::Get()->Save(), ...); }
    static std::string FileOf(const char* rowClass)
    {
        // The file is named after the hash of the row's class, not the model's. The copy of the
        // account therefore has a name of its own, the hash of "UserAccountEntity copy".
        return Files::PersistentDataPath() + "/EFKAFOE12pokeDDfie/" + Encrypt::SHA1Key(rowClass);
    }
    std::string Asked() const
    {
        std::string calls;
        // Cuts off the common address by its length and puts a space after each request. Expected
        // texts therefore end with a space, and they check the order as well.
        for (const auto& request : server.asked) calls += request.address.substr(AppDefine::REQUEST_URI().size()) + " ";
        return calls;
    }
};

TEST_F(TitleScenePresenterTest, WhatWasNotSavedIsFetchedAgain)
{
    // A 1 marks a table whose data did not get saved, a 0 one that is in order. The two marks of 1
    // lead to the requests rd/ta/users and rd/u.
    PlayerPrefRepository::SetValue("user_virtual_currency", 1, "database");
    PlayerPrefRepository::SetValue("users", 1, "database");
    PlayerPrefRepository::SetValue("user_items", 0, "database");
    server.asked.clear();
    Tap("はじめる");
    Play(3);
    EXPECT_EQ(Asked(), "a/l f/l rd/ta/users rd/u u/d ");
    EXPECT_TRUE(IsOnFarm());
}

TEST_F(TitleScenePresenterTest, ThePlayerHearsWhenTheServerHadToTakeItsCopy)
{
    // Differs from kLogIn only in "copies", so that field alone brings up the message.
    Answer("POST a/l", R"({"at": "t", "c": {"b": "46721", "f": "false"}, "m": {"h": "same", "v": "1"}, "copies": 1})");
    Tap("はじめる");
    Play(1);
    EXPECT_TRUE(Sees(GameConstants::DialogMessage::FromTheCopy));
}

TEST_F(TitleScenePresenterTest, TheScreenForATransferLeadsBack)
{
    Tap("データ引き継ぎ");
    Tap("もどる");
    Tap("はじめる");
    Play(3);
    EXPECT_TRUE(IsOnFarm());
}

TEST_F(TitleScenePresenterTest, DevelopersCanBeginAnewAndWithOtherServers)
{
    CanvasTemplate{"Prefabs/Debug/Canvas - DebugTitle", CanvasTemplate::Apart}();
    // Each tap moves on by one environment. Four of the five labels read PRODUCT, so the label
    // cannot tell them apart and the setting itself is checked after the last tap.
    for (const char* environment : {"PRODUCT", "REVIEW", "PRODUCT", "PRODUCT", "PRODUCT"}) {
        Tap("環境");
        Play(0.1);
        EXPECT_TRUE(Sees(Format("{0} {1}", {environment, AppDefine::buildDate})));
    }
    EXPECT_EQ(AppDefine::Environment, EnvironmentEnum::Production);
    Tap("データ消去");
    // With the data gone there is no account to log in with. The start button registers a new one
    // through this request, and the terms appear again.
    Answer("POST a", R"({"at": "t", "cc": "new", "c": {"b": "46721", "f": "false"}})");
    Tap("はじめる");
    Play(1);
    EXPECT_TRUE(Sees("同意する"));
}

TEST_F(TitleScenePresenterTest, TheServerReplacesADamagedFile)
{
    // The title is already open at this point, yet the damage takes effect: the tables are read
    // after the tap, not before.
    Files::Write(FileOf("UserEntity"), "scribble");
    ExpectError("users: the file");
    Tap("はじめる");
    Play(3);
    EXPECT_TRUE(IsOnFarm());
    EXPECT_EQ(UserModel::Player()->Name(), "ヴェルコ");
}

TEST_F(TitleScenePresenterTest, TheServerReplacesLostAndMistakenFiles)
{
    // The racers' file now holds readable content, but that of another table. It has to be
    // reported and replaced like a damaged one, while the two removed files are fetched without an
    // error.
    Files::Write(FileOf("UserRacerEntity"), Files::ReadText(FileOf("UserEntity")));
    std::filesystem::remove(FileOf("UserEntity"));
    std::filesystem::remove(FileOf("UserRacerSkillEntity"));
    Answer("GET rd/ta/user_racers", R"({"ur": [{"id": 3, "n": "イナズマ", "cli": 4, "w": 450}]})");
    Answer("GET rd/ta/user_racer_skills", R"({"urs": []})");
    ExpectError("user_racers: the file");
    server.asked.clear();
    Tap("はじめる");
    Play(3);
    EXPECT_TRUE(IsOnFarm());
    EXPECT_EQ(Asked(), "a/l f/l rd/ta/users rd/ta/user_racers rd/ta/user_racer_skills u/d ");
    EXPECT_EQ(UserRacerModel::Count(), 1);
}

TEST_F(TitleScenePresenterTest, ADamagedAccountDoesNotCostTheFarm)
{
    // No error is expected here, since the copy of the account steps in. The requests prove it:
    // the login is a/l, not a registration, and no table is fetched.
    Files::Write(FileOf("UserAccountEntity"), "scribble");
    server.asked.clear();
    Tap("はじめる");
    Play(3);
    EXPECT_TRUE(IsOnFarm());
    EXPECT_EQ(Asked(), "a/l f/l u/d ");

    // If the copy is damaged, too, a player on another server needs the transfer code.
    Files::Write(FileOf("UserAccountEntity"), "scribble");
    Files::Write(FileOf("UserAccountEntity copy"), "scribble");
    Answer("POST a", R"({"at": "t", "cc": "new", "c": {"b": "46721", "f": "false"}})");
    Answer("GET u/d", R"({"lb": {"cbi": 0, "tbi": 0}})");
    // Each call announces one report, so the loop allows for two about the same file.
    for (int tap = 0; tap < 2; ++tap) ExpectError("UserAccountModel: the file");
    WorldLoader::Get().ExecuteLoadTitle();
    Play(1);
    Touch();
    Tap("はじめる");
    Play(1);
    EXPECT_TRUE(Sees(GameConstants::DialogMessage::AccountIsLost));
    Tap("OK");
    Tap("同意しない");
    Tap("データ引き継ぎ");
    Tap("もどる");
    // Neither refusing the terms nor looking at the transfer screen may lose the account just
    // made. Its code is the "cc" of the registration above.
    EXPECT_EQ(UserAccountModel::Get()->First()->ClientCode(), "new");
}

TEST_F(TitleScenePresenterTest, WhateverBreaksTheTitleComesBackAndSaysWhy)
{
    // The reply lacks "m", so the login breaks off while reading it and not because of a refused
    // request.
    Answer("POST a/l", R"({"at": "t", "c": {"b": "46721", "f": "false"}})");
    ExpectError("\"m\" is missing");
    Tap("はじめる");
    Play(3);
    EXPECT_TRUE(Sees("エラーが発生しました。\nタイトルに戻ります。"));
    Tap("OK");

    Answer("POST a/l", kLogIn);
    Files::DeleteFolder(Files::PersistentDataPath() + "/__DB__");
    // A plain file in place of the folder makes each attempt to save in it fail, which stands for
    // a full device.
    Files::Write(Files::PersistentDataPath() + "/__DB__", "no room");
    ExpectError("__DB__");
    Tap("はじめる");
    Play(3);
    EXPECT_TRUE(Sees("データを保存できませんでした。\n端末の空き容量をお確かめください。"));
    Tap("OK");

    std::filesystem::remove(Files::PersistentDataPath() + "/__DB__");
    // The battle tables went with the deleted folder, so this login has to fetch them. The other
    // tables are kept in the folder that FileOf() names and are still there.
    Answer("GET rd/ta/user_battles", R"({"bur": [], "jr": [], "ub": []})");
    Tap("はじめる");
    Play(3);
    EXPECT_TRUE(IsOnFarm());
}

TEST_F(TitleScenePresenterTest, AfterAFailureTheNextTapTriesAgain)
{
    // With this mark the login also asks for rd/ta/users. Otherwise the third case would refuse a
    // request that is never made.
    PlayerPrefRepository::SetValue("users", 1, "database");
    const struct { const char *request, *reply; } cases[] = {
        {"POST a/l", kLogIn}, {"GET f/l", kFriends}, {"GET rd/ta/users", kOwners}};
    for (const auto& [request, reply] : cases) {
        Refuse(request);
        Tap("はじめる");
        Tap("OK");
        Play(1);
        EXPECT_TRUE(Sees("はじめる")) << request;
        EXPECT_FALSE(IsOnFarm()) << request;
        // The good reply is restored before the next case, so each round gets one request further
        // than the one before.
        Answer(request, reply);
    }
    // Without a network the player gets a dialog as well, and the same button works again once the
    // device is reachable.
    Device::Get().isReachable = false;
    Tap("はじめる");
    Tap("OK");
    Device::Get().isReachable = true;
    Tap("はじめる");
    Play(3);
    EXPECT_TRUE(IsOnFarm());
}
