/*
 * Recommends a course, a partner and a strength from the slug's abilities and weight. Overweight
 * decides first; otherwise the lowest ability does.
 */
#include "care/TrainingAdvice.h"

#include <algorithm>
#include <array>

namespace {
using Course = TrainingCourseMaterialEnum;
using Partner = TrainingTreatmentEnum;

constexpr int kFat = 4;  // kilograms over the ideal weight

// Spirit has no course: a rival trains it.
struct Ability { int value; Course course; };
}

TrainingAdvice TrainingAdvice::For(const Slug& slug)
{
    if (slug.overweight >= kFat) return {Course::Groove, Partner::Solo, TrainingTypeEnum::Easy};

    std::array abilities{Ability{slug.speed, Course::Concrete}, Ability{slug.stamina, Course::Soil},
                         Ability{slug.acceleration, Course::Block}, Ability{slug.spirit, Course::None}};
    // Stable, so of equal abilities the one listed first wins: speed before stamina, and spirit
    // last.
    std::ranges::stable_sort(abilities, {}, &Ability::value);
    const bool needsRival = abilities[0].course == Course::None;
    // With speed 30, stamina 40, acceleration 50 and spirit 20, spirit is lowest: a rival is
    // advised, on the course for speed, the next lowest. From 0 to 3 kilograms over, training is
    // hard; below 0, easy.
    return {abilities[needsRival ? 1 : 0].course, needsRival ? Partner::Rival : Partner::Solo,
            slug.overweight < 0 ? TrainingTypeEnum::Easy : TrainingTypeEnum::Hard};
}
