#pragma once

#include <string>

#include "../Player.h"

// Races between owners: the player's slug against eleven of the neighbours.
namespace Contest {
// The hour counts from the midnight before the form was opened, and that may have been yesterday's. Refuses a start that
// is too near or too far.
Moment StartAt(int hour, int minute, Moment now);

// The one that a neighbour has announced. The player enters it by his number among the neighbours.
Battle Of(Player& player, const Neighbour& neighbour);

int MainJockey(Player& player, int racerId);  // who has ridden it most

// Fills the field with rivals of that strength, the host's first, and takes the place of the battle before. Refuses a
// slug that the host does not want.
Battle& Open(Player& player, BattleRacer& own, Battle battle, int strength);

RaceState& Start(Player& player, const Battle& battle);  // from here on it is a race like any other, until its result
void Finish(Player& player, Battle& battle, int order);  // counts once

// Earlier versions let a slug leave its slot while its battle waited, and the battle could never start. Its host gets
// back what he has paid.
void GiveBackLost(Player& player);
}
