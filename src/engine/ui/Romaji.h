#pragma once

#include <cstddef>
#include <string>

// Converts typed Latin letters to katakana, for players without a Japanese input method.
namespace Romaji {
// Converts the syllable that the last letter before the caret has completed: "ro" becomes "ロ", and "n'" becomes "ン".
// Returns the new caret.
std::size_t Complete(std::u16string& text, std::size_t caret);
// How far the unfinished syllable before the caret may exceed a limit, as it will become shorter.
int Surplus(const std::u16string& text, std::size_t caret);
void Finish(std::u16string& text);  // converts an "n" at the end to "ン"
}
