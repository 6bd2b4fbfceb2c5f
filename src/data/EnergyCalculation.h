#pragma once

#include <vector>

#include "shared/Breeding.h"

// A sire's energy is counted in hundredths of a breeding. It is refilled by feeding other sires to it, for gold.
namespace EnergyCalculation {
constexpr int GetCount(int energy) { return Rules::MatingsOf(energy); }  // breedings that it allows
constexpr int GetPercent(int energy) { return energy % 100; }            // of the next one

bool IsSameHometown(int sireId, int elementId);
int GetAdditionX100(int energy, int sireId, int elementId);  // more among those from the same hometown

// What these sires would give to the one that is to be refilled, and what that costs.
struct Recovery { int energy, gold; };
Recovery GetEnergyRecoveryAndGold(int sireId, const std::vector<int>& elementIds);
}
