#include "raceflow/VictoryScenePresenter.h"

#include "data/RaceResultModel.h"
#include "data/UserRaceRecordModel.h"
#include "engine/draw/Display.h"
#include "home/WorldLevelManager.h"
#include "race/presentation/RaceScreenTest.h"

// The player's slug, number 7, has won.
struct VictoryScenePresenterTest : RaceScreenTest {
    void Win(int raceCardId, RacecourseWeatherEnum weather = RacecourseWeatherEnum::Sunny)
    {
        app.service<Display>();
        Hold(raceCardId, weather);
        GameRacerModel::Get()->FindPlayer()->UpdateField({{"ji", 2}, {"ci1", 5}, {"ci2", 5}, {"cpi", 4}});
        Have<RaceResultModel>(R"([{"id": 7, "order": 1, "realOrder": 1, "racerTypeId": 1, "racerId": 17, "jockeyId": 2,
                                   "racerName": "イナズマドロン"}])");
        const auto worlds = WorldLevelManager::Instance();
        worlds->Go(worlds->LoadVictoryWorld());
        Play(0.5);
    }
    static bool IsShown(const char* part) { return static_cast<bool>(App::Current().stage().Find(part)); }
};

TEST_F(VictoryScenePresenterTest, AGreatRaceIsInTheNewspaper)
{
    Have<UserRaceRecordModel>(R"([{"id": 1, "uri": 17, "rci": 420, "ro": 1}, {"id": 2, "uri": 17, "rci": 518, "ro": 1},
                                  {"id": 3, "uri": 17, "rci": 1025, "ro": 1}])");
    Win(1025);
    Play(2.2);
    Touch();  // too early
    Photograph("victory");
    EXPECT_TRUE(IsShown("Level_3"));
    EXPECT_FALSE(IsShown("Canvas - Newspaper"));
    Play(1);
    Touch();
    Play(0.4);
    Photograph("newspaper-flash");
    Play(4);
    Photograph("newspaper");
    EXPECT_TRUE(Sees("三冠達成!!"));
}

TEST_F(VictoryScenePresenterTest, Weather)
{
    Win(101, RacecourseWeatherEnum::Rainy);
    Play(1);
    Photograph("victory-rain");
    EXPECT_FALSE(IsShown("Level_2"));
}
