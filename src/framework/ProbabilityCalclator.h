#pragma once

#include <utility>
#include <vector>

#include "engine/Random.h"

namespace ProbabilityCalclator {
// Draws a key; each has the chance of its weight. When all weigh nothing, it is the first.
template <class T>
T DetermineFromDict(const std::vector<std::pair<T, float>>& weights)
{
    float sum = 0;
    for (const auto& [key, weight] : weights) sum += weight;

    float drawn = Random::Range(0.0f, sum);
    for (const auto& [key, weight] : weights) {
        drawn -= weight;
        if (drawn < 0) return key;
    }
    return weights.at(0).first;
}
}
