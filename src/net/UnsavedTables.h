#pragma once

#include "engine/Routine.h"

// Those that a call has changed whose reply never came, or was not saved. Only the server knows them.
namespace UnsavedTables {
RoutineOf<bool> Fetch();  // false when one did not come; the player was told why
}
