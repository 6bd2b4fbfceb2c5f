#pragma once

#include "engine/Value.h"

namespace LocalData {
// Deletes all data of the player: tables, preferences and the versions of bundles. Options get their defaults.
void DeleteAll();
// The same, but then stores `account`, which comes from another device. If the game ends halfway, the next start still
// finds a valid account, and fetches its tables.
void MoveTo(const ValueMap& account);
}
