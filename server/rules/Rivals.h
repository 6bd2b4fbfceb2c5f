#pragma once

#include "Runners.h"

// Slugs of other farms that the player has met. Each keeps its name, looks and talent until it retires.
namespace server::Rivals {
std::vector<KnownRival> WhoMayReturn(Player& player, const RaceCard& card);
// Stores the rivals that the player meets for the first time. May change their names and looks in `field`.
void Introduce(Player& player, const RaceCard& card, std::vector<Entrant>& field);
// Renames slugs in a battle whose names belong to slugs or rivals of the player.
void KeepNamesApart(Player& player, std::vector<Entrant>& field);
void Promote(Player& player, int racerId);  // counts a win, and moves the rival up one class
// The names of rivals that have beaten any of the player's slugs, and are now in the same class as any of them.
std::vector<std::string> WhoHaveCaughtUp(Player& player);
}
