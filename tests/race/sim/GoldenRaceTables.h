/*
 * Turns the plain course of the golden race into table rows, so that the model can run on the same
 * blocks.
 */
#pragma once

#include "data/CourseShapeModel.h"
#include "race/sim/GoldenRace.h"
#include "store/master/MasterRacecourseInfoModel.h"

namespace GoldenRace {

// Fills CourseShapeModel with the course of the golden race.
inline void BuildCourse()
{
    std::vector<Row<MasterRacecourseInfoEntity>> course;
    for (const CourseBlock& block : Course().blocks) {
        course.push_back(NewRow<MasterRacecourseInfoEntity>());
        // A turn passes its radius as length and needs the 180 degrees to get its arc.
        course.back()->UpdateField({{"blockNumber", block.blockNumber}, {"straight", block.isStraight},
                                    {"length", block.length}, {"degree", block.isStraight ? 0 : 180},
                                    {"isBackStraight", block.blockNumber == 3 ? 1 : 0}});
    }
    CourseShapeModel::Get()->InitializeCourseShape(course);
}

}
