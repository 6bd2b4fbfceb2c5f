#pragma once

#include "data/AnySlug.h"
#include "engine/ui/Text.h"

// How it runs, and where it comes from.
class SlugDetailProperty {
public:
    using IsFieldGroup = void;

    void Initialize(const Row<AnySlug>& racer);

private:
    FIELD(Optional<Text>, SpeedRankValue, StaminaRankValue, AccelerationRankValue, SpiritRankValue, DistanceValue);
    FIELD(Optional<Text>, HometownValue, SireNameValue, BroodmareNameValue);
};
