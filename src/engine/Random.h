#pragma once

#include <cstdint>
#include <random>

// The game's random numbers, from one shared generator: the same seed gives the same game. Use SecretBytes for secrets.
class Random {
public:
    static void Seed(std::uint64_t seed);
    static int Range(int from, int below);         // `below` is excluded
    static float Range(float lowest, float highest);  // both are included
};
