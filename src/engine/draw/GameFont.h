#pragma once

#include <unordered_map>

using CairoContext = struct _cairo;

// The one font of the game, as outlines. Loaded at its first letter.
class GameFont {
public:
    static GameFont& Instance();

    float Advance(char32_t letter) { return Find(letter).advance; }  // to the next one, in parts of the size
    float Gap(char32_t letter, char32_t next);  // between what is seen of them

    // Adds the letter's outline to the context's path: of size 1, its baseline from the origin to the right.
    void AddOutline(CairoContext* context, char32_t letter);

private:
    struct Glyph { struct cairo_path* outline; float advance, left, right; };  // left and right end of what is seen

    GameFont();
    const Glyph& Find(char32_t letter);

    struct _cairo_scaled_font* _font;  // at the size in which letters are measured
    CairoContext* _pen;                // draws nothing, but knows the outlines
    std::unordered_map<char32_t, Glyph> _glyphs;
};
