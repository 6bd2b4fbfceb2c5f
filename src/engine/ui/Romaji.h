#pragma once

#include <cstddef>
#include <string>

// Kana for keyboards without a Japanese input method, as a phone's keyboard would offer them.
namespace Romaji {
// Turns what has just been completed before the caret into katakana: "tar" and "o" become "タロ". Returns the new caret.
std::size_t Complete(std::u16string& text, std::size_t caret);
void Finish(std::u16string& text);  // an n that still waits for a vowel gets none
}
