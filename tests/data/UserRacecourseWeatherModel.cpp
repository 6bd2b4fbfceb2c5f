/*
 * Checks the way from a race card to its weather: the card names a racecourse, the racecourse a
 * place, and the place has a weather row.
 */
#include "data/UserRacecourseWeatherModel.h"

#include "store/StoreTest.h"
#include "store/master/MasterRaceCardModel.h"
#include "store/master/MasterRacecourseModel.h"

struct UserRacecourseWeatherModelTest : StoreTest {};

TEST_F(UserRacecourseWeatherModelTest, ARaceIsRunInTheWeatherOfItsPlace)
{
    Have<MasterRacecourseModel>(R"([{"id": 1, "racecoursePlaceId": 5}, {"id": 2, "racecoursePlaceId": 6}])");
    Have<MasterRaceCardModel>(
        R"([{"id": 0, "racecourseId": 1}, {"id": 1, "racecourseId": 2}, {"id": 2, "racecourseId": 3}])");
    Have<UserRacecourseWeatherModel>(
        R"([{"id": 1, "ri": 4, "wi": 1}, {"id": 2, "ri": 5, "wi": 3}, {"id": 3, "ri": 5, "wi": 2}])");
    const auto weatherOf = [](int raceCardId) {
        return UserRacecourseWeatherModel::Get()->FindByRaceCard(*MasterRaceCardModel::Get()->FindById(raceCardId));
    };
    // Card 0 leads to racecourse 1 and place 5, where the first of two rows wins. Id 0 is an
    // ordinary id here.
    EXPECT_EQ(weatherOf(0)->Weather(), RacecourseWeatherEnum::Rainy);
    // Place 6 has no weather row, and for card 2 the racecourse itself is absent; both give an
    // empty result.
    EXPECT_FALSE(weatherOf(1));
    EXPECT_FALSE(weatherOf(2));
}
