#pragma once

#include "data/UserRacerEntity.h"
#include "engine/Routine.h"

// Somebody makes an offer for the slug. True when the player has taken it: then the world of its farewell may come.
RoutineOf<bool> SellSlug(Row<UserRacerEntity> slug);
