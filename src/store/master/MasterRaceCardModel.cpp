/*
 * Lists the races of a month, all of them or narrowed to graded ones or those a given slug may
 * enter, and finds the race the player has selected. The lists share one test for what is on
 * offer, so they agree on it.
 */
#include "store/master/MasterRaceCardModel.h"

#include "framework/state/GameDataManager.h"

// Provides the instantiation that the header declares extern.
template std::shared_ptr<MasterRaceCardModel> CacheManager::GetClass();

using Cards = MasterRaceCardModel::Cards;

namespace {
// Special races, with a use type other than 0, are in none of the month lists. The year is not
// compared.
bool IsOffered(const MasterRaceCardEntity& card, int month) { return card.Month() == month && card.RaceUseType() == 0; }
}

Cards MasterRaceCardModel::FindAllByMonth(int month) const
{
    return FindAllWhere([=](const auto& card) { return IsOffered(card, month); });
}

Cards MasterRaceCardModel::FindAllGradeRaceByMonth(int month) const
{
    // The same limit as in RaceClassName(): a grade below 1 means none.
    return FindAllWhere([=](const auto& card) { return card.RaceGradeId() >= 1 && IsOffered(card, month); });
}

Cards MasterRaceCardModel::FindPossibleRunRaceList(int month, const Rules::RaceEntrant& racer) const
{
    // The month is tested first, which spares the age condition lookup in IsOpenTo() for races of
    // other months.
    return FindAllWhere([&](const auto& card) { return IsOffered(card, month) && card.IsOpenTo(racer); });
}

Row<MasterRaceCardEntity> MasterRaceCardModel::FindSelectedRaceCard() const
{
    // Goes by id alone, so a special race can be found here although the lists leave it out.
    return FindById(GameDataManager::Instance()->_selectRaceCardId);
}
