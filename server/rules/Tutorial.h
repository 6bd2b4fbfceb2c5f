#pragma once

#include "../data/Player.h"

// The tutorial. The owner's state is its current step.
namespace server::Tutorial {
constexpr int kFirstBroodmare = 60;

void TakeLeave(Player& player);  // ends the tutorial, with presents

// In earlier versions, a player in the tutorial could reach another month, or lose the slug that the next step needs.
// If the player is just one step ahead, continues there; else ends the tutorial, and sends what it would have given.
void FindNewcomer(Player& player);
}
