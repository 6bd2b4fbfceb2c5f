/*
 * Plays the time after a won race: the victory scene, the newspaper, the way home and the music.
 * Win fills the tables and enters the victory world, so whatever a test wants to be different
 * there, such as the jockey's row, has to be set before it. From then on Play lets time pass, and
 * Touch and Tap lead on from picture to picture.
 */
#include "raceflow/VictoryScenePresenter.h"

#include "data/RaceResultModel.h"
#include "data/UserRaceRecordModel.h"
#include "engine/draw/Display.h"
#include "framework/AudioManager2.h"
#include "race/presentation/RaceScreenTest.h"
#include "store/master/MasterJockeyModel.h"
#include "ways/WorldLevelManager.h"

// For tests after a victory of the player's slug, number 7.
struct VictoryScenePresenterTest : RaceScreenTest {
    // The data comes first and the world last, because the scene is built from these rows. Hold
    // has to come before FindPlayer, whose result is used unchecked. Races 420, 518 and 1025 are
    // recorded as won whatever card is given, so a test with card 1025 finds the triple crown
    // complete.
    void Win(int raceCardId, RacecourseWeatherEnum weather = RacecourseWeatherEnum::Sunny)
    {
        Have<UserModel>(R"([{"id": 1, "gs": 102, "egt": 80, "gi": 1, "si": 1, "gct": 80, "sct": 80}])");
        UserModel::Player()->UpdateField({{"ldt", Time::UtcNow().Text("yyyy-MM-dd HH:mm:ss")}});
        Have<UserRaceRecordModel>(R"([{"id": 1, "uri": 17, "rci": 420, "ro": 1}, {"id": 2, "uri": 17, "rci": 518, "ro": 1},
                                      {"id": 3, "uri": 17, "rci": 1025, "ro": 1}])");
        Hold(raceCardId, weather);
        GameRacerModel::Get()->FindPlayer()->UpdateField({{"ji", 2}, {"ci1", 5}, {"ci2", 5}, {"cpi", 4}});
        Have<RaceResultModel>(R"([{"id": 7, "order": 1, "realOrder": 1, "racerTypeId": 1, "racerId": 17, "jockeyId": 2,
                                   "racerName": "イナズマドロン"}])");
        const auto worlds = WorldLevelManager::Instance();
        worlds->Go(worlds->LoadVictoryWorld());
        Play(0.5);
    }
    // Lets a test tell a jockey's own picture, such as people/5002_cheers, from the general
    // people/jockey_cheers.
    std::string PictureOf(const std::string& name) { return app.stage().Find(name)->Get<Standee>()->picture.Path(); }

    static constexpr int kLastOfTripleCrown = 1025, kUngraded = 101;
};

TEST_F(VictoryScenePresenterTest, AGreatRaceIsInTheNewspaper)
{
    Win(kLastOfTripleCrown);
    Play(2);
    Touch();  // too early to count
    EXPECT_TRUE(Sees("優"));
    EXPECT_TRUE(app.stage().Find("Level_3"));
    EXPECT_EQ(PictureOf("Jockey"), "people/5002_cheers");
    Photograph("victory");
    app.service<Display>();  // the newspaper needs it for its photo
    // Win has played 0.5 and this test 2, so the first touch came at 2.5 and was ignored. The next
    // one comes after 3.1 and counts.
    Play(0.6);
    Touch();
    Play(4);
    Photograph("newspaper");
    EXPECT_TRUE(Sees("三冠達成!!"));
}

TEST_F(VictoryScenePresenterTest, ItsOwnerGoesHomeProudly)
{
    app.service<Display>().SetScale(0.2f);  // a small picture is enough for the photo
    Win(kLastOfTripleCrown);
    Play(3);
    Touch();
    Play(1);
    Touch();
    Play(2);
    // Has to be in place before the taps below, since they send the request.
    Refuse("PUT u/h");
    Tap("次へ");
    Tap("OK");
    Play(3);
    Touch();  // messages on the triple crown and the hall of fame
    Tap("OK");
    Tap("OK");  // the request for the way home was refused
    // The same request now succeeds, so the button that led to the refusal can be tapped again and
    // leads home.
    Answer("PUT u/h", R"({"u": {"id": 1, "gs": 1}})");
    Tap("次へ");
    Play(4);
    EXPECT_EQ(WorldLoader::Get().CurrentSceneEnum(), CurrentSceneEnum::HomeTrainingRoom);
}

TEST_F(VictoryScenePresenterTest, ASmallRaceInTheRainWithANewJockey)
{
    // Jockey 2 is the one whom Win puts on the winner. With resource 99 he gets the general
    // picture.
    Have<MasterJockeyModel>(R"([{"id": 2, "resourceId": 99}])");
    Win(kUngraded, RacecourseWeatherEnum::Rainy);
    Play(1);
    Photograph("victory-rain");
    EXPECT_FALSE(app.stage().Find("Level_2"));
    EXPECT_EQ(PictureOf("Jockey"), "people/jockey_cheers");
    EXPECT_EQ(AudioManager2::Instance()->CurrentBGMClip().Name(), "bgm_24");
    WorldLevelManager::Instance()->ExecuteLoadTraining();
    Play(4);
    EXPECT_EQ(AudioManager2::Instance()->CurrentBGMClip().Name(), "bgm_24") << "it does not play on in the camp";
}

TEST_F(VictoryScenePresenterTest, InTheRuinsItIsNight)
{
    constexpr int kInTheRuins = 118;
    // The weather stays at its default, Sunny, so Places/6 comes from the race card and not from
    // the weather.
    Win(kInTheRuins);
    Play(1);
    Photograph("victory-night");
    EXPECT_TRUE(app.stage().Find("Places/6"));
}
