#pragma once

#include "shared/Numbers.h"
#include "shared/SlugEnums.h"

// Age limits of slugs. `age` is in months.
namespace Rules {
constexpr bool IsTooOldForDebut(RacerClassEnum racerClass, int age)
{
    using enum RacerClassEnum;
    const bool isWithoutWin = racerClass <= NO_VICTORY || racerClass == CHILD;
    return isWithoutWin && age >= GameConstants::Value::EnableRaceNoVictoryAgeMonth;
}

// Whether a slug that is so old in December must retire at the end of the year.
constexpr bool MustRetire(RacerClassEnum racerClass, int age)
{
    using enum RacerClassEnum;
    if (racerClass == SALE_BROODMARE || racerClass == BROODMARE)
        return age > GameConstants::Value::BroodmareNaturalRetireAgeYear;
    const bool isOwn = ExRacerClassEnum::IsRacer(racerClass) || racerClass == CHILD || racerClass == SIRE;
    return isOwn && age > GameConstants::Value::NotBroodmareNaturalRetireAgeYear;
}
}
