/*
 * Tests the screens after a race, from the result through prize, awakened skill and rise in class
 * to the camp or to a rest. The constructor sets up a race that is over, with server answers that
 * let the way home succeed. `Finish` then makes up the result and opens the screen, so changes to
 * the player's date or the answers come before the steps that use them. One test goes without
 * `Finish` and returns to a saved result by logging in.
 */
#include "raceflow/RaceResultPresenter.h"

#include <gmock/gmock.h>

#include "data/RaceResultModel.h"
#include "data/UserRaceRecordModel.h"
#include "data/UserRacerAwakeningSkillModel.h"
#include "engine/device/Device.h"
#include "engine/device/SocialPost.h"
#include "home/TitleLanding.h"
#include "race/presentation/RaceScreenTest.h"
#include "store/PlayerPrefRepository.h"
#include "ui/CommentaryManager.h"
#include "ways/WorldLevelManager.h"

// For tests of the screen after a G1 race. The player's slug is number 7.
struct RaceResultPresenterTest : RaceScreenTest {
    RaceResultPresenterTest()
    {
        Have<UserModel>(R"([{"id": 1, "gs": 102, "egt": 80, "gi": 1, "si": 1, "gct": 80, "sct": 80}])");
        // With today's date the way home needs no daily news; a test that wants that request sets
        // an old date.
        UserModel::Player()->UpdateField({{"ldt", Time::UtcNow().Text("yyyy-MM-dd HH:mm:ss")}});
        Have<UserRacerModel>(R"([{"id": 17, "n": "イナズマドロン", "cli": 6, "ocli": 6, "se": 1, "bgt": 32, "ri": 5, "ci1": 5,
                                  "ci2": 5, "eyi": 1, "ebi": 2, "ni": 1, "mi": 1, "cpi": 4, "ex": 30}])");
        Hold(kCup);
        Have<UserHoldRaceModel>(R"([{"id": 1, "tsi": "{\"rc4\": 352, \"rcp1\": 1, \"rwp\": 1, \"jr\": [{\"rt\": \"h\", \"ri\": 17}]}"}])");
        replay->Host()->Destroy();  // the race's world is gone
        // The runner gets the looks of the slug in the user's table, apart from the jockey.
        GameRacerModel::Get()->FindPlayer()->UpdateField(
            {{"ji", 2}, {"di", 5}, {"fi", 2}, {"ci1", 5}, {"ci2", 5}, {"eyi", 1}, {"ebi", 2}, {"cpi", 4}});
        // These are the defaults; a test that needs a failure refuses the same requests
        // afterwards.
        Answer("PUT u/h", R"({"u": {"id": 1, "gs": 1}})");
        Answer("GET u/d", R"({"uib": [], "u": {"id": 1}, "vc": {"id": 1}, "lb": {"cbi": 0, "tbi": 0}})");
    }

    // Sets the player's place, and the margin between the first two in metres.
    void Finish(int place, float margin = 1.5f)
    {
        // The simulation places the player anywhere, so the player then swaps places with whoever
        // holds the wanted one, and each place stays taken once. If the player came 5th and 12 is
        // asked for, the 12th becomes 5th. The margin is set after the swap, because another
        // runner may be second by then. The real order depends on the margin, and the race record
        // on the real order.
        RaceResult::Write(GameRacerModel::Get()->SimulateRace(false));
        const auto results = RaceResultModel::Get();
        const auto player = results->FindPlayer();
        results->FindByOrder(place)->UpdateField({{"order", player->Order()}});
        player->UpdateField({{"order", place}});
        results->FindByOrder(2)->UpdateField({{"goaledMargin", margin}});
        results->CalculateRealOrder();
        UserRaceRecordModel::Get()->UpdateAndAdd(ValueMap{{"id", 1}, {"uri", 17}, {"rci", kCup}, {"ro", player->RealOrder()}});
        WorldLevelManager::Instance()->ExecuteLoadRaceResult();
        Play(2);
    }

    static bool IsInCamp() { return WorldLoader::Get().CurrentSceneEnum() == CurrentSceneEnum::HomeTrainingRoom; }
    // The held race in the constructor repeats this number as `rc4`.
    static constexpr int kCup = 352;
};

TEST_F(RaceResultPresenterTest, ALossLeadsBackToTheCamp)
{
    Finish(12);
    Photograph("result-loss");
    EXPECT_GT(app.stage().FindComponent<ScrollView>()->Content->AnchoredPosition().y, 0);  // at the player's slug
    Tap("次へ");
    Play(1);
    EXPECT_TRUE(Sees("獲得した賞金はありません。"));
    Tap("OK");
    Play(4);
    EXPECT_TRUE(IsInCamp());
}

// The jockey's comment is shown over the result. One press must not skip both.
TEST_F(RaceResultPresenterTest, TheEnterKeyIsForTheJockeyUntilHeHasSpoken)
{
    Finish(12);
    CommentaryManager::Instance()->ShowWindow(CommentaryWindowTypeEnum::WindowOnlyWithoutArrow, "01060105");
    for (const bool leadsOn : {false, true}) {
        PressEnter();
        Play(1);
        EXPECT_EQ(Sees("獲得した賞金はありません。"), leadsOn);
    }
}

TEST_F(RaceResultPresenterTest, WhatFailsCanBeTriedAgain)
{
    const auto awakenings = UserRacerAwakeningSkillModel::Get();
    // Saved as well as held in memory, so that loading it again below shows whether the row has
    // also gone from the storage.
    awakenings->UpdateAndSave(*Json::Read(R"([{"id": 1, "uri": 17, "rsi": 28}])"));
    Have<UserRacerSkillModel>(R"([{"id": 1, "uri": 17, "rsi": 2, "actv": true}, {"id": 2, "uri": 17, "rsi": 28}])");
    UserModel::Player()->UpdateField({{"ldt", "2001-01-01 00:00:00"}});
    Refuse("PUT u/h");
    Refuse("GET u/d");
    Finish(7);
    Tap("次へ");
    Tap("OK");
    Play(1);
    Photograph("result-awakening");
    Play(4);
    Photograph("result-skills");
    Touch();
    Touch();
    Touch();
    Photograph("result-skills-farmer");
    Tap("OK");
    EXPECT_TRUE(UserRacerSkillModel::Get()->FindById(2)->activated());
    awakenings->Load();  // as after a restart
    EXPECT_FALSE(awakenings->First());

    Tap("OK");  // the request for the way home was refused
    // Each request is answered only after its failure has been shown and closed. The player is
    // then back at the result, and 次へ starts the way home anew.
    Answer("PUT u/h", R"({"u": {"id": 1, "gs": 1}})");
    Tap("次へ");
    Tap("OK");  // then that for the daily news
    Answer("GET u/d", R"({"uib": [], "u": {"id": 1}, "vc": {"id": 1}, "lb": {"cbi": 0, "tbi": 0}})");
    Tap("次へ");
    Play(4);
    EXPECT_TRUE(IsInCamp());
}

TEST_F(RaceResultPresenterTest, AnAwakenedSkillThatCannotBeSavedKeepsNobody)
{
    UserRacerAwakeningSkillModel::Get()->UpdateAndAdd(*Json::Read(R"([{"id": 1, "uri": 17, "rsi": 28}])"));
    Have<UserRacerSkillModel>(R"([{"id": 2, "uri": 17, "rsi": 28}])");
    // Saving the activated skill now fails, which must not stop the way to the camp.
    LeaveNoRoomFor("UserRacerSkillEntity");
    Finish(7);
    Tap("次へ");
    Tap("OK");
    Play(5);
    for (int touches = 0; touches < 3; ++touches) Touch();
    Tap("OK");
    Play(4);
    EXPECT_TRUE(IsInCamp());
    EXPECT_EQ(PlayerPrefRepository::GetInt("user_racer_skills"), 1);  // marked: the next start fetches the table
}

TEST_F(RaceResultPresenterTest, AWinInTheFirstYearsLiftsItsClass)
{
    Have<UserModel>(R"([{"id": 1, "egt": 71}])");
    // An `ex` of 100, against 30 in the constructor, is what ends this way home in a rest and not
    // in the camp.
    Have<UserRacerModel>(R"([{"id": 17, "cli": 5, "ex": 100}])");
    Finish(1);
    Photograph("result-win");
    Tap("次へ");
    Photograph("result-prize");
    Tap("OK");
    Play(3);
    Photograph("result-class-up");
    Back();  // the back key does not leave this screen
    Tap("OK");
    Play(4);
    EXPECT_TRUE(Sees("Canvas - Exhaustion"));  // it has to rest
}

TEST_F(RaceResultPresenterTest, ADeadHeatIsPaidButNotCelebrated)
{
    // With no margin, second place counts as a shared first and earns prize money.
    Finish(2, 0);
    EXPECT_TRUE(Sees("1億Ｇ"));
    // The same class as in the test of a win, where a screen for the rise waits for an OK. Here
    // nothing is tapped after the prize, so such a screen would keep the player from the camp.
    Have<UserRacerModel>(R"([{"id": 17, "cli": 5}])");
    Tap("次へ");
    Tap("OK");
    Play(4);
    EXPECT_TRUE(IsInCamp());
}

TEST_F(RaceResultPresenterTest, WhoHasLeftTheRaceSeesItsResultAtTheNextStart)
{
    RaceResult::Write(GameRacerModel::Get()->SimulateRace(false));
    // The runners must be copied before the tables are emptied below, and so must the result that
    // `PostBody` writes. After that only the two saved rows are left for the login to rebuild the
    // screen from.
    ValueList field;
    for (const auto& racer : GameRacerModel::Get()->FindAll()) field.push_back(racer->StoredFields());
    const auto keep = [](const auto& table, const ValueMap& state) {
        table->UpdateAndAdd(ValueMap{{"id", 1}, {"tsi", Json::Write(state)}});
    };
    keep(UserHoldRaceModel::Get(), {{"rc4", kCup}, {"rcp1", 1}, {"rwp", 1}, {"jr", field}});
    UserSaveRaceResultModel::Get()->UpdateAndAdd(ValueMap{{"id", 1}, {"tsi", RaceResult::PostBody(kCup)["tsi"]}});
    for (const auto& table : std::vector<std::shared_ptr<BaseTable>>{
             RaceResultModel::Get(), GameRacerModel::Get(), CourseShapeModel::Get()})
        table->DeleteAll();

    TitleLanding::ExecuteLogin();
    Play(3);
    Photograph("result-returned");
    EXPECT_TRUE(Sees("次へ"));
}

TEST_F(RaceResultPresenterTest, OnAPhoneAG1WinCanBePostedAndAReviewIsRequested)
{
    // A device with a store is what brings up the request for a review.
    struct Phone : Device {
        bool HasStore() const override { return true; }
    };
    struct Network : SocialPost {
        bool IsAvailable() const override { return true; }
        bool IsLoggedIn() const override { return true; }
        void Compose(const std::string& text, const std::vector<std::string>&, const std::string&,
                     std::function<void(Result)> done) override
        {
            posts.push_back(text);
            // The first post fails and later ones succeed. The text is kept in both cases, so the
            // second try is `posts[1]`.
            done(posts.size() == 1 ? Result::Failed : Result::Posted);
        }
        std::vector<std::string> posts;
    };
    app.Use<Device>(std::make_unique<Phone>());
    // The app owns the network; the reference only serves to read the posts later.
    auto& network = static_cast<Network&>(app.Use<SocialPost>(std::make_unique<Network>()));
    Finish(1);
    Tap("つぶやく");
    Tap("OK");  // posting has failed
    Tap("つぶやく");
    Play(1);
    // Stops the test here if there are fewer posts, since the next line reads the second.
    ASSERT_EQ(network.posts.size(), 2u);
    EXPECT_THAT(network.posts[1], testing::StartsWith("【速報】なめなめ杯、イナズマドロンが優勝！！ "));
    EXPECT_TRUE(Sees("TweetButtonBlock"));

    Tap("次へ");
    Tap("OK");
    Play(2);
    Photograph("result-review");
    Tap("はい");
    EXPECT_THAT(DeviceCalls::Get().all, testing::Contains(testing::StartsWith("open ")));
    Play(4);
    EXPECT_TRUE(IsInCamp());
}
