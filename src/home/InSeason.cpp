/*
 * Two components that switch between the children of their object. Each gives ShowOnly a getter
 * for an index; ShowOnly watches it and turns on the child at that place. The season's index is
 * the value of its enum, while Weather works out its own.
 */
#include "home/InSeason.h"

#include "data/UserModel.h"
#include "data/UserRacecourseWeatherModel.h"

namespace {
const ComponentType<InSeason> kSeason;
const ComponentType<InWeather> kWeather;

int Season()
{
    const auto owner = UserModel::Player();
    // Without a player, spring is shown.
    return static_cast<int>(owner ? owner->CurrentSeason() : SeasonEnum::Spring);
}

// Clouds instead of rain in winter: it snows anyway.
int Weather()
{
    constexpr int kCountry = static_cast<int>(RaceCourseEnum::Niigata), kSun = 0, kClouds = 1;
    const auto today = UserRacecourseWeatherModel::Get()->FindWhere(
        [](const auto& weather) { return weather.RacecoursePlaceId() == kCountry; });
    // A missing entry counts as sun.
    if (!today || today->Weather() == RacecourseWeatherEnum::Sunny) return kSun;
    const bool isRainy = today->Weather() == RacecourseWeatherEnum::Rainy;
    // Rain gives 2, but 1 in winter; other weather that is not sunny gives 1.
    return isRainy && Season() != static_cast<int>(SeasonEnum::Winter) ? kClouds + 1 : kClouds;
}

// Shows only the child with that index, and follows its changes.
void ShowOnly(Component* component, int (*which)())
{
    const auto host = component->Host();
    Watch(component, which).Subscribe(component, [host](int shown) {
        // An index without a child turns them all off.
        for (std::size_t i = 0; i < host->ChildCount(); ++i) host->Child(i)->SetActive(static_cast<int>(i) == shown);
    });
}
}

void InSeason::OnStart() { ShowOnly(this, Season); }
void InWeather::OnStart() { ShowOnly(this, Weather); }
