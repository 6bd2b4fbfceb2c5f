#pragma once

#include <unordered_map>

using CairoContext = struct _cairo;

// The game's only font, as outlines. Loaded at its first use.
class GameFont {
public:
    static GameFont& Instance();

    float Advance(char32_t letter) { return Find(letter).advance; }  // to the next letter, in parts of the size
    float Gap(char32_t letter, char32_t next);  // between their visible parts, likewise

    // Adds the letter's outline to the context's path: of size 1, its baseline from the origin to the right.
    void AddOutline(CairoContext* context, char32_t letter);

private:
    struct Glyph { struct cairo_path* outline; float advance, left, right; };  // left, right: of the visible part

    GameFont();
    const Glyph& Find(char32_t letter);

    struct _cairo_scaled_font* _font;  // at the size in which letters are measured
    CairoContext* _pen;                // only used to get outlines
    std::unordered_map<char32_t, Glyph> _glyphs;
};
