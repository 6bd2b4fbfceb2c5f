/*
 * Mixes a seed into one of four state words, then draws keys by stepping that state, so equal
 * seeds and scrambles give equal key sequences.
 */
#include "store/cipher/KeyGenerator.h"

KeyGenerator::KeyGenerator(std::uint64_t seed, const KeyScramble& scramble)
{
    _randZ ^= seed;
    _randZ ^= _randZ >> scramble.shift1;
    _randZ ^= _randZ << scramble.shift2;
    _randZ ^= _randZ >> scramble.shift3;
    _randZ *= scramble.multiplier;
}

std::uint64_t KeyGenerator::Random()
{
    const std::uint64_t t = _randX ^ (_randX << 11);
    _randX = _randY;
    _randY = _randZ;
    _randZ = _randW;
    _randW = _randW ^ (_randW >> 19) ^ t ^ (t >> 8);
    return _randW;
}

KeyBytes KeyGenerator::Key()
{
    KeyBytes key;
    // Takes bits 27 to 34 of a fresh draw for each byte.
    for (auto& byte : key) byte = static_cast<std::uint8_t>(Random() >> 27);
    return key;
}
