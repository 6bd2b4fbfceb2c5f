#pragma once

#include <cstddef>
#include <cstdint>
#include <iterator>
#include <vector>

namespace server {
// The random numbers of the server.
namespace Dice {
void Seed(std::uint64_t seed);
int Roll(int from, int to);  // both included
bool Percent(int chance);
std::size_t Weighted(const std::vector<int>& weights);  // returns an index

template <class List>
auto& Pick(List& list)
{
    return *std::next(std::begin(list), Roll(0, static_cast<int>(std::size(list)) - 1));
}
}
}
