#pragma once

#include "../data/Player.h"

// What a farm has achieved.
namespace server::Milestones {
// Called each month. Sends a letter for the highest new milestone of one kind; other kinds wait for the next months.
// Letters for years and seasons are sent in addition, in their month or never.
void Celebrate(Player& player);
}
