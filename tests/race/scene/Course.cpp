#include "race/scene/Course.h"

#include "race/scene/RaceDay.h"
#include "support/PlayerTest.h"

struct CourseTest : PlayerTest {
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
    RaceDay day(301, RacecourseWeatherEnum::Sunny);
    day.Look(14, -4, 6.5f, 40, {0, 9});
    Photograph("race-start");
    day.GoTo(20);
    day.Look(0, -12, 8, 40, {-4, 9});
    Photograph("race-in");
    day.Look(0, 36, 11.6f, 54, {-4, 9});
    Photograph("race-out");
}
