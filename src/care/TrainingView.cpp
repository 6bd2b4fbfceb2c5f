#include "care/TrainingView.h"

#include "engine/NameOf.h"

std::string TrainingView::TrainingAnimationName(TrainingCourseMaterialEnum course)
{
    const auto world = static_cast<TrainingAnimaitionEnum>(course);  // they stand in the same order
    return world == TrainingAnimaitionEnum::None ? "" : NameOf(world);
}
