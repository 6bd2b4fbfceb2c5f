#pragma once

#include "engine/Routine.h"

// For whoever has too few action points. What he wanted to do he then begins anew.
void OfferActionPointDrink();

namespace DrevaltValidation {
Routine UseDrink();                      // one that he owns
Routine UseBuyDrink(int gem, int cost);  // one for some of his gems, drunk at once
Routine BuyPulltab();                    // they are too few for that
}
