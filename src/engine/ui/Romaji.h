#pragma once

#include <cstddef>
#include <string>

// Kana for keyboards without a Japanese input method, as a phone's keyboard would offer them.
namespace Romaji {
// Turns what has just been completed before the caret into katakana: "tar" and "o" become "タロ", and "n'" an ン before a
// vowel. Returns the new caret.
std::size_t Complete(std::u16string& text, std::size_t caret);
// By how much the syllable begun before the caret may be longer than its kana.
int Surplus(const std::u16string& text, std::size_t caret);
void Finish(std::u16string& text);  // an n that still waits for a vowel gets none
}
