#pragma once

#include "engine/ui/Graphic.h"

// The size of letters in units of the window, "24" or "24 bold" in a template.
struct Font {
    float size = 24;
    bool isBold = false;
    friend bool operator==(const Font&, const Font&) = default;
};

// Words. Marks such as <color=#d03f3d> stay in the text.
class Text : public Graphic {
public:
    Text();

    // By a fixed measure: the same on every machine.
    float PreferredWidth() const;
    float PreferredHeight() const;  // at its present width
    TextLook Look() const;
    void Paint(Painter& painter, const Area& area) const override;

    FIELD(std::string, text);
    FIELD(::Font, font);
    FIELD(Color, outline);
    FIELD(float, outlineWidth);      // in parts of the letters' size
    FIELD(float, lineHeight);        // 0: 1.3 letters
    FIELD(HorizontalAlign, align);
    FIELD(VerticalAlign, vertical);
    FIELD(bool, breaksLines);        // else it shrinks to fit, down to `smallest`
    FIELD(bool, fits);               // in a layout its object is as large as the words
    FIELD(float, smallest);
    FIELD(bool, isAsTyped);          // wide Latin letters stay wide, lines end where they did
    FIELD(Color, mark);              // behind the words
    FIELD(bool, isMarked);
    // Big moments only: a second line round the first, thicker below, and how far the middle rises above the ends.
    FIELD(Color, rim);
    FIELD(float, rimWidth, rimDepth, bow);
};
