/*
 * Declares a function that takes a text and returns a list of strings.
 */
#pragma once

#include <string>
#include <vector>

std::vector<std::string> LettersOf(const std::string& text);
