#pragma once

#include <vector>

// How the gauge of a sire's energy moves from one value to another: it fills up once for each mating that he gains.
struct EnergyBarStep { float from, to, seconds; };
std::vector<EnergyBarStep> EnergyBarSteps(int energyBefore, int energyAfter);
