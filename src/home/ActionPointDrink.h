#pragma once

#include "engine/Routine.h"

// Offers a drink to a player who has too few action points. He must then start again what he wanted to do.
void OfferActionPointDrink();

namespace DrevaltValidation {
Routine UseDrink();                      // one that the player owns
Routine UseBuyDrink(int gem, int cost);  // buys one for `cost` of the player's `gem`, and uses it at once
Routine BuyPulltab();                    // for a player with too few gems
}
