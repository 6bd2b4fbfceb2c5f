#include "data/SortUserRacer.h"

#include "framework/ExCollection.h"

std::optional<UserRacerModel::Racers> SortUserRacer::Sort(const UserRacerModel::Racers& list, int sortId)
{
    if (sortId < 1 || sortId > 9) return std::nullopt;
    const auto sortType = static_cast<SireSlugSortEnum>(sortId - 1);
    // Here whole breedings count, not the energy that is left beside them.
    if (sortType == SireSlugSortEnum::OrderAmount) return ExCollection::OrderByDescending(list, &UserRacerEntity::SeedCount);
    if (sortType == SireSlugSortEnum::OrderByDescendingOrderAmount)
        return ExCollection::OrderBy(list, &UserRacerEntity::SeedCount);
    return UserRacerModel::FindAllSortBy(list, sortType);
}
