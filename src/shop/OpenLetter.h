#pragma once

#include "data/UserInboxEntity.h"
#include "engine/Routine.h"

// Takes what lies in a letter, if there is room for it, and leads on: a foal wants a name, a broodmare is shown on the
// farm, a ticket goes to the lottery.
Routine OpenLetter(Row<UserInboxEntity> letter);
