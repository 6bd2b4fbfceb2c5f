#pragma once

#include "shared/SlugEnums.h"

// What slugs cost, in gold.
namespace Rules {
int PriceOfBroodmare(int rarity);  // from the market

struct SlugForSale { RacerClassEnum racerClass; SexEnum sex; int limits, matings; };  // limits: sum over abilities
struct SalePrices { int child, childPoint, broodmare, broodmarePoint, sire; };         // for one of its age and rarity
int SellPrice(const SlugForSale& slug, const SalePrices& prices);
}
