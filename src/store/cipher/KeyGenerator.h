#pragma once

#include <cstdint>

#include "store/cipher/AesCbc.h"

// How a seed is stirred before keys are drawn from it. Game and server must agree on these numbers.
struct KeyScramble {
    int shift1 = 0, shift2 = 0, shift3 = 0;  // to the right, to the left, to the right; 1 to 63
    std::uint64_t multiplier = 1;            // odd
};

// Marsaglia's xorshift on four 64-bit words, from which the transport's keys are drawn.
class KeyGenerator {
public:
    KeyGenerator() = default;  // from the published words, without a seed
    KeyGenerator(std::uint64_t seed, const KeyScramble& scramble);

    std::uint64_t Random();
    KeyBytes Key();

private:
    std::uint64_t _randX = 123456789, _randY = 362436069, _randZ = 521288629, _randW = 88675123;
};
