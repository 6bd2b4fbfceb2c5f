#pragma once

#include "framework/TrainingEnums.h"
#include "shared/Racing.h"

// The training that the trainer recommends: what the slug is worst at and can still learn, as hard as its weight and its
// fatigue allow.
struct TrainingAdvice {
    TrainingCourseMaterialEnum course;
    TrainingTreatmentEnum treatment;
    TrainingTypeEnum type;

    struct Slug { Rules::Abilities abilities, limits; int overweight, exhaustion; };
    static constexpr int kTired = 60;  // per cent: above it, a hard training and a race may wear a slug out
    static TrainingAdvice For(const Slug& slug);
    static bool IsFullyGrown(const Slug& slug);  // no training makes it better
    friend bool operator==(const TrainingAdvice&, const TrainingAdvice&) = default;
};
