#pragma once

#include <string>
#include <vector>

// The ancestors that appear more than once in the pedigree last fetched from the server, the nearest first.
std::vector<std::string> SharedAncestors();
