/*
 * Keeps one weather object on the stage and changes the month and the weather rows beneath it;
 * each time exactly one of its three parts must be active.
 */
#include "home/InSeason.h"

#include "data/UserModel.h"
#include "data/UserRacecourseWeatherModel.h"
#include "engine/Templates.h"
#include "support/GameTest.h"

struct InWeatherTest : GameTest {};

// The farm has the weather of place 9. It changes with the month while the farm is shown.
TEST_F(InWeatherTest, TheFarmSharesTheWeatherOfTheCountry)
{
    const auto weather = Templates::Load("Prefabs/ForScene/Weather")->Clone();
    // 1 is sunny, 2 cloudy and 3 rainy, but in month 0 a 3 shows as cloudy. elsewhere belongs to
    // place 1 and differs from here, so that a look at the wrong place is noticed.
    const struct { int month, here, elsewhere; const char* shown; } cases[] = {
        {3, 1, 3, "Sunny"}, {4, 2, 1, "Cloudy"}, {5, 3, 1, "Rainy"}, {0, 3, 1, "Cloudy"}};
    for (const auto& [month, here, elsewhere, shown] : cases) {
        Have<UserModel>(R"([{"id": 1, "egt": )" + std::to_string(month) + "}]");
        Have<UserRacecourseWeatherModel>(R"([{"id": 1, "ri": 1, "wi": )" + std::to_string(elsewhere) +
                                         R"(}, {"id": 9, "ri": 9, "wi": )" + std::to_string(here) + "}]");
        Play(0.1);
        for (const char* kind : {"Sunny", "Cloudy", "Rainy"})
            EXPECT_EQ(weather->Find(kind)->IsActive(), kind == std::string(shown)) << kind << " in month " << month;
    }
}
