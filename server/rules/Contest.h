#pragma once

#include <string>

#include "../Player.h"
#include "../World.h"

// Races between owners: the player's slug against eleven of the neighbours.
namespace Contest {
// The one that a neighbour has announced. The player enters it by his number among the neighbours.
Battle Of(Player& player, const Neighbour& neighbour);

// Fills the field with rivals of that strength, the host's first, and takes the place of the battle before.
Battle& Open(Player& player, const World& world, const BattleRacer& own, Battle battle, int strength);

RaceState& Start(Player& player, const Battle& battle);  // from here on it is a race like any other, until its result
void Finish(Player& player, Battle& battle, int order);  // counts once
}
