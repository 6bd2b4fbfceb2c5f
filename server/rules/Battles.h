#pragma once

#include "../data/Player.h"

// Races between owners: the player's slug against eleven of the neighbours.
namespace server::Battles {
// `hour` counts from midnight, UTC, of the day on which the form was opened, which may have been yesterday. Refuses a
// start that is too near or too far.
Moment StartAt(int hour, int minute, Moment now);

// The battle that a neighbour hosts. Its id is the neighbour's id.
Battle Of(Player& player, const Neighbour& neighbour);

int MainJockey(Player& player, int racerId);  // the jockey with most rides on it

// Stores the battle in place of the previous one. Its members are `own`, and rivals of the given strength. Refuses a
// slug that does not meet the host's conditions.
Battle& Open(Player& player, BattleRacer& own, Battle battle, int strength);

RaceState& Start(Player& player, const Battle& battle);  // makes it the race that the player has entered
void Finish(Player& player, Battle& battle, int order);  // does nothing if there is a result

// Deletes a battle that can never start, because its slug has left the team. If the player hosts it, refunds the fee.
// Only earlier versions let a slug leave before its battle.
void GiveBackLost(Player& player);
}
