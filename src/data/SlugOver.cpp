/*
 * Compares the player's slugs with the places of the rented homes: the grassland limits broodmares
 * and foals separately, the stable limits racers.
 */
#include "data/SlugOver.h"

#include "data/UserModel.h"
#include "data/UserRacerModel.h"
#include "store/master/MasterGrasslandModel.h"
#include "store/master/MasterStableModel.h"

namespace {
// The size becomes an int before the subtraction, as an unsigned result could not go below 0: 3
// slugs on 5 places give -2.
int CountOver(const UserRacerModel::Racers& slugs, int limit) { return static_cast<int>(slugs.size()) - limit; }
}

SlugOver SlugOver::Count()
{
    const auto slugs = UserRacerModel::Get();
    const auto grassland = UserModel::Player()->MasterGrassland();
    return {CountOver(slugs->FindAllBroodMare(), grassland->BroodmareLimit()),
            CountOver(slugs->FindAllFoal(), grassland->RacerLimit()),
            CountOver(slugs->FindAllRacer(), UserModel::Player()->MasterStable()->RacerLimit())};
}
