#pragma once

#include <string>
#include <vector>

// Splits UTF-8 text into its characters, for texts that appear letter by letter.
std::vector<std::string> LettersOf(const std::string& text);
