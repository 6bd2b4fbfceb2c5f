#pragma once

#include "engine/ui/Graphic.h"

// The size of letters in units of the window, "24" or "24 bold" in a template.
struct Font {
    float size = 24;
    bool isBold = false;
    friend bool operator==(const Font&, const Font&) = default;
};

// A text, which may contain marks such as <color=#d03f3d>: see Painter.
class Text : public Graphic {
public:
    Text();

    float PreferredWidth() const;   // of the widest line, in the game's font
    float PreferredHeight() const;  // at its present width; does not depend on the font
    TextLook Look() const;
    void Paint(Painter& painter, const Area& area) const override;

    FIELD(std::string, text);
    FIELD(::Font, font);
    FIELD(Color, outline);
    FIELD(float, outlineWidth);      // in parts of the letters' size
    FIELD(float, lineHeight);        // 0: 1.3 times the size
    FIELD(HorizontalAlign, align);
    FIELD(VerticalAlign, vertical);
    FIELD(bool, breaksLines);        // false: it shrinks to fit, down to `smallest`
    FIELD(bool, fits);               // in a layout its object is as large as the words
    FIELD(float, smallest);
    FIELD(bool, isAsTyped);          // typed by the player: see TextLook
    FIELD(Color, mark);              // colour behind the words, if isMarked
    FIELD(bool, isMarked);
    // For big titles: a second outline around the first, thicker below, and how far the middle rises above the ends.
    FIELD(Color, rim);
    FIELD(float, rimWidth, rimDepth, bow);
};
