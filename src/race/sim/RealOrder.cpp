/*
 * Turns margins into places and leaves gaps after ties: 0, 1.2, 0, 0.5 give 1, 2, 2, 4.
 */
#include "race/sim/RealOrder.h"

std::vector<int> CalculateRealOrder(std::span<const float> margins)
{
    std::vector<int> realOrder;
    for (const float margin : margins) {
        // The first entry counts as clear whatever its margin, so back() has an element to read.
        const bool isClear = realOrder.empty() || margin > 0;
        realOrder.push_back(isClear ? static_cast<int>(realOrder.size()) + 1 : realOrder.back());
    }
    return realOrder;
}
