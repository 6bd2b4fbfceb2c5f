#pragma once

#include "Field.h"

// Slugs of other farms that the player has met. Each keeps its name, looks and talent until it retires.
namespace Rivals {
std::vector<KnownRival> WhoMayReturn(Player& player, const RaceCard& card);
// Those whom the player meets for the first time.
void Introduce(Player& player, const RaceCard& card, std::vector<Entrant>& field);
// Strangers who run for a neighbour bear no name that the player knows.
void KeepNamesApart(Player& player, std::vector<Entrant>& field);
void Promote(Player& player, int racerId);  // who has won runs against others who have
// Who has beaten a slug of the player's, and by now runs in the class of one.
std::vector<std::string> WhoHaveCaughtUp(Player& player);
}
