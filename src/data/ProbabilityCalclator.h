#pragma once

#include <utility>
#include <vector>

#include "engine/Random.h"

namespace ProbabilityCalclator {
// Draws a key at random, in proportion to the weights. Returns the first if all weights are 0.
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
