/*
 * Starts a new letter at each byte that is no UTF-8 continuation byte (10xxxxxx).
 */
#include "engine/LettersOf.h"

std::vector<std::string> LettersOf(const std::string& text)
{
    std::vector<std::string> letters;
    for (const char byte : text) {
        const bool isFirst = (byte & 0xc0) != 0x80;
        // A text that begins with a continuation byte still needs a letter to hold it.
        if (isFirst || letters.empty()) letters.emplace_back();
        letters.back() += byte;
    }
    return letters;
}
