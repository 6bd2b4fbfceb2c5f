#pragma once

#include <cstdint>
#include <string>

// What a question about money ends with: the gold that the player has, and what he will have when he says yes.
std::string GoldChange(std::int64_t change);
