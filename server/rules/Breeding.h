#pragma once

#include <string>

#include "../data/Player.h"

// Matings in April, births in the March after.
namespace server::Breeding {
constexpr int kMatingMonth = GameConstants::Value::PregnancyAvailableMonth;
constexpr int kMonthsToBirth = GameConstants::Value::PregnancyPeriodMonth;

// The id of the adviser's message about a pair, and the pedigree of its foal.
struct Forecast {
    std::string messageId;
    Pedigree pedigree;
};
Forecast Foresee(Player& player, const Racer& sire, const Racer& broodmare);
Racer& Recommend(Player& player, const Racer& broodmare);  // refuses if no sire suits her

Racer& Mate(Player& player, int sireId, int broodmareId, int drugId);  // the fetus

bool IsDue(const Racer& racer, int now);
void GiveBirth(Player& player, Racer& fetus);

// Gives up the sires `materialIds` in order to refill the energy of another one.
void RecoverEnergy(Player& player, Racer& sire, const std::vector<int>& materialIds);
}
