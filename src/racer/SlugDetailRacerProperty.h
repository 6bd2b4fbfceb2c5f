/*
 * Holds the fields of a panel's breeding part, filled by one Initialize for each kind of row, so
 * that callers can pass these rows alike.
 */
#pragma once

#include "engine/Row.h"
#include "engine/ui/Slider.h"
#include "engine/ui/Text.h"

class AnySlug;
class MasterBaseRacerEntity;
class UserBattleRacerEntity;
class UserRacerEntity;

// Its temper, and what it has left for breeding.
class SlugDetailRacerProperty {
public:
    using IsFieldGroup = void;

    // `breedCountAdd` is added to the seeds shown, except for a SIRE.
    void Initialize(const Row<UserRacerEntity>& userRacer, int breedCountAdd = 0);
    void Initialize(const Row<MasterBaseRacerEntity>& masterRacer);
    void Initialize(const Row<UserBattleRacerEntity>&) {}  // does not breed

private:
    FIELD(Optional<Text>, TemperValue, InstabilityValue, GrowSpeedValue, BreedCountValue);
    FIELD(Optional<Slider>, EnergySlider);
    FIELD(Optional<Text>, EnergyValue);
    FIELD(Optional<Object>, MuraMuraEnergy);
};
