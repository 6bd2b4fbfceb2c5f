#include "store/master/MasterRacecourseModel.h"

#include "framework/GameConstants.h"

Row<MasterRacecoursePlaceEntity> MasterRacecourseEntity::MasterRacecoursePlace() const
{
    return MasterRacecoursePlaceModel::Get()->FindById(racecoursePlaceId);
}

std::string MasterRacecourseEntity::DistanceToString() const
{
    return std::to_string(distance) + GameConstants::Unit::Length;
}

std::vector<Row<MasterRacecourseEntity>> MasterRacecourseModel::FindAllByRacecoursePlaceId(int racecoursePlaceId) const
{
    std::vector<Row<MasterRacecourseEntity>> courses;
    const auto distanceOf = [](const auto& course) { return course->Distance(); };
    for (const auto& course : FindAll())
        if (course->RacecoursePlaceId() == racecoursePlaceId)
            courses.insert(std::ranges::upper_bound(courses, course->Distance(), {}, distanceOf), course);
    return courses;
}

Row<MasterRacecourseEntity> MasterRacecourseModel::FindByRacecoursePlaceIdAndDistance(int racecoursePlaceId,
                                                                                      int distance) const
{
    return FindWhere([=](const auto& course) {
        return course.RacecoursePlaceId() == racecoursePlaceId && course.Distance() == distance;
    });
}
