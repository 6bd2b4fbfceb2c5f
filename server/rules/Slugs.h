#pragma once

#include "../Player.h"
#include "Bloodline.h"

// How slugs come to a player.
namespace Slugs {
// From the game's own stock, with its skills and its blood. The id of a broodmare's or sire's class says what it is.
Racer& Take(Player& player, const BaseRacer& from, int ageInMonths);
void Endow(Player& player, const Racer& racer, const std::vector<int>& skills, const std::vector<int>& factors,
           Pedigree pedigree);
int UsualAge(const BaseRacer& racer, int now);  // as old as its description, born in a March

int RarityOf(const Racer& racer);
int LongestRace(const Master& master, int distance, int flexibility);  // in metres, that suits a slug
bool IsForbidden(const Master& master, const std::string& name);  // for a word in it
void CheckName(const Player& player, const std::string& name, std::size_t shortest, std::size_t longest,
               bool mustBeKatakana);
void Name(Player& player, Racer& racer, const std::string& name);

Pedigree PedigreeOf(Player& player, int racerId);  // also of one that only runs battles any more
Bloodline::Parent AsParent(Player& player, const Racer& racer);
int SellPrice(const Master& master, const Racer& racer, int now);
}
