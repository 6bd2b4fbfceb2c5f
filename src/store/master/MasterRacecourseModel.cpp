/*
 * Links a course to its place by id, and finds courses by their place, or by place and distance
 * together.
 */
#include "store/master/MasterRacecourseModel.h"

#include "framework/ExCollection.h"
#include "framework/GameConstants.h"

Row<MasterRacecoursePlaceEntity> MasterRacecourseEntity::MasterRacecoursePlace() const
{
    return MasterRacecoursePlaceModel::Get()->FindById(racecoursePlaceId);
}

std::string MasterRacecourseEntity::DistanceToString() const
{
    // The unit follows the number directly: 1600 becomes "1600" and then the unit, with no space
    // added here.
    return std::to_string(distance) + GameConstants::Unit::Length;
}

std::vector<Row<MasterRacecourseEntity>> MasterRacecourseModel::FindAllByRacecoursePlaceId(int racecoursePlaceId) const
{
    const auto courses =
        FindAllWhere([=](const auto& course) { return course.RacecoursePlaceId() == racecoursePlaceId; });
    return ExCollection::OrderBy(courses, &MasterRacecourseEntity::Distance);
}

Row<MasterRacecourseEntity> MasterRacecourseModel::FindByRacecoursePlaceIdAndDistance(int racecoursePlaceId,
                                                                                      int distance) const
{
    // A place can have courses of several distances, so neither value is enough alone. InOutId is
    // not compared: courses that differ only in it match alike.
    return FindWhere([=](const auto& course) {
        return course.RacecoursePlaceId() == racecoursePlaceId && course.Distance() == distance;
    });
}
