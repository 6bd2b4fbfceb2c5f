#pragma once

#include "../data/Player.h"
#include "Bloodline.h"

// The slugs of a player: how they arrive, their names, families and prices.
namespace server::Slugs {
// Adds a slug that is made from a base racer, with its skills, factors and pedigree.
Racer& Take(Player& player, const BaseRacer& from, int ageInMonths);
void Endow(Player& player, const Racer& racer, const std::vector<int>& skills, const std::vector<int>& factors,
           Pedigree pedigree);
int UsualAge(const BaseRacer& racer, int now);  // in months, for a birth in March

int RarityOf(const Racer& racer);
int LongestRace(const Master& master, int distance, int flexibility);  // in metres, that suits a slug
bool IsForbidden(const Master& master, const std::string& name);  // whether it contains a forbidden word
void CheckName(const Player& player, const std::string& name, std::size_t shortest, std::size_t longest,
               bool mustBeKatakana);
void Name(Player& player, Racer& racer, const std::string& name);

Pedigree PedigreeOf(Player& player, int racerId);  // also if only its copy for battles is left
Bloodline::Parent AsParent(Player& player, const Racer& racer);
int SellPrice(const Master& master, const Racer& racer, int now);
}
