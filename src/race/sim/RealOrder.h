#pragma once

#include <span>
#include <vector>

// The places that the player sees, from the margins in the order of arrival: who comes in level with the one before
// shares its place.
std::vector<int> CalculateRealOrder(std::span<const float> margins);
