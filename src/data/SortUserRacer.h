#pragma once

#include <optional>

#include "data/UserRacerModel.h"

namespace SortUserRacer {
// A new list in the order of a SireSlugSortEnum, counted from 1. Of other numbers there is none.
std::optional<UserRacerModel::Racers> Sort(const UserRacerModel::Racers& list, int sortId);
}
