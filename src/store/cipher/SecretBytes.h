#pragma once

#include <cstddef>
#include <cstdint>
#include <string>

// Drawn from the operating system, where no seed of the game's dice can reach.
std::string SecretBytes(std::size_t count);
std::uint64_t SecretNumber();
std::string SecretText(std::size_t letters);  // ASCII letters and digits, each as likely as any other
