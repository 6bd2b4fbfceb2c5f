/*
 * Draws from one generator shared by the whole process, so Seed() makes the rolls after it
 * repeatable.
 */
#include "Dice.h"

#include <numeric>
#include <random>

namespace server {
namespace {
std::mt19937_64 generator{std::random_device{}()};
}

void Dice::Seed(std::uint64_t seed) { generator.seed(seed); }

int Dice::Roll(int from, int to)
{
    if (to <= from) return from;
    return from + static_cast<int>(generator() % static_cast<std::uint64_t>(to - from + 1));
}

bool Dice::Percent(int chance) { return Roll(1, 100) <= chance; }

std::size_t Dice::Weighted(const std::vector<int>& weights)
{
    // With weights 2, 3 and 5, a roll of 4 passes the first, leaves 2 and stops at index 1.
    int left = Roll(1, std::accumulate(weights.begin(), weights.end(), 0));
    std::size_t place = 0;
    while (place + 1 < weights.size() && left > weights[place]) left -= weights[place++];
    return place;
}
}
