#pragma once

#include "store/master/MasterRacecourseModel.h"

// A straight or a turn of a course.
class MasterRacecourseInfoEntity : public BaseEntity {
public:
    int RacecourseId() const { return racecourseId; }
    Row<MasterRacecourseEntity> RacecourseTypeEntity() const;
    Row<MasterRacecoursePlaceEntity> RacecourseEntity() const;
    int BlockNumber() const { return blockNumber; }  // counted from the start

    float PointX() const { return pointX; }  // where a straight begins; the centre of a turn
    float PointZ() const { return pointZ; }
    bool Straight() const { return straight; }
    float Length() const { return length; }  // of a turn: its radius
    float StartDegree() const { return startDegree; }
    float Degree() const { return degree; }

    int CameraPatternId() const { return cameraPatternId; }
    int IsSkipPoint() const { return isSkipPoint; }
    int NeedSkipRacerCount() const { return needSkipRacerCount; }
    int IsBackStraight() const { return isBackStraight; }

private:
    FIELD(int, racecourseId, blockNumber);
    FIELD(float, pointX, pointZ);
    FIELD(bool, straight);
    FIELD(float, length, startDegree, degree);
    FIELD(int, cameraPatternId, isSkipPoint, needSkipRacerCount, isBackStraight);
};

class MasterRacecourseInfoModel : public MasterModel<MasterRacecourseInfoEntity, MasterRacecourseInfoModel> {
public:
    std::vector<Row<MasterRacecourseInfoEntity>> FindAllByRacecourseTypeId(int racecourseId) const;  // in running order
};
