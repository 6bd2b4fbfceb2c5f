/*
 * Prices broodmares on the market by rarity, and slugs for sale by class, limits and matings.
 */
#include "shared/Prices.h"

int Rules::PriceOfBroodmare(int rarity)
{
    // The index is the rarity: 3 costs 5000, while 2 yields 0, as does a rarity outside the table.
    constexpr int kPrices[] = {0, 1000, 0, 5000, 0, 10'000, 0, 100'000};
    return rarity > 0 && rarity < 8 ? kPrices[rarity] : 0;
}

int Rules::SellPrice(const SlugForSale& slug, const SalePrices& prices)
{
    const int asBroodmare = prices.broodmare + prices.broodmarePoint * slug.limits;
    switch (slug.racerClass) {
    case RacerClassEnum::CHILD: return prices.child + prices.childPoint * slug.limits;
    case RacerClassEnum::SALE_BROODMARE:
    case RacerClassEnum::BROODMARE: return asBroodmare;
    // With a sire price of 1000, three matings bring 3000 and none brings 500.
    case RacerClassEnum::SALE_SIRE: return slug.matings == 0 ? prices.sire / 2 : prices.sire * slug.matings;
    case RacerClassEnum::SIRE: return prices.sire;
    case RacerClassEnum::RENTAL_SIRE: return prices.sire / 2;
    case RacerClassEnum::FETUS: return 0;
    default: return slug.sex == SexEnum::Female ? asBroodmare : 0;
    }
}
