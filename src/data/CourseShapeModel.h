#pragma once

#include "data/CourseShapeEntity.h"
#include "data/RaceCourse.h"
#include "store/BaseModel.h"

class MasterRacecourseInfoEntity;

// The course of the race that is about to be run, in running order.
class CourseShapeModel : public BaseModel<CourseShapeEntity, CourseShapeModel> {
public:
    // Replaces the previous course, and sets GameDataManager::_goalPosition.
    void InitializeCourseShape(const std::vector<Row<MasterRacecourseInfoEntity>>& course);

    Row<CourseShapeEntity> FindByBlockId(int blockId) const;
    std::vector<Row<CourseShapeEntity>> FindAllStraightCourse() const;
    int CountTotalBlock() const { return static_cast<int>(FindAll().size()); }
    float MesureCourseDistance() const;
    std::vector<CourseBlock> Blocks() const;  // as the simulation reads them
    float MeasureLastCornerLength() const;    // from the start to the end of the last corner
};
extern template std::shared_ptr<CourseShapeModel> CacheManager::GetClass();
