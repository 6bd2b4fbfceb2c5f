#pragma once

#include <vector>

#include "shared/Breeding.h"

// A sire's energy is counted in hundredths of a breeding. It is refilled by feeding other sires to it, for gold.
namespace EnergyCalculation {
constexpr int GetCount(int energy) { return Rules::MatingsOf(energy); }  // complete breedings
constexpr int GetPercent(int energy) { return energy % 100; }            // progress to the next one

bool IsSameHometown(int sireId, int elementId);
int GetAdditionX100(int energy, int sireId, int elementId);  // in hundredths; more if both have the same hometown

// The energy that `sireId` gains when the sires `elementIds` are fed to it, and the price.
struct Recovery { int energy, gold; };
Recovery GetEnergyRecoveryAndGold(int sireId, const std::vector<int>& elementIds);
}
