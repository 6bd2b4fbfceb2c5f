#pragma once

#include "engine/Value.h"

namespace LocalData {
// Forgets the player: tables, notes and the versions of bundles. The options are as on a new device then.
void DeleteAll();
// The same for the farm of another device. Whenever the game ends, the account that is there then can fetch its tables.
void MoveTo(const ValueMap& account);
}
