#pragma once

#include <optional>
#include <string>
#include <string_view>
#include <vector>

#include "engine/Color.h"

// A letter of a text, with what the marks before it make of it.
struct Letter {
    char32_t code = 0;
    float size = 0;                // 0: the text's own
    std::optional<Color> color{};
    float shift = 0, rise = 0;     // to the right and up, in parts of its size

    // By the fixed measure, in parts of its size: a wide letter is as wide as high, others half.
    float Width() const;
};

// A text without its marks. What only looks like a mark stays in it. Wide Latin letters and digits become narrow, as in
// 「20万G」, unless the player shall see what he typed.
std::vector<Letter> ReadMarks(std::string_view text, bool isAsTyped = false);

// The same text with marks that are plain letters: what a player has typed may not act on the screen.
std::string AsLetters(std::string_view text);

// The lines of a text, also broken where one would be wider than `width`, if the letters have this size; 0 is no limit.
// No line begins with 「、」 or its like or ends with an opening bracket, and phrases, words and numbers stay whole where
// they can. Nor does one begin with a particle, unless it would then need one line more; not even after a line's end in
// the text, if the player has not typed it.
std::vector<std::vector<Letter>> BreakLines(std::vector<Letter> letters, float width, float size, bool isAsTyped = false);
