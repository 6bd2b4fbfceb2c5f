#pragma once

#include <string>

enum class TrainingTypeEnum { None, Easy, Hard, Drive };
enum class TrainingTreatmentEnum { None, Solo, Rival };  // alone, or against another
enum class TrainingCourseMaterialEnum { None, Concrete, Soil, Block, Groove };

// The worlds of the training courses, by the names of their scenes.
enum class TrainingAnimaitionEnum {
    None,
    World_Training_Concrete_Scene,
    World_Training_Soil_Scene,
    World_Training_Brick_Scene,
    World_Training_Sewer_Scene,
};

namespace ExTrainingCourseMaterialEnum {
std::string TrainingComment(TrainingCourseMaterialEnum material);  // the id of the advisor's message
}
