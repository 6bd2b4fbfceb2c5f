#pragma once

#include "race/presentation/CourseMap.h"

// The course large enough to study: its turf between the rails, where one starts, and which way round.
class CoursePlan : public CourseWay {
private:
    void PaintWay(Painter& painter, const Area& area) const override;
};
