#pragma once

#include "framework/enums/TrainingEnums.h"

// The training that the trainer recommends: what the slug is worst at, as hard as its weight allows.
struct TrainingAdvice {
    TrainingCourseMaterialEnum course;
    TrainingTreatmentEnum treatment;
    TrainingTypeEnum type;

    struct Slug { int speed, stamina, acceleration, spirit, overweight; };
    static TrainingAdvice For(const Slug& slug);
    friend bool operator==(const TrainingAdvice&, const TrainingAdvice&) = default;
};
