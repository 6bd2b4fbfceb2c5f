/*
 * Fills a panel with the ranks of a slug, its hometown and parents, and the distances that suit
 * it, as text and as a bar.
 */
#include "racer/SlugDetailProperty.h"

#include <algorithm>

#include "racer/Labels.h"

void SlugDetailProperty::Initialize(const Row<AnySlug>& racer)
{
    SetRank(SpeedRankValue, racer->SpeedRank(), racer->SpeedRankText());
    SetRank(StaminaRankValue, racer->StaminaRank(), racer->StaminaRankText());
    SetRank(AccelerationRankValue, racer->AccelerationRank(), racer->AccelerationRankText());
    SetRank(SpiritRankValue, racer->SpiritRank(), racer->SpiritRankText());
    SetText(DistanceValue, std::to_string(racer->DistanceMin()) + " - " + std::to_string(racer->DistanceMax()) + "m");
    if (DistanceRange) ShowDistances(racer->DistanceMin(), racer->DistanceMax());
    SetText(HometownValue, racer->HomeTownToString());
    SetText(SireNameValue, racer->SireNameText());
    SetText(BroodmareNameValue, racer->BroodmareNameText());
}

void SlugDetailProperty::ShowDistances(int shortest, int longest)
{
    constexpr float kShortestRace = 800, kLongestRace = 3600;
    const float width = DistanceRange->Parent()->Size().x;
    const auto place = [&](int distance) {
        // On a scale 280 wide, 1200 m lies at 400 / 2800 of it, which is 40, and 2000 m at 120, so
        // the bar starts at 40 and is 80 wide.
        const float part = (static_cast<float>(distance) - kShortestRace) / (kLongestRace - kShortestRace);
        // Distances beyond the scale stop at its ends, which keeps the bar inside its parent.
        return std::clamp(part, 0.0f, 1.0f) * width;
    };
    DistanceRange->SetAnchoredPosition({place(shortest), 0});
    DistanceRange->SetSize({place(longest) - place(shortest), DistanceRange->Size().y});
}
