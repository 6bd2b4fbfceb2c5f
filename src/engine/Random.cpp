/*
 * Draws ints and floats from one generator, seeded by the device until Seed is called.
 */
#include "engine/Random.h"

namespace {
std::mt19937_64 generator{std::random_device{}()};
}

void Random::Seed(std::uint64_t seed) { generator.seed(seed); }

// Not by std:: distributions, which give other numbers with each standard library.
int Random::Range(int from, int below)
{
    if (below <= from) return from;
    // Widened first: from -2000000000 to 2000000000 the span, 4000000000, would overflow an int.
    const auto span = static_cast<std::uint64_t>(static_cast<std::int64_t>(below) - from);
    return static_cast<int>(from + static_cast<std::int64_t>(generator() % span));
}

float Random::Range(float lowest, float highest)
{
    // A float holds 24 bits exactly, so the largest draw gives 16777215 / 16777215 = 1.
    constexpr float kSteps = (1 << 24) - 1;
    return lowest + (highest - lowest) * (static_cast<float>(generator() >> 40) / kSteps);
}
