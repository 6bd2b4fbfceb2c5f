#pragma once

#include <cstdint>

#include "store/cipher/AesCbc.h"

// How a seed is mixed into the generator's state. Game and server must use the same numbers.
struct KeyScramble {
    int shift1 = 0, shift2 = 0, shift3 = 0;  // bits shifted right, left and right again; 1 to 63
    std::uint64_t multiplier = 1;            // odd
};

// Marsaglia's xorshift on four 64-bit words, from which the transport's keys are drawn.
class KeyGenerator {
public:
    KeyGenerator() = default;  // starts from the published constants, without a seed
    KeyGenerator(std::uint64_t seed, const KeyScramble& scramble);

    std::uint64_t Random();
    KeyBytes Key();

private:
    std::uint64_t _randX = 123456789, _randY = 362436069, _randZ = 521288629, _randW = 88675123;
};
