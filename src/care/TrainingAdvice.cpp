#include "care/TrainingAdvice.h"

#include <algorithm>
#include <array>

namespace {
using Course = TrainingCourseMaterialEnum;
using Partner = TrainingTreatmentEnum;

constexpr int kFat = 4;  // kilograms over the ideal weight

// Spirit has no course: a rival trains it.
struct Ability {
    int value, limit;
    Course course;
    auto Turn() const { return std::pair(value >= limit, value); }
};
}

TrainingAdvice TrainingAdvice::For(const Slug& slug)
{
    if (slug.overweight >= kFat) return {Course::Groove, Partner::Solo, TrainingTypeEnum::Easy};

    const auto& [now, limits, overweight, exhaustion] = slug;
    std::array abilities{Ability{now.speed, limits.speed, Course::Concrete},
                         Ability{now.stamina, limits.stamina, Course::Soil},
                         Ability{now.acceleration, limits.acceleration, Course::Block},
                         Ability{now.spirit, limits.spirit, Course::None}};
    std::ranges::stable_sort(abilities, {}, &Ability::Turn);
    const bool needsRival = abilities[0].course == Course::None;
    return {abilities[needsRival ? 1 : 0].course, needsRival ? Partner::Rival : Partner::Solo,
            overweight < 0 || exhaustion > kTired ? TrainingTypeEnum::Easy : TrainingTypeEnum::Hard};
}

bool TrainingAdvice::IsFullyGrown(const Slug& slug)
{
    const auto& [now, limits, overweight, exhaustion] = slug;
    return now.speed >= limits.speed && now.stamina >= limits.stamina && now.acceleration >= limits.acceleration &&
           now.spirit >= limits.spirit;
}
