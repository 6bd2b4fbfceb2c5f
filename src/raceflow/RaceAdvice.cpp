#include "raceflow/RaceAdvice.h"

#include <algorithm>
#include <functional>

#include "data/UserRacerEntity.h"
#include "store/master/MasterRacecourseModel.h"

namespace {
using Cards = MasterRaceCardModel::Cards;

// Only those that are so, if there are any.
void Prefer(Cards& cards, const std::function<bool(const MasterRaceCardEntity&)>& isSo)
{
    Cards preferred;
    for (const auto& card : cards)
        if (isSo(*card)) preferred.push_back(card);
    if (!preferred.empty()) cards = preferred;
}

// Only those with the smallest value.
void PreferLeast(Cards& cards, const std::function<int(const MasterRaceCardEntity&)>& value)
{
    int least = value(*cards.front());
    for (const auto& card : cards) least = std::min(least, value(*card));
    Prefer(cards, [&](const auto& card) { return value(card) == least; });
}
}

Row<MasterRaceCardEntity> ChooseRaceCard(Cards cards, const UserRacerEntity& racer)
{
    if (cards.empty()) return nullptr;
    PreferLeast(cards, [&](const auto& card) {
        return card.MarginWithDistance(racer.DistanceMin(), racer.DistanceMax());
    });
    if (racer.HasWonG1()) Prefer(cards, [](const auto& card) { return card.RaceGradeType() != RaceGradeEnum::None; });
    if (racer.SexType() == SexEnum::Female)
        Prefer(cards, [](const auto& card) { return card.SexId() == static_cast<int>(SexEnum::Female); });
    PreferLeast(cards, [](const auto& card) { return -card.FirstPrizeMoney(); });
    PreferLeast(cards, [](const auto& card) { return card.RacecourseEntity()->Distance(); });
    Prefer(cards, [](const auto& card) { return !card.HasTightTurn(); });
    return *std::ranges::min_element(cards, {}, [](const auto& card) { return card->Id(); });
}
