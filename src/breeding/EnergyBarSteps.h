#pragma once

#include <vector>

// How the gauge of a sire's energy runs from one value to the other: it is filled once for each mating that he gains.
struct EnergyBarStep { float from, to, seconds; };
std::vector<EnergyBarStep> EnergyBarSteps(int energyBefore, int energyAfter);
