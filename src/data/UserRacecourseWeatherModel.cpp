/*
 * Finds the weather for a race by going from its card to the racecourse and on to the place.
 * Racecourses at the same place share one row; a card without a racecourse yields null.
 */
#include "data/UserRacecourseWeatherModel.h"

#include "store/master/MasterRaceCardEntity.h"
#include "store/master/MasterRacecourseModel.h"

Row<MasterRacecoursePlaceEntity> UserRacecourseWeatherEntity::MasterRacecoursePlace() const
{
    return MasterRacecoursePlaceModel::Get()->FindById(ri);
}

Row<UserRacecourseWeatherEntity> UserRacecourseWeatherModel::FindByRaceCard(const MasterRaceCardEntity& raceCard) const
{
    const auto course = raceCard.RacecourseEntity();
    if (!course) return nullptr;
    return FindWhere([&](const auto& weather) { return weather.RacecoursePlaceId() == course->RacecoursePlaceId(); });
}
