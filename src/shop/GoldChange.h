#pragma once

#include <cstdint>
#include <string>

// The end of a question about money: the player's gold now, and what it will be after `change`.
std::string GoldChange(std::int64_t change);
