#pragma once

#include <string>
#include <vector>

// A text in pieces of one letter each, as it is typed out.
std::vector<std::string> LettersOf(const std::string& text);
