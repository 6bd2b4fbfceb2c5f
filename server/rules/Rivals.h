#pragma once

#include "Field.h"

// Slugs of other farms that the player has met. Each keeps its name and looks until it retires.
namespace Rivals {
std::vector<BaseRacer> WhoMayReturn(Player& player, const RaceCard& card);
void Introduce(Player& player, std::vector<Entrant>& field);  // those whom the player meets for the first time
void Promote(Player& player, int racerId);                    // who has won runs against others who have
// Who has beaten a slug of the player's, and by now runs in the class of one.
std::vector<std::string> WhoHaveCaughtUp(Player& player);
}
