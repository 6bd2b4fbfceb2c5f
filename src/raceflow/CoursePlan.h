#pragma once

#include "race/presentation/CourseMap.h"

// A large map of the course: the turf between the rails, the start, and the direction of the race.
class CoursePlan : public CourseWay {
private:
    void PaintWay(Painter& painter, const Area& area) const override;
};
