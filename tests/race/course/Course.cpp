/*
 * Draws race days and judges the picture by its pixels, either by counting those of one colour or
 * by reading the one at which a camera points. The model's positions are set by hand or by Run,
 * and a short Play or Tick must follow before the frame shows them. Tests that go through several
 * race days destroy all root objects after each, so that nothing of one day is left in the picture
 * of the next.
 */
#include "race/course/Course.h"

#include "framework/enums/ZekkenColorEnum.h"
#include "framework/state/GameDataManager.h"
#include "race/course/TurfVisionRenderedChecker.h"
#include "race/scene/RaceDay.h"
#include "support/PlayerTest.h"

struct CourseTest : PlayerTest {
    // Plays the last second before the leader has run so many metres.
    void Run(RaceDay& day, float leadersRun)
    {
        // Jumps to one second before the end and ticks through that second in about 60 frames, so
        // a long race takes no longer to prepare than a short one.
        const double end = day.SecondsUntil(leadersRun);
        for (double now = end - 1; now < end; now += 1.0 / 60) {
            day.GoTo(now);
            app.Tick(1.0 / 60);
        }
    }
    // The number of pixels with exactly this colour.
    int Count(Color color)
    {
        // The comparison is exact: a pixel blended with its neighbour at an edge does not count.
        const Frame& frame = app.service<Display>().frame();
        int seen = 0;
        for (int y = 0; y < frame.Height(); ++y)
            for (int x = 0; x < frame.Width(); ++x) seen += frame.At(x, y) == color;
        return seen;
    }
    // Saves the picture beside those of the screens.
    void Photograph(const std::string& name)
    {
        // Lets the latest changes be drawn first. Counts taken after a photograph therefore read
        // the frame that was saved.
        Play(0.1);
        Files::MakeFolder("pictures");
        app.service<Display>().SavePng("pictures/" + name + ".png");
    }
};

TEST_F(CourseTest, AtTheStartAllTwelveDoorsAreSeenAndFoldDown)
{
    RaceDay day(301, RacecourseWeatherEnum::Sunny);
    day.Look({9, -9, 6.6f}, {0, 8, 2}, 54);
    Photograph("race-start");
    for (int number = 1; number <= 12; ++number)
        EXPECT_GT(Count(ExZekkenColorEnum::ColorValue(static_cast<ZekkenColorEnum>(number))), 100) << number;
    day.gate->open = 0.6f;
    Photograph("race-gate");
}

// Looks from above at places along the course: each must be turf, even when all but the leader are far behind.
TEST_F(CourseTest, EveryCourseIsWholeFromItsStartToItsGoal)
{
    for (const int racecourseId : {101, 203, 301, 304, 402, 505, 603, 705, 801, 902, 1001}) {
        RaceDay day(racecourseId, RacecourseWeatherEnum::Sunny);
        // Hides the slugs, which might cover the ground. Their positions in the model still count.
        for (const auto& racer : day.racers) racer->SetActive(false);
        const float goal = GameDataManager::Instance()->_goalPosition;
        for (const float run : {0.0f, goal * 0.2f, goal * 0.4f, goal * 0.6f, goal * 0.8f, goal - 5, goal}) {
            // Puts everyone at the place under the camera, then the leader alone at the goal. At a
            // run of 0 the whole course lies between them, and the ground at the start must still
            // be drawn.
            for (const auto& racer : GameRacerModel::Get()->FindAll()) racer->presentPosition.x = run;
            GameRacerModel::Get()->First()->presentPosition.x = goal;
            day.camera->Host()->SetWorldPosition(day.course->At({run, 2}) + Vector3(0, 40, 0));
            // Turned by 90 degrees, the camera looks straight down from 40 above the track.
            day.camera->Host()->SetWorldEulerAngles({90, 0, 0});
            Play(0.02);
            const std::string seen = app.service<Display>().frame().At(320, 568).Html();
            // Comparing floats for equality works here because the list contains goal itself.
            // There the pixel must show the white line instead of turf.
            if (run == goal) EXPECT_EQ(seen, "#ffffff") << "the goal line of " << racecourseId;
            else EXPECT_TRUE(seen == day.course->turf.Html() || seen == day.course->band.Html()) << racecourseId << " at " << run << seen;
        }
        for (const auto& root : app.stage().Roots()) root->DestroyNow();
    }
}

TEST_F(CourseTest, RainLiesOverTheWholeBend)
{
    RaceDay day(503, RacecourseWeatherEnum::Rainy);
    Run(day, 1060);
    day.Look({-10, 36, 11.6f}, {-2, 5, 0.5f}, 54);
    Photograph("race-turn");
    // Not one pixel may keep the plain turf colour, so a dry gap anywhere in the bend would fail.
    EXPECT_EQ(Count(day.course->turf), 0);
    EXPECT_GT(Count(Color::Rgb(0x89b383)), 50'000);
}

TEST_F(CourseTest, APuddleLiesStillWhileTheFieldRunsOnAndIsGoneInSunshine)
{
    for (const auto weather : {RacecourseWeatherEnum::Rainy, RacecourseWeatherEnum::Sunny}) {
        RaceDay day(301, weather);
        for (const auto& racer : day.racers) racer->SetActive(false);
        // The camera stays above one spot at 203 while the field goes from 200 to 208. A puddle
        // that moved along with the slugs would leave the pixel.
        day.camera->Host()->SetWorldPosition(day.course->At({203, 16.4f}) + Vector3(0, 40, 0));
        day.camera->Host()->SetWorldEulerAngles({90, 0, 0});
        for (const float run : {200.0f, 204.0f, 208.0f}) {
            for (const auto& racer : GameRacerModel::Get()->FindAll()) racer->presentPosition.x = run;
            Play(0.02);
            const Color seen = app.service<Display>().frame().At(320, 568);
            // More blue than green means water. In sunshine the same spot must not be bluish for
            // any of the three positions.
            EXPECT_EQ(seen.b > seen.g, weather == RacecourseWeatherEnum::Rainy) << seen.Html() << " when they are at " << run;
        }
        for (const auto& root : app.stage().Roots()) root->DestroyNow();
    }
}

TEST_F(CourseTest, TheLastStraight)
{
    RaceDay day(701, RacecourseWeatherEnum::Sunny);
    Run(day, 1080);
    day.Look({-4, -21, 8.7f}, {-4, 9, 4.1f}, 40);
    Photograph("race");

    const auto film = Object::Make("TurfVisionCamera")->Add<Camera>();
    film->depth = -1;
    // The film is taken from where the main camera stands, with the same angles.
    film->Host()->SetWorldPosition(day.camera->Host()->WorldPosition());
    film->Host()->SetWorldEulerAngles(day.camera->Host()->WorldEulerAngles());
    const auto screen = Object::Make("Screen")->Add<TurfVisionRenderedChecker>();
    screen->camera = film;
    screen->Host()->SetWorldPosition(day.course->At({1085, 48}));
    Photograph("race-screen");
    const std::string seen = app.service<Display>().frame().At(600, 380).Html();
    // Without its camera the screen must look different at the same pixel, which proves that the
    // pixel showed the film before.
    screen->camera = nullptr;
    Play(0.1);
    EXPECT_NE(app.service<Display>().frame().At(600, 380).Html(), seen);
}

TEST_F(CourseTest, TheCrowdRisesWhereTheLeaderComes)
{
    RaceDay day(701, RacecourseWeatherEnum::Sunny);
    Run(day, 1080);
    day.Look({0, -21, 8.7f}, {0, 9, 4.1f}, 40);
    // Faces and hands share this colour, so raised hands add to the count. The short Play draws
    // the crowd as it is now.
    const auto hands = [&] {
        Play(0.02);
        return Count(Color::Rgb(0xf8d8b4));
    };
    const int calm = hands();
    EXPECT_GT(calm, 3000) << "one sees their faces";
    day.course->isCheering = true;
    // With 3000 pixels while calm, more than 3600 are needed.
    EXPECT_GT(hands(), calm * 1.2);
    Photograph("race-cheers");
    day.Look({60, -21, 8.7f}, {60, 9, 4.1f}, 40);
    // Counted while the crowd still cheers. The same number after the cheering ends shows that
    // nobody this far ahead of the leader had risen.
    const int farAhead = hands();
    day.course->isCheering = false;
    EXPECT_EQ(hands(), farAhead);
}

// Also saves a picture of each place. Look at them when you change one: they should be easy to tell apart.
TEST_F(CourseTest, TheTenPlacesHaveGroundsOfTheirOwn)
{
    // A set keeps equal colours once, so two places with the same turf would leave fewer than ten.
    std::set<std::string> grounds;
    for (const int place : {1, 2, 3, 4, 5, 6, 7, 8, 9, 10}) {
        RaceDay day(place * 100 + 1, RacecourseWeatherEnum::Sunny);
        day.Look({9, -9, 6.6f}, {0, 8, 2}, 54);
        Photograph("place-" + std::to_string(place));
        grounds.insert(day.course->turf.Html());
        for (const auto& root : app.stage().Roots()) root->DestroyNow();
    }
    EXPECT_EQ(grounds.size(), 10u);
}
