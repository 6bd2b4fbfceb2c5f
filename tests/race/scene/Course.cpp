/*
 * Takes pictures of three courses with a race on them, for people to look at, as nothing is
 * asserted. Each test builds a RaceDay, brings it to a moment, places the camera relative to the
 * leader and saves the picture.
 */
#include "race/scene/Course.h"

#include "race/scene/RaceDay.h"
#include "support/PlayerTest.h"

struct CourseTest : PlayerTest {
    // Until the leader is there, from a second before.
    void Run(RaceDay& day, float leadersRun)
    {
        const double end = day.SecondsUntil(leadersRun);
        // The last second is played frame by frame instead of jumping to its end, so that what
        // moves over time, such as the animation of the slugs, is under way.
        for (double now = end - 1; now < end; now += 1.0 / 60) {
            day.GoTo(now);
            app.Tick(1.0 / 60);
        }
    }
    void Photograph(const std::string& name)
    {
        Play(0.1);
        const std::string folder = "pictures";
        Files::MakeFolder(folder);
        app.service<Display>().SavePng(folder + "/" + name + ".png");
    }
};

TEST_F(CourseTest, TheRaceIsSeenFromAllSides)
{
    {
        RaceDay start(301, RacecourseWeatherEnum::Sunny);
        // No Run is needed, since a new RaceDay stands at the moment of the start.
        start.Look({9, -9, 6.6f}, {0, 8, 2}, 54);
        Photograph("race-start");
    }
}

TEST_F(CourseTest, Bend)
{
    RaceDay bend(503, RacecourseWeatherEnum::Rainy);
    Run(bend, 330);
    // From 37 m outward and 11.6 m up, back to the field.
    bend.Look({2, 37, 11.6f}, {-2, 3, 0}, 54);
    Photograph("race-turn");
}

TEST_F(CourseTest, Straight)
{
    RaceDay straight(701, RacecourseWeatherEnum::Sunny);
    Run(straight, 1080);
    straight.Look({-4, -21, 8.7f}, {-4, 9, 4.1f}, 40);
    Photograph("race");
}
