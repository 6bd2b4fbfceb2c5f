/*
 * Sorts sires by a number from a list of choices, handing all but the two breeding orders to
 * UserRacerModel.
 */
#include "data/SortUserRacer.h"

#include "framework/ExCollection.h"

std::optional<UserRacerModel::Racers> SortUserRacer::Sort(const UserRacerModel::Racers& list, int sortId)
{
    // Checked before the cast, so that only the enum values 0 to 8 reach the switch.
    if (sortId < 1 || sortId > 9) return std::nullopt;
    switch (const auto sortType = static_cast<SireSlugSortEnum>(sortId - 1)) {
    // By complete breedings only, while UserRacerModel sorts by energy.
    case SireSlugSortEnum::OrderAmount: return ExCollection::OrderByDescending(list, &UserRacerEntity::SeedCount);
    case SireSlugSortEnum::OrderByDescendingOrderAmount: return ExCollection::OrderBy(list, &UserRacerEntity::SeedCount);
    default: return UserRacerModel::FindAllSortBy(list, sortType);
    }
}
