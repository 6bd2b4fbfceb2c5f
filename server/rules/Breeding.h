#pragma once

#include <string>

#include "../Player.h"

// Matings in April, births in the March after.
namespace Breeding {
constexpr int kMatingMonth = GameConstants::Value::PregnancyAvailableMonth;
constexpr int kMonthsToBirth = GameConstants::Value::PregnancyPeriodMonth;

// What the adviser says of a pair, as a message of the game, and the foal's pedigree.
struct Forecast {
    std::string messageId;
    Pedigree pedigree;
};
Forecast Foresee(Player& player, const Racer& sire, const Racer& broodmare);
Racer* Recommend(Player& player, const Racer& broodmare);

Racer& Mate(Player& player, int sireId, int broodmareId, int drugId);  // the fetus

bool IsDue(const Racer& racer, int now);
void GiveBirth(Player& player, Racer& fetus);

// Sires that are given up feed another one's energy.
void RecoverEnergy(Player& player, Racer& sire, const std::vector<int>& materialIds);
}
