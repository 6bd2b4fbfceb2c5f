#pragma once

#include <optional>

#include "data/UserRacerModel.h"

// No screen uses it: the lists of sires are sorted by UserRacerModel::FindAllSortBy.
namespace SortUserRacer {
// Returns a sorted copy. `sortId` is a SireSlugSortEnum plus 1; nullopt for any other number.
std::optional<UserRacerModel::Racers> Sort(const UserRacerModel::Racers& list, int sortId);
}
