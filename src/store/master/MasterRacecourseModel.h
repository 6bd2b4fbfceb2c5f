#pragma once

#include "store/master/MasterRacecoursePlaceModel.h"

// A course of one distance at a racecourse place.
class MasterRacecourseEntity : public BaseEntity {
public:
    int RacecoursePlaceId() const { return racecoursePlaceId; }
    Row<MasterRacecoursePlaceEntity> MasterRacecoursePlace() const;
    int Distance() const { return distance; }  // in metres
    std::string DistanceToString() const;
    int InOutId() const { return inOutId; }  // the number of its RacecourseInOutEnum

private:
    FIELD(int, racecoursePlaceId, distance, inOutId);
};

class MasterRacecourseModel : public MasterModel<MasterRacecourseEntity, MasterRacecourseModel> {
public:
    std::vector<Row<MasterRacecourseEntity>> FindAllByRacecoursePlaceId(int racecoursePlaceId) const;  // shortest first
    Row<MasterRacecourseEntity> FindByRacecoursePlaceIdAndDistance(int racecoursePlaceId, int distance) const;
};
