#pragma once

#include <cstddef>
#include <cstdint>
#include <string>
#include <string_view>

// Cryptographically secure random values. The seed of the game's own random numbers has no effect on them.
std::string SecretBytes(std::size_t count);
std::uint64_t SecretNumber();
std::string SecretText(std::size_t letters);  // ASCII letters and digits, each as likely as any other

bool IsSameSecret(std::string_view one, std::string_view other);  // in constant time for texts of the same length
