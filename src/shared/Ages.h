#pragma once

#include "shared/Numbers.h"
#include "shared/SlugEnums.h"

// What a slug becomes too old for, by its age in months.
namespace Rules {
constexpr bool IsTooOldForDebut(RacerClassEnum racerClass, int age)
{
    using enum RacerClassEnum;
    const bool isWithoutWin = racerClass <= NO_VICTORY || racerClass == CHILD;
    return isWithoutWin && age >= GameConstants::Value::EnableRaceNoVictoryAgeMonth;
}

// Whether it leaves with the year in whose December it is so old.
constexpr bool MustRetire(RacerClassEnum racerClass, int age)
{
    using enum RacerClassEnum;
    if (racerClass == SALE_BROODMARE || racerClass == BROODMARE)
        return age > GameConstants::Value::BroodmareNaturalRetireAgeYear;
    const bool isOwn = ExRacerClassEnum::IsRacer(racerClass) || racerClass == CHILD || racerClass == SIRE;
    return isOwn && age > GameConstants::Value::NotBroodmareNaturalRetireAgeYear;
}
}
