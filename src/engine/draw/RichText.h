#pragma once

#include <optional>
#include <string>
#include <string_view>
#include <vector>

#include "engine/Color.h"

// A letter of a text, with the format that the marks around it give.
struct Letter {
    char32_t code = 0;
    float size = 0;                // 0: the text's own
    std::optional<Color> color{};
    float shift = 0, rise = 0;     // to the right and up, in parts of its size

    // By a fixed measure, in parts of its size: 1 for full-width letters, 0.5 for others.
    float Width() const;
};

// The letters of a text, without its marks; invalid marks stay as text. Full-width Latin letters and digits become
// narrow, as in 「20万G」, unless `isAsTyped`.
std::vector<Letter> ReadMarks(std::string_view text, bool isAsTyped = false);

// Escapes all marks, so that they are shown as text. For what a player has typed.
std::string AsLetters(std::string_view text);

// Splits a text into lines, at its line ends and where a line of letters of `size` would be wider than `width`; 0 is no
// limit. No line begins with 「、」 and the like, or ends with an opening bracket. Phrases, words and numbers are kept
// together if that needs no more lines. Unless `isAsTyped`, a particle after a line end moves back to the line before.
std::vector<std::vector<Letter>> BreakLines(std::vector<Letter> letters, float width, float size, bool isAsTyped = false);
