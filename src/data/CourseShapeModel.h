#pragma once

#include "data/CourseShapeEntity.h"
#include "data/RaceCourse.h"
#include "store/BaseModel.h"

class MasterRacecourseInfoEntity;

// The course of the race that is about to be run, in running order.
class CourseShapeModel : public BaseModel<CourseShapeEntity, CourseShapeModel> {
public:
    // Lays out a course in place of the last one, and measures where its goal is.
    void InitializeCourseShape(const std::vector<Row<MasterRacecourseInfoEntity>>& course);

    Row<CourseShapeEntity> FindByBlockId(int blockId) const;
    std::vector<Row<CourseShapeEntity>> FindAllStraightCourse() const;
    int CountTotalBlock() const { return static_cast<int>(FindAll().size()); }
    float MesureCourseDistance() const;
    std::vector<CourseBlock> Blocks() const;  // as the simulation reads them
    float MeasureLastCornerLength() const;    // of all turns that are a last corner, and what joins them
};
extern template std::shared_ptr<CourseShapeModel> CacheManager::GetClass();
