#pragma once

#include <string>
#include <vector>

// Who stands more than once in the pedigree that was asked for last, the nearest first. Nobody when the parents are not
// related.
std::vector<std::string> SharedAncestors();
