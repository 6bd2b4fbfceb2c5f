/*
 * Picks the paddock scene that fits a race's weather; whatever is neither Cloudy nor Rainy gets
 * the sunny one.
 */
#include "ways/PaddockCourseView.h"

#include "engine/NameOf.h"
#include "framework/enums/SceneEnum.h"

std::string PaddockCourseView::GetPaddockSceneName(RacecourseWeatherEnum weather)
{
    switch (weather) {
    case RacecourseWeatherEnum::Cloudy: return NameOf(SceneEnum::World_Paddock_Cloudy);
    case RacecourseWeatherEnum::Rainy: return NameOf(SceneEnum::World_Paddock_Rainy);
    default: return NameOf(SceneEnum::World_Paddock_Sunny);
    }
}
