/*
 * Puts together the name of the world for the entered race, and chooses the world of the victory
 * by the weather.
 */
#include "ways/GameRaceCourseView.h"

#include "data/UserHoldRaceModel.h"
#include "engine/NameOf.h"
#include "framework/enums/SceneEnum.h"
#include "framework/text/Format.h"
#include "store/master/MasterRaceCardEntity.h"
#include "store/master/MasterRacecoursePlaceModel.h"

std::string GameRaceCourseView::RaceCourseSceneName()
{
    // Needs an entered race, whose card is read at once.
    const auto race = UserHoldRaceModel::Get()->First();
    // Place 5 with weather 1 gives RaceCourse_5_1.
    return Format("RaceCourse_{0}_{1}", {race->MasterRaceCard()->RacecoursePlaceEntity()->Id(),
                                         static_cast<int>(race->RaceCourseWeatherType())});
}

std::string GameRaceCourseView::GetVictorySceneName(RacecourseWeatherEnum weather)
{
    // Weather that is neither cloudy nor rainy leads to the sunny world.
    switch (weather) {
    case RacecourseWeatherEnum::Cloudy: return NameOf(SceneEnum::World_Victory_Cloudy_Scene);
    case RacecourseWeatherEnum::Rainy: return NameOf(SceneEnum::World_Victory_Rainy_Scene);
    default: return NameOf(SceneEnum::World_Victory_Sunny_Scene);
    }
}
