#pragma once

// A sire's energy is counted in hundredths of a breeding.
namespace EnergyCalculation {
constexpr int GetCount(int energy) { return energy / 100; }    // breedings that it allows
constexpr int GetPercent(int energy) { return energy % 100; }  // of the next one
}
