#pragma once

#include <cstdint>
#include <random>

// The dice of the game, one set for all: the same seed gives the same game. Secrets come from SecretBytes instead.
class Random {
public:
    static void Seed(std::uint64_t seed);
    static int Range(int from, int below);         // `below` itself is never drawn
    static float Range(float lowest, float highest);  // both can be drawn
};
