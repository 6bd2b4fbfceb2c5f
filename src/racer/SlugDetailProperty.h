#pragma once

#include "engine/Object.h"
#include "engine/ui/Text.h"
#include "store/master/AnySlug.h"

// How it runs, and where it comes from.
class SlugDetailProperty {
public:
    using IsFieldGroup = void;

    void Initialize(const Row<AnySlug>& racer);

private:
    void ShowDistances(int shortest, int longest);

    FIELD(Optional<Text>, SpeedRankValue, StaminaRankValue, AccelerationRankValue, SpiritRankValue, DistanceValue);
    FIELD(Optional<Object>, DistanceRange);  // on a trail of all distances
    FIELD(Optional<Text>, HometownValue, SireNameValue, BroodmareNameValue);
};
