/*
 * Filters lists of race cards, each function by one criterion, so that calls can be chained until
 * one race is left. Where keeps the cards that pass a test, and WhereLeast keeps those that share
 * the smallest measure. The filters build a new list and leave the given one alone; FindAllByMinId
 * then picks a single card.
 */
#include "store/master/ExMasterRaceCardModel.h"

#include "store/master/MasterRacecourseModel.h"

using ExMasterRaceCardModel::Cards;

namespace {
// The test receives the card itself, not the row, so the list must hold no null rows.
template <class Test>
Cards Where(const Cards& cards, Test test)
{
    Cards kept;
    std::ranges::copy_if(cards, std::back_inserter(kept), [&](const auto& card) { return test(*card); });
    return kept;
}

// All cards with the smallest measure.
template <class Measure>
Cards WhereLeast(const Cards& cards, Measure measure)
{
    // An empty list has no smallest element, and dereferencing the result of min_element below
    // would be undefined.
    if (cards.empty()) return {};
    const auto measureOf = [&](const auto& card) { return measure(*card); };
    // The first pass finds the smallest value and the second keeps each card that has it. Measures
    // of 3, 1 and 1 keep the last two cards, so ties are left for a further filter.
    const int least = measureOf(*std::ranges::min_element(cards, {}, measureOf));
    return Where(cards, [&](const auto& card) { return measure(card) == least; });
}

// Needs a racecourse row for the card, as the result is dereferenced directly.
int DistanceOf(const MasterRaceCardEntity& card) { return card.RacecourseEntity()->Distance(); }
}

Cards ExMasterRaceCardModel::FindAllByInDistance(const Cards& cards, int distanceMin, int distanceMax)
{
    // A margin of 0 means that the distance suits the range. If none suits, the result is empty,
    // unlike in FindAllByOutDistance.
    return Where(cards, [=](const auto& card) { return card.MarginWithDistance(distanceMin, distanceMax) == 0; });
}

Cards ExMasterRaceCardModel::FindAllByOutDistance(const Cards& cards, int distanceMin, int distanceMax)
{
    return WhereLeast(cards, [=](const auto& card) { return card.MarginWithDistance(distanceMin, distanceMax); });
}

Cards ExMasterRaceCardModel::FindAllByMinDistance(const Cards& cards) { return WhereLeast(cards, DistanceOf); }

Cards ExMasterRaceCardModel::FindAllByMaxMoney(const Cards& cards)
{
    // Negating the prize turns the search for the least into one for the greatest: of 500 and 800,
    // -800 is smaller, so the card with 800 stays.
    return WhereLeast(cards, [](const auto& card) { return -card.FirstPrizeMoney(); });
}

Cards ExMasterRaceCardModel::FindAllByIsTightTurn(const Cards& cards)
{
    return Where(cards, [](const auto& card) { return !card.HasTightTurn(); });
}

Cards ExMasterRaceCardModel::FindAllByIsG1G2G3(const Cards& cards)
{
    return Where(cards, [](const auto& card) { return card.RaceGradeId() >= 1 && card.RaceGradeId() <= 3; });
}

Cards ExMasterRaceCardModel::FindAllByFemale(const Cards& cards)
{
    return Where(cards, [](const auto& card) { return card.SexId() == static_cast<int>(SexEnum::Female); });
}

Row<MasterRaceCardEntity> ExMasterRaceCardModel::FindAllByMinId(const Cards& cards)
{
    // For an empty list min_element returns end(), which must be checked before it is
    // dereferenced.
    const auto first = std::ranges::min_element(cards, {}, [](const auto& card) { return card->Id(); });
    return first == cards.end() ? nullptr : *first;
}
