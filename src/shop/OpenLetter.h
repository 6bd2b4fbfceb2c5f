#pragma once

#include "data/UserInboxEntity.h"
#include "engine/Routine.h"

// Takes the contents of a letter, if there is room for them, and opens the next screen: for a foal, the form for its
// name; for a broodmare, the farm; for a ticket, the lottery.
Routine OpenLetter(Row<UserInboxEntity> letter);
