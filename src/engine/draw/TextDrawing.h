#pragma once

#include <string>
#include <vector>

#include "engine/draw/Painter.h"
#include "engine/draw/RichText.h"

using CairoContext = struct _cairo;

// A text, laid out in a box of `size` at (0, 0).
class TextDrawing {
public:
    TextDrawing(Vector2 size, const std::string& text, const TextLook& look);

    const Area& Bounds() const { return _bounds; }  // the area it covers, also outside the box
    float Width() const { return _width; }          // of the widest line, before it is made to fit
    void Draw(CairoContext* context) const;

private:
    struct Placed { char32_t code; Color color; float x, y, size, degrees; };

    void Place(const std::vector<Letter>& line, float x, float y);
    void Bow();
    void AddOutline(CairoContext* context, const Placed& letter) const;
    void DrawLine(CairoContext* context, Color color, float width) const;

    TextLook _look;
    float _width = 0, _scale = 1, _squeeze = 1;  // to fit the box: factors for size, and for width only
    std::vector<Placed> _letters;
    Area _bounds;
};
