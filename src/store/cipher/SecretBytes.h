#pragma once

#include <cstddef>
#include <cstdint>
#include <string>
#include <string_view>

// Drawn from the operating system, where no seed of the game's dice can reach.
std::string SecretBytes(std::size_t count);
std::uint64_t SecretNumber();
std::string SecretText(std::size_t letters);  // ASCII letters and digits, each as likely as any other

bool IsSameSecret(std::string_view one, std::string_view other);  // takes as long for a near miss as for any other
