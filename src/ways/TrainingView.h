#pragma once

#include "framework/enums/TrainingEnums.h"
#include "ui/CommonView.h"

// Opens the screens of a training.
class TrainingView : public CommonView {
public:
    static constexpr CanvasTemplate
        CreateTraining{"Prefabs/UI/Canvas - Training", OnStackAlone},
        CreateTrainingResult{"Prefabs/UI/Canvas - TrainingResult"};

    static Handle<Object> SpawnEatingPrefab();  // the selected feed and a slug eating it, in front of the camp's camera
    static std::string TrainingAnimationName(TrainingCourseMaterialEnum course);  // the world of that course
};
