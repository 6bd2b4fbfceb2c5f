/*
 * Declares the table of races and its searches by month, by entrant and by the player's selection.
 * The lists hold rows of the table, and the month is passed in unless the overload without
 * arguments is used.
 */
#pragma once

#include "store/master/MasterModel.h"
#include "store/master/MasterRaceCardEntity.h"

class MasterRaceCardModel : public MasterModel<MasterRaceCardEntity, MasterRaceCardModel> {
public:
    using Cards = std::vector<Row<MasterRaceCardEntity>>;

    Cards FindAllByMonth(int month) const;
    Cards FindAllGradeRaceByMonth(int month) const;
    // Takes the entrant as an argument, so it can be asked about any slug, not just the selected
    // one.
    Cards FindPossibleRunRaceList(int month, const Rules::RaceEntrant& racer) const;
    // This month, for the selected slug: see data/OpenToPlayer.cpp.
    Cards FindPossibleRunRaceList() const;
    Row<MasterRaceCardEntity> FindSelectedRaceCard() const;
};
// Keeps each including file from instantiating this itself; the definition is in
// MasterRaceCardModel.cpp.
extern template std::shared_ptr<MasterRaceCardModel> CacheManager::GetClass();
