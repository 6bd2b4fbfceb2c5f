#pragma once

#include <string>
#include <vector>

// Who stands more than once in the pedigree that was asked for last, the nearest first.
std::vector<std::string> SharedAncestors();
