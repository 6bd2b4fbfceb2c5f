#pragma once

#include "data/UserRacerEntity.h"
#include "engine/Routine.h"

// Asks whether to sell the slug, and sells it. True if it was sold: the caller then loads the world of its farewell.
RoutineOf<bool> SellSlug(Row<UserRacerEntity> slug);
