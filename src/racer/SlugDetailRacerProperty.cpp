/*
 * Fills the breeding part of a slug's panel, from a user's racer or from a master record. For the
 * latter, count and energy are blanked, so that nothing shown before stays.
 */
#include "racer/SlugDetailRacerProperty.h"

#include <algorithm>

#include "data/UserRacerEntity.h"
#include "framework/ExGameObject.h"
#include "framework/text/StringUtil.h"
#include "racer/Labels.h"
#include "store/master/MasterBaseRacerEntity.h"

void SlugDetailRacerProperty::Initialize(const Row<UserRacerEntity>& userRacer, int breedCountAdd)
{
    constexpr int kCountSize = 40;
    const auto type = userRacer->RacerClassType();
    SetRank(TemperValue, userRacer->TemperRank(), userRacer->TemperRankText());
    SetRank(InstabilityValue, userRacer->InstabilityRank(), userRacer->InstabilityRankText());
    SetText(GrowSpeedValue, ExGrowSpeedEnum::Name(userRacer->GrowSpeedType()));

    // Only SIRE is endless; others, RENTAL_SIRE too, add up: 1 given and 3 seeds show 4.
    const std::string count =
        type == RacerClassEnum::SIRE ? "∞" : std::to_string(breedCountAdd + userRacer->SeedCount());
    SetText(BreedCountValue,
            "あと" + StringUtil::Size(StringUtil::Emphasize(count), kCountSize) + "回");

    const bool needsNoEnergy = type == RacerClassEnum::SIRE || type == RacerClassEnum::RENTAL_SIRE;
    if (needsNoEnergy) ExGameObject::SafeSetActive(MuraMuraEnergy, false);
    // The bar is capped at 100 but the text is not: an energy of 130 gives a full bar and "130%".
    if (EnergySlider) EnergySlider->value = static_cast<float>(std::min(100, userRacer->Energy())) / 100;
    SetText(EnergyValue, std::to_string(userRacer->Energy()) + "%");
}

void SlugDetailRacerProperty::Initialize(const Row<MasterBaseRacerEntity>& masterRacer)
{
    // The rarity serves as the rank of both; only the texts are those of its temper and
    // instability.
    const auto rarity = static_cast<RarityEnum>(masterRacer->RarityId());
    SetRank(TemperValue, rarity, masterRacer->TemperRankText());
    SetRank(InstabilityValue, rarity, masterRacer->InstabilityRankText());
    SetText(GrowSpeedValue, ExGrowSpeedEnum::Name(masterRacer->GrowSpeedType()));
    SetText(BreedCountValue, "");
    if (EnergySlider) EnergySlider->value = 0;
    SetText(EnergyValue, "");
}
