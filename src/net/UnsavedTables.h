#pragma once

#include "engine/Routine.h"

// Tables that a call has changed, but whose reply was lost or not saved. They are fetched again from the server.
namespace UnsavedTables {
RoutineOf<bool> Fetch();  // false if one could not be fetched; the player was told why
}
