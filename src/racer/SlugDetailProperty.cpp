#include "racer/SlugDetailProperty.h"

#include "racer/Labels.h"

void SlugDetailProperty::Initialize(const Row<AnySlug>& racer)
{
    SetRank(SpeedRankValue, racer->SpeedRank(), racer->SpeedRankText());
    SetRank(StaminaRankValue, racer->StaminaRank(), racer->StaminaRankText());
    SetRank(AccelerationRankValue, racer->AccelerationRank(), racer->AccelerationRankText());
    SetRank(SpiritRankValue, racer->SpiritRank(), racer->SpiritRankText());
    SetText(DistanceValue, std::to_string(racer->DistanceMin()) + " - " + std::to_string(racer->DistanceMax()) + "m");
    SetText(HometownValue, racer->HomeTownToString());
    SetText(SireNameValue, racer->SireNameText());
    SetText(BroodmareNameValue, racer->BroodmareNameText());
}
