/*
 * Splits a rise in energy into runs of the gauge, one more than the matings gained.
 */
#include "breeding/EnergyBarSteps.h"

#include "data/EnergyCalculation.h"

using namespace EnergyCalculation;

std::vector<EnergyBarStep> EnergyBarSteps(int energyBefore, int energyAfter)
{
    constexpr float kSecondsForFull = 0.5f;
    const float begin = static_cast<float>(GetPercent(energyBefore)) / 100;
    const float end = static_cast<float>(GetPercent(energyAfter)) / 100;
    const int gained = GetCount(energyAfter) - GetCount(energyBefore);

    std::vector<EnergyBarStep> steps;
    // From 0.5 to 0.2 with two gained: 0.5 to 1, 0 to 1, then 0 to 0.2 in 0.1 seconds.
    for (int i = 0; i <= gained; ++i) {
        const float part = i == 0 && begin != 0 ? begin : i == gained ? end : 1;
        steps.push_back({i == 0 ? begin : 0, i == gained ? end : 1, part * kSecondsForFull});
    }
    return steps;
}
