/*
 * Maps the material of a training course to a message id. The ids are texts, so the leading zero
 * of "02020101" counts; None gives an empty one.
 */
#include "framework/enums/TrainingEnums.h"

#include "engine/TableOf.h"

namespace {
constexpr auto kComments = LabelsOf<TrainingCourseMaterialEnum>({
    {TrainingCourseMaterialEnum::None, ""},
    {TrainingCourseMaterialEnum::Concrete, "02020101"},
    {TrainingCourseMaterialEnum::Soil, "02020102"},
    {TrainingCourseMaterialEnum::Block, "02020103"},
    {TrainingCourseMaterialEnum::Groove, "02020104"},
});
}

std::string ExTrainingCourseMaterialEnum::TrainingComment(TrainingCourseMaterialEnum material)
{
    return kComments[material].label;
}
